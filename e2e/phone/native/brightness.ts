import type { Host } from '../host/types';

/** The light of an iPhone's screen, or of the app's window on Android, which follows the system's until it is set. */
export function brightness({ platform }: Host) {
  const isIOS = platform === 'ios';
  const screen: { level: number | 'automatic' } = { level: isIOS ? 0.6 : 'automatic' };
  const ExpoBrightness = {
    async getBrightnessAsync() {
      if (screen.level === 'automatic')
        throw new Error('SettingNotFoundException: screen_auto_brightness_adj');
      return screen.level;
    },
    async setBrightnessAsync(level: number) {
      screen.level = level;
    },
    async restoreSystemBrightnessAsync() {
      screen.level = 'automatic';
    },
  };
  return { screen, expoModules: { ExpoBrightness } };
}
