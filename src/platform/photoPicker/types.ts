export type Photo = {
  /** Where the picture can be shown and uploaded from while the app runs. */
  uri: string;
  fileName?: string;
  /** The media type, such as "image/jpeg". */
  type?: string;
  fileSize?: number;
};

export type PhotoPicker = {
  /** Lets the user choose up to `limit` pictures. Gives none when cancelled; rejects when the library fails. */
  pick(limit: number): Promise<Photo[]>;
  /** Adds a picked picture to a multipart body, as a file. */
  attach(body: FormData, field: string, photo: Photo): Promise<void>;
};
