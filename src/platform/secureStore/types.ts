/** Secrets on the device. Keys hold letters, digits, ".", "-" and "_" only. */
export type SecureStore = {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
};
