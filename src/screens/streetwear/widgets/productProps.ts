import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { SWCProductData } from '@/api/wire/streetwear';
import type { Id } from '@/utils/data/ids';

type Operation = (id: Id | undefined) => unknown;

export type SWClubProductProps = Omit<SWCProductData, 'action'> & {
  /** The server's deep link, or what the screen has put in its place. */
  action?: string | Operation;
  onPress?: Operation;
  displayName?: boolean;
  showBuyNow?: boolean;
  /** In place of a tile's. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  paginationStyle?: StyleProp<ViewStyle>;
};

export const productKey = ({ id, image, images }: SWCProductData) => id ?? image ?? images?.[0];
