import type { Brightness, BrightnessLevel } from './types';

export const simulatedScreen: { brightness: BrightnessLevel } = { brightness: 0.6 };

/** A page cannot reach the backlight, so the level is only remembered. */
export const brightness: Brightness = {
  getLevel: async () => simulatedScreen.brightness,
  async setLevel(level) {
    simulatedScreen.brightness = level;
  },
};
