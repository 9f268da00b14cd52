/*
 * Gathers the controls and records of the simulated platform modules into one object, which the
 * browser's `mountApp` puts on `window.phone`. It holds references, not snapshots: `playedHaptics`
 * is the very array that the haptics module pushes to, so it shows what has been played up to the
 * moment of reading.
 */
import { analyticsEvents } from '@/platform/analytics/analytics';
import { appStateControls } from '@/platform/appState/simulated';
import { pressBack } from '@/platform/backButton/backButton';
import { simulatedCamera } from '@/platform/barcodeReader/simulated';
import { simulatedBiometrics } from '@/platform/biometrics/simulated';
import { simulatedScreen } from '@/platform/brightness/brightness';
import { lastCopied } from '@/platform/clipboard/clipboard';
import { simulatedUpdates } from '@/platform/codePush/codePush';
import { crashLog } from '@/platform/crashReporter/crashReporter';
import { playedHaptics } from '@/platform/haptics/haptics';
import { marketingControls } from '@/platform/marketing/marketing';
import { networkControls } from '@/platform/network/network';
import { shownToasts } from '@/platform/notices/notices';
import { pushControls } from '@/platform/oneSignal/oneSignal';
import { openedUrls } from '@/platform/opener/simulated';
import { missingTexts } from '@/platform/proofreader/proofreader';

/** The simulated phone as a journey reaches it: what can be done to it, and what the app did with it. */
export const testHandle = {
  analyticsEvents,
  appState: appStateControls,
  biometrics: simulatedBiometrics,
  camera: simulatedCamera,
  crashLog,
  lastCopied,
  missingTexts,
  network: networkControls,
  openedUrls,
  playedHaptics,
  pressBack,
  push: pushControls,
  marketing: marketingControls,
  screen: simulatedScreen,
  shownToasts,
  updates: simulatedUpdates,
};

/**
 * The type follows from the object, so a new member needs no second declaration. The property
 * exists only once `mountApp` has run, which it does before it registers the root component.
 */
declare global {
  interface Window {
    phone: typeof testHandle;
  }
}
