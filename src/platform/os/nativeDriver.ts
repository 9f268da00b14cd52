import { os } from './os';

/** For `Animated`: a browser has no native driver, and warns when asked for it. */
export const useNativeDriver = !os.isBrowser;
