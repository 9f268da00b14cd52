export type OperatingSystem = {
  /** Whose paths the app takes. The browser takes Android's, or iOS's under `?platform=ios`. */
  name: 'android' | 'ios';
  isAndroid: boolean;
  isIOS: boolean;
  /** For drawing and animation only; what the shop does never depends on it. */
  isBrowser: boolean;
  /** On a phone a vendor's SDK is the real one; elsewhere it is simulated. */
  hasRealSdks: boolean;
  /** The Android API level, or the major iOS version. */
  version: number;
  /** The app's window at start-up. */
  window: { width: number; height: number; scale: number };
  /** What the status bar, a notch and the home indicator cover. */
  insets: { top: number; bottom: number };
  /** How much of the screen's height lies outside the window: Android's navigation bar. */
  navbarHeight: number;
  /** Where the sandbox is when no setting names a server. */
  sandboxOrigin: string;
};
