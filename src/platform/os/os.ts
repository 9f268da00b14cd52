/*
 * Describes a phone to the app while it runs in a browser, measured once at load.
 */
import type { OperatingSystem } from './types';

const PHONE = { width: 390, height: 844 };
const WIDEST_PHONE = 500;

const isIOS = new URLSearchParams(location.search).get('platform') === 'ios';

function phoneWindow() {
  // A window of 500 or less is used whole; one of 1200 by 700 gives 390 by 700.
  if (innerWidth <= WIDEST_PHONE) return { width: innerWidth, height: innerHeight };
  return { width: PHONE.width, height: Math.min(PHONE.height, innerHeight) };
}

export const os: OperatingSystem = {
  name: isIOS ? 'ios' : 'android',
  isAndroid: !isIOS,
  isIOS,
  isBrowser: true,
  hasRealSdks: false,
  version: isIOS ? 18 : 35,
  window: { ...phoneWindow(), scale: devicePixelRatio },
  insets: { top: 0, bottom: 0 },
  navbarHeight: 0,
  sandboxOrigin: location.origin,
};
