/*
 * Checks the shadow keys for each platform by switching flags on the shared `os` object.
 */
import { os } from '@/platform/os/os';
import { constructShadow } from './shadows';

const device = { ...os };
// Puts the copied flags back, or one case's platform would leak into the next.
afterEach(() => Object.assign(os, device));

// On Android, 1.25 × 9.6 = 12, and 5 × 0.05 = 0.25 becomes the alpha byte 40.
test.each([
  ['Android', {}, { elevation: 12, shadowColor: '#00000040' }],
  [
    'iOS',
    { isAndroid: false, isIOS: true },
    {
      shadowColor: 'rgba(0,0,0,0.05)',
      shadowOffset: { width: 0, height: 3 },
      shadowRadius: 9.6,
      shadowOpacity: 1,
    },
  ],
  ['a browser', { isBrowser: true }, { boxShadow: '0px 3px 9.6px rgba(0,0,0,0.05)' }],
])('a shadow takes the keys of %s and carries other keys over', (_name, flags, keys) => {
  Object.assign(os, flags);
  expect(constructShadow({ opacity: 0.05, blur: 9.6, zIndex: 2 })).toStrictEqual({ zIndex: 2, ...keys });
});

// The default opacity of 1 would become 5 without the cap.
test('a strong shadow is capped at full alpha on Android', () => {
  expect(constructShadow()).toEqual({ elevation: 0, shadowColor: '#000000ff' });
});
