/** Imported font files, by the name that styles give as `fontFamily`. A phone knows one file for each name. */
export type FontFiles = Record<string, number>;

export type Fonts = {
  /** Resolves once every family can be drawn. */
  load(files: FontFiles): Promise<void>;
};
