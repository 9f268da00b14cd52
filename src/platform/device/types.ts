export type Device = {
  getUniqueId(): string;
  getBuildNumber(): string;
  /** The app's version name. */
  getVersion(): string;
  getSystemName(): string;
  getSystemVersion(): string;
  getManufacturer(): string;
  getModel(): string;
  /** The maker's identifier of the model. */
  getDeviceId(): string;
  getDeviceType(): 'Handset' | 'Tablet';
  getDeviceName(): string;
  getUserAgent(): Promise<string>;
  /** Two lower-case letters. */
  getLanguage(): string;
  /** Two upper-case letters, or an empty text when the device names no region. */
  getCountry(): string;
};
