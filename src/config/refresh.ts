const defaults = { default_frequency: '2m', fast_frequency: '5s' } as const;

/** How soon things are fetched again, as durations for `strToTime`. */
export const refresh_config = {
  defaults,
  cart: defaults,
  favs: defaults,
  /** After a longer absence the app restarts. */
  app: '6h',
  /** After a longer absence the app looks for an update. */
  code_push_sync_minimum_background_duration: '10s',
  /** Web pages. */
  sites: '6h',
} as const;
