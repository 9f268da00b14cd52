/*
 * Runs each validator over values it must accept and values it must refuse, then checks the
 * wording of one failure.
 */
import { type Validator, validators } from './validators';

const { color, url, integer, numeric, range, style, nullOr, array, or } = validators;

// Missing values separate similar rows: color takes undefined but not null, numeric takes both,
// and range refuses undefined because Number(undefined) is NaN.
test.each<[string, Validator, unknown[], unknown[]]>([
  [
    'color',
    color,
    [
      undefined,
      '#aBc',
      'RGB(300, 0, 0)',
      'rgba(1,2,3)',
      'hsl( 360 , 100% , .5% )',
      'hsla(0,0%,0%,0.3)',
      'hsla(0,0%,0%,1.00)',
      'red',
    ],
    [
      null,
      '#abcd',
      'rgb( 1,2,3)',
      'rgba(1,2,3,.5)',
      'hsl(361,0%,0%)',
      'hsl(0,101%,0%)',
      'hsla(0,0%,0%,0)',
      'Red',
      'ab',
    ],
  ],
  ['url', url, ['https://a.bcd'], ['https://a.bc', 'HTTPS://a.bcd', undefined]],
  ['integer', integer, [0, -3, undefined], [2.5, '7']],
  ['numeric', numeric, ['1.5', '', null, true, undefined], [{}]],
  ['range', range, [1e6], [undefined, 'x']],
  ['style', style, [{}, 1, [{}, [1]]], ['red', [['red']]]],
  ['nullOr', nullOr(array.isRequired), [null, []], [undefined]],
  ['required or', or.isRequired('color', integer), ['red', 5], [undefined, 1.5]],
])('%s', (_name, validator, good, bad) => {
  // A validator returns undefined on success, so the filter keeps the accepted values. Comparing
  // them with the good list catches a refused good value and an accepted bad one at once.
  expect([...good, ...bad].filter((value) => !validator({ value }, 'value', 'Probe'))).toEqual(good);
});

test('a failure names the property, the value and the component', () => {
  expect(range({ max: 'x' }, 'max', 'Slider')?.message).toBe(
    "Invalid prop 'max' with value 'x' supplied to 'Slider', expected valid numeric value.",
  );
});
