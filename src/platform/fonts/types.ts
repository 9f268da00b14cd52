export type FontFace = {
  /** The name that styles give as `fontFamily`. */
  family: string;
  /** An imported font file. */
  file: number;
  /** The lightest and heaviest weight that the file draws, where a family has several files. */
  weights?: readonly [number, number];
};

export type Fonts = {
  /** Resolves once every face can be drawn. A family's first face is its default. */
  load(faces: readonly FontFace[]): Promise<void>;
};
