import type { ReactElement } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { ProductListItem } from '@/api/records/product';
import type { Flag } from '@/api/wire/common';
import type { TileLayout } from '@/styles/sections/tileLayouts';
import type { Id } from '@/utils/data/ids';
import type { IconsProps } from './Icons';

export type ProductLayout = Exclude<TileLayout, 'list'>;

/** What a tile reads of a list's, a favourite's or the product page's record. */
export type TileProduct = Partial<Omit<ProductListItem, 'discount' | 'premiere_date'>> & {
  /** Marks a record that stands for a product still loading. */
  temp_id?: Id;
  discount?: { perc?: number } | number | string | false | null;
  premiere_date?: string | false | null;
  stock?: number;
  is_available?: Flag;
  final_sale?: Flag;
};

export type QuickPayLoader = { showLoader: () => void; hideLoader: () => void };

export type ProductProps = Pick<
  IconsProps,
  'iconRemove' | 'isFromFavs' | 'onSuccess' | 'afterSuccess' | 'verbose'
> & {
  data: TileProduct;
  lay: ProductLayout;
  onPress?: () => unknown;
  index?: number;
  isLast?: boolean;
  /** A new value redraws the tile, which otherwise takes a record's prices and labels as fixed. */
  r?: number;
  showPlaceholder?: boolean;
  animated?: boolean;
  /** All pictures, in a strip that can be swiped. */
  multipleImages?: boolean;
  renderIcons?: boolean | ReactElement;
  renderLabels?: boolean | ReactElement;
  renderPromoLabel?: boolean;
  markUnavailable?: boolean;
  /** With `markUnavailable`: a product that is not sold out is available soon. */
  itemSoon?: boolean;
  quickPayProps?: QuickPayLoader;
  /** The tile is one of the pair of a home row. */
  doubleProducts?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};
