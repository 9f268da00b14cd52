/*
 * Reads the device's facts once, when the module loads, so a later rotation or resize does not
 * change them.
 */
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { OperatingSystem } from './types';

const isIOS = Platform.OS === 'ios';

/**
 * The version is a number on Android but text on iOS; "17.5" becomes 17.
 */
export const os: OperatingSystem = {
  name: isIOS ? 'ios' : 'android',
  isAndroid: !isIOS,
  isIOS,
  isBrowser: false,
  hasRealSdks: true,
  version: Number.parseInt(String(Platform.Version), 10),
  window: Dimensions.get('window'),
  insets: initialWindowMetrics?.insets ?? { top: 0, bottom: 0 },
  navbarHeight: Dimensions.get('screen').height - Dimensions.get('window').height,
  // The Android emulator reaches its host's loopback address as 10.0.2.2.
  sandboxOrigin: isIOS ? 'http://127.0.0.1:4300' : 'http://10.0.2.2:4300',
};
