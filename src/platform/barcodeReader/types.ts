import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type BarcodeReaderProps = {
  /** By default, every kind that the camera can read. */
  kinds?: ('ean13' | 'code128')[];
  /** A camera reports a code again and again while it is in sight. Never empty. */
  onRead(code: string): void;
  onAccess?(granted: boolean): void;
  /** Shown in place of the picture when the shopper has refused the camera. */
  notAuthorizedView: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
};
