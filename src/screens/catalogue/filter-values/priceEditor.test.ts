/*
 * Pins how typed digits become a price pair and how the slider's ends are kept apart.
 */
import { sliderEnds, typedPair } from './priceEditor';

// "6000" is first cut to the range's 5000 and then to 2999, one below the chosen maximum of 3000.
test.each([
  ['min', '1 234', false, { min: 1234, max: 3000 }],
  ['min', '6000', false, { min: 2999, max: 3000 }],
  ['min', '4', false, undefined],
  ['min', '', true, { min: 50, max: 3000 }],
  ['max', '100', false, undefined],
  ['max', '60', true, { min: 100, max: 101 }],
  ['max', '9.999', false, { min: 100, max: 5000 }],
] as const)('typing into %s "%s" (final: %s) gives %j', (side, text, isFinal, pair) => {
  expect(typedPair(side, text, isFinal, { min: 100, max: 3000 }, { min: 50, max: 5000 })).toEqual(pair);
});

test('a range without length still gives the slider one step', () => {
  expect(sliderEnds({ min: 100, max: 100 }, 1)).toEqual({ min: 99, max: 100 });
  expect(sliderEnds({ min: 100, max: 100 }, 5, 120)).toEqual({ min: 120, max: 125 });
});
