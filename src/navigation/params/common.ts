export type NoParams = Record<never, never>;

/** Parameters that a route passes on without naming them. */
export type OpenParams = Record<string, unknown>;
