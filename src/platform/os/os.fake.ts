import type { OperatingSystem } from './types';

export const os: OperatingSystem = {
  name: 'android',
  isAndroid: true,
  isIOS: false,
  isBrowser: false,
  hasRealSdks: false,
  version: 35,
  window: { width: 390, height: 844, scale: 2 },
  insets: { top: 0, bottom: 0 },
  navbarHeight: 0,
  sandboxOrigin: 'http://127.0.0.1:4300',
};

/** Takes the other system's paths, for code that reads the flags when it runs. */
export function setFakeOs(name: OperatingSystem['name']) {
  Object.assign(os, { name, isAndroid: name === 'android', isIOS: name === 'ios' });
}
