/*
 * Checks colour parsing and conversion, derived shades and style helpers against worked values.
 */
import { extractFlexboxStyle, fixOpacity, mergeCssArr } from '@/utils/react/styleTools';
import { alphaColor, getValueColor, hex2rgbArr, rgb2hex } from './colors';
import { autoDarkTheme, colorIsDarker, interpolateProgressToColor, lighterColor } from './shades';

// The eight-digit text loses its last pair, as only six digits are read. `constructor` is no own
// key of the name table, so it counts as unknown. `#zzabc1` contains three hex digits in a row but
// its first pair is unreadable, which gives the other fallback.
test.each([
  ['#abc', [170, 187, 204]],
  ['FF0000', [255, 0, 0]],
  ['#10203040', [16, 32, 48]],
  ['aliceblue', [240, 248, 255]],
  ['rgb(255, 0, 16)', [255, 0, 16]],
  ['nocolor', [200, 250, 150]],
  ['constructor', [200, 250, 150]],
  ['#zzabc1', [150, 250, 200]],
])('the channels of %s', (color, channels) => {
  expect(hex2rgbArr(color)).toEqual(channels);
});

test('conversions between colour forms', () => {
  expect([alphaColor('#000', 0.5), alphaColor('rgb(1,2,3)', 0.5)]).toEqual(['rgba(0,0,0,0.5)', 'rgb(1,2,3)']);
  const translucent = 'rgba(255,0,16,0.5)';
  // An alpha of 0.5 becomes 127.5, rounded to 128, which is `80` in hex.
  expect([rgb2hex('rgb(255, 0, 16)'), rgb2hex(translucent), rgb2hex(translucent, true)]).toEqual([
    '#ff0010',
    translucent,
    '#ff001080',
  ]);
  expect(
    [{ name: 'Light Blue' }, { name: 'Ecru' }, { name: 'Red', color: '#123' }].map(getValueColor),
  ).toEqual(['#ADD8E6', '#', '#123']);
});

test('derived shades', () => {
  // `dark` averages 75, so each channel gains 64; `light` averages 235 and loses 64. In `vivid`
  // the top channel is 170 above the average of 85, so it stays.
  expect(autoDarkTheme({ grey: '#333333', dark: '#204080', light: '#f0f0e0', vivid: '#ff0000' })).toEqual({
    grey: '#cccccc',
    dark: '#6080c0',
    light: '#b0b0a0',
    vivid: '#ff0000',
  });
  expect([lighterColor('#888', 'white', '#000'), colorIsDarker('#333', '#ccc')]).toEqual(['white', true]);
  expect([0, 1, 2, 4].map((progress) => interpolateProgressToColor(progress, 4))).toEqual([
    '#00ff00',
    '#80ff00',
    '#ffff00',
    '#ff0000',
  ]);
});

test('style tools', () => {
  const shared = { margin: 4, flex: 1 };
  expect(mergeCssArr([shared, null, [{ margin: 8 }, shared]])).toEqual(shared);
  expect(extractFlexboxStyle([shared, { alignItems: 'center' }])).toEqual({ flex: 1, alignItems: 'center' });
  expect([0.3, '30', 150, 'x'].map(fixOpacity)).toEqual([0.3, 0.3, 1, 1]);
});
