import { os } from '@/platform/os/os';

/** Android has only Google's map, which throws without a key. iOS has Apple's too. */
export const canShowMap = (hasGoogleKey: boolean) => hasGoogleKey || os.isIOS || !os.hasRealSdks;
