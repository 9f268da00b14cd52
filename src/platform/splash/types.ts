export type Splash = {
  /** Holds the splash screen until `hide`, where the system would drop it at the first frame. */
  keep(): void;
  /** Never fails, and may be called again. */
  hide(): void;
  /** Whether the animation that follows the splash screen is left out. */
  skipsIntro: boolean;
};
