/** Hands an address to something outside the app. Callers check its scheme first. */
export type Opener = {
  /** The shop's own origins. Their links are the app's, so only a browser that is named shows them as pages. */
  start(ownOrigins: readonly string[]): void;
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
  /** Shows a page in the system's browser sheet over the app. */
  openInAppBrowser(url: string): Promise<void>;
  openAppSettings(): Promise<void>;
  openNotificationSettings(): Promise<void>;
};
