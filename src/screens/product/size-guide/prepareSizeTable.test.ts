import { prepareSizeTable } from './prepareSizeTable';

const flat = {
  US: { sizes: ['5', '6', ''] },
  EU: { sizes: ['36', '37', '38'] },
  UK: { sizes: ['3', '4', '5'] },
};
const keyed = { US: { XS: ['0', '2', ''], S: ['4'], M: [''] }, IT: { XS: ['38'], S: ['40'], M: ['42'] } };

function drawn(options: Parameters<typeof prepareSizeTable>[0]) {
  const table = prepareSizeTable(options);
  const rows = table?.rows.map(({ name, equivalents }) => `${name}=${equivalents.join('+')}`);
  return table && `${table.first}/${table.second} ${rows?.join(' ')}`;
}

test.each([
  [{ sizeName: 'EU' }, 'EU/US 36=5 37=6 38='],
  [{ sizeName: 'EU', current: 1 }, 'EU/UK 36=3 37=4 38=5'],
  [{ sizeName: 'EU', current: 1, order: ['38', '37', '36'] }, 'EU/UK 38=5 37=4 36=3'],
  [{ sizeName: 'EU', order: ['38', '37', '36'] }, 'EU/US 36=5 37=6 38='],
  [{ sizeName: 'EU', current: 1, order: ['38', '40'] }, 'EU/UK 38=5'],
  [{ sizeName: 'EU', current: 1, order: ['sizes'] }, 'EU/UK 36=3 37=4 38=5'],
  [{ sizeName: 'EU', current: 1, order: ['38'] }, 'EU/UK 36=3 37=4 38=5'],
  [{ sizeName: 'JP' }, 'US/EU 5=36 6=37 =38'],
])('a flat table with %j', (options, expected) => {
  expect(drawn({ data: flat, ...options })).toBe(expected);
});

test('a table keyed by standard size offers every system, and spans the equivalents', () => {
  expect(prepareSizeTable({ data: keyed })?.candidates).toEqual(['US', 'IT']);
  expect(drawn({ data: keyed })).toBe('_standard/US XS=0+2 S=4 M=');
  expect(drawn({ data: keyed, current: 1, order: ['M', 'S', 'XS'] })).toBe('_standard/IT M=42 S=40 XS=38');
});

test.each<Parameters<typeof drawn>[0]['data']>([undefined, {}, { EU: { sizes: ['36'] } }])(
  'nothing is drawn of %j',
  (data) => expect(prepareSizeTable({ data })).toBeUndefined(),
);
