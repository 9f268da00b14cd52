/** Hears of what the text tables lack. A device keeps nothing. */
export type Proofreader = {
  /** No table holds `key`, and `standIn` was handed out in place of its text. */
  noteMissingText(key: string, standIn: string): void;
};
