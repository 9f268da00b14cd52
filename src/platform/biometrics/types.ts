export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

/** The sensor's error code after too many failed attempts. */
export const LOCKED_OUT = -8;

export type Sensor = { available: boolean; biometryType?: BiometryType; errorCode?: number };

export type Biometrics = {
  isSensorAvailable(): Promise<Sensor>;
  /** Whether the owner of the device proved who they are. */
  simplePrompt(texts: { promptMessage: string; cancelButtonText: string }): Promise<boolean>;
};
