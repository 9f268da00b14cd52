import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ProductFilters } from '@/api/records/filters';
import type { HomeBlock } from '@/api/records/page';
import type { ApiProduct } from '@/api/records/product';
import type { ProductLayout } from '@/components/product/tile/types';
import type { Id } from '@/utils/data/ids';

type ProductsAnswer = { products?: readonly ApiProduct[] } | undefined;

export type ProductLoader = (filters: ProductFilters) => ProductsAnswer | Promise<ProductsAnswer>;

export type HomeItemProps<Block = HomeBlock> = {
  data: Block;
  /** Loads the products of a block that carries none. The shop's product list, unless given. */
  getProducts?: ProductLoader;
  /** Completes filters that name no category. */
  defaultCategory?: Id | null;
  isFirst?: boolean;
  rounded?: boolean;
  /** In place of opening the block's product list. */
  onMorePress?: () => unknown;
  horizontalProdsLay?: ProductLayout;
  bannerIsPressable?: boolean;
  doubleProducts?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  firstWrapperStyle?: StyleProp<ViewStyle>;
  headStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  moreButtonStyle?: StyleProp<ViewStyle>;
  sliderStyle?: StyleProp<ViewStyle>;
  textContentStyle?: StyleProp<ViewStyle>;
  productListStyle?: StyleProp<ViewStyle>;
};
