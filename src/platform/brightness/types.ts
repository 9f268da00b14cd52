/** The screen's brightness, from 0 to 1. */
export type Brightness = {
  getLevel(): Promise<number>;
  setLevel(level: number): Promise<void>;
};
