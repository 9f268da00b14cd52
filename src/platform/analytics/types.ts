export type AnalyticsParams = Record<string, unknown>;

export type Analytics = {
  /** Without a Firebase project in the build, a device tracks nothing. */
  start(setup: { configured: boolean }): void;
  /** Never throws; events before `start` are dropped. */
  logEvent(name: string, params?: AnalyticsParams): void;
  /** Crashes the app at once, to try the crash service. */
  crash(): void;
};
