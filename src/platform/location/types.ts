export type Coordinates = { latitude: number; longitude: number };

export type DeviceLocation = {
  /** Whether the app may read the position while it is in use. Asks nothing of the user. */
  checkPermission(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  /** Returns a way to stop listening. An answer may repeat the one before it. */
  onPermissionChange(listener: (granted: boolean) => void): () => void;
  /** Rejects when no position is known within the time, in milliseconds. */
  getLatestLocation(timeout: number): Promise<Coordinates>;
};
