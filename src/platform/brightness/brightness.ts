import type { Brightness } from './types';

export const simulatedScreen = { brightness: 0.6 };

/** A page cannot reach the backlight, so the level is only remembered. */
export const brightness: Brightness = {
  getLevel: async () => simulatedScreen.brightness,
  async setLevel(level) {
    simulatedScreen.brightness = level;
  },
};
