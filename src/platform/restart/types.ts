export type Restart = {
  /** Reloads the app's code inside the running process; false where that cannot be done. */
  soft(): boolean;
  /** Starts the app anew. */
  hard(): void;
};
