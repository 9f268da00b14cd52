/*
 * Checks how `parseTemplate` reads kinds, shares, repeated entries and cell options, with each row
 * written as one short text.
 */
import { parseTemplate, type Template } from './template';

const sketch = (template: Template) =>
  parseTemplate(template).map(
    ({ height, cells }) =>
      `${height}: ${cells.map(({ count, kind, share }) => `${count} ${kind}/${share}`).join(', ')}`,
  );

// In the third case the height 0 and the empty last line both repeat the entry before them. In the
// fourth, "=" is two bars and `x7` makes them 14, while `r2c1` wins over `c1` in the second row.
test.each<[Template, string[]]>([
  [{ tpl: 'o|-----|xx|.', h: 36 }, ['36: 1 square/1, 1 bar/5, 1 gap/2, 1 dot/1']],
  [{ tpl: '0', h: [10, 20] }, ['10: 1 block/1', '20: 1 block/1']],
  [{ tpl: '0\n   __\n', h: [10, 0] }, ['10: 1 block/1', '10: 1 bar/2', '10: 1 bar/2']],
  [
    { tpl: ['=|o', '-|o'], h: 5, c1: 'x7', r2c1: 'x2', r1c2: 'full' },
    ['5: 14 bar/1, 1 block/1', '5: 2 bar/1, 1 square/1'],
  ],
])('%j', (template, rows) => {
  expect(sketch(template)).toEqual(rows);
});
