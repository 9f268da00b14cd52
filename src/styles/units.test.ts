/*
 * Checks unit rounding, font steps, the margin shorthand and the choice of font, against a fake
 * device with an em of 12 and a width of 390.
 */
import { setFakeOs } from '@/platform/os/os.fake';
import { getFontFamilyAndFontWeight, getStyleForBold, vfs, vlh } from './fonts';
import { margins } from './spacing';
import { em, iem, lh, vh, vw } from './units';

afterEach(() => setFakeOs('android'));

test('units round to two decimals and font steps to whole points', () => {
  // For example, 0.8 × 12 = 9.6, and 66.667% of 390 is 260.0013, rounded to 260.
  expect([em(0.8), iem(), iem(0.84), lh(15), vw(66.667), vh(50, true)]).toEqual([
    9.6, 25.03, 21.03, 19.2, 260, 422,
  ]);
  expect(Object.values(vfs)).toEqual([10, 13, 14, 15, 16, 17, 18, 19, 20]);
  expect(Object.values(vlh)).toEqual([13, 17, 18, 20, 21, 22, 23, 25, 26]);
});

// The omitted left margin copies the right one, 2, so they combine; top 1 and bottom 3 differ, so
// `marginVertical` must be absent, not undefined.
test('margins are filled in as in CSS, and combined only where both sides agree', () => {
  expect(margins(1, 2, 3)).toStrictEqual({
    margin: 1,
    marginTop: 1,
    marginRight: 2,
    marginBottom: 3,
    marginLeft: 2,
    marginHorizontal: 2,
  });
});

// On Android the family alone carries the weight, and the number 500 gets the light font.
test.each([
  ['android', '300', 'FuturaPT-Light', undefined],
  ['android', '400', 'FuturaPT-Book', undefined],
  ['android', 'bold', 'FuturaPT-Medium', undefined],
  ['android', 500, 'FuturaPT-Light', undefined],
  ['ios', '500', 'FuturaPT-Medium', '500'],
] as const)('on %s the weight %p is drawn with %s', (system, weight, fontFamily, fontWeight) => {
  setFakeOs(system);
  expect(getFontFamilyAndFontWeight(weight)).toStrictEqual({ fontFamily, fontWeight });
});

// A truthy string gives null, not bold.
test('only a boolean decides on bold', () => {
  expect(getStyleForBold(true)).toEqual({ fontFamily: 'FuturaPT-Medium', fontWeight: '500' });
  expect(getStyleForBold('yes')).toBeNull();
});
