/** From 0 to 1, or the system's own choice. */
export type BrightnessLevel = number | 'system';

/** The screen's brightness. */
export type Brightness = {
  getLevel(): Promise<BrightnessLevel>;
  setLevel(level: BrightnessLevel): Promise<void>;
};
