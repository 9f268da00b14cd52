import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ColorVariant, SizeVariant } from '@/api/records/product';
import type { OstrelCheckboxProps } from '@/components/brand/choices/OstrelCheckbox';
import type { OstrelTextProps } from '@/components/brand/text/OstrelText';
import type { OmnibusPriceProps } from '@/components/product/price/OmnibusPrice';
import type { PricedProduct } from '@/components/product/price/Price';
import type { Id } from '@/utils/data/ids';

/** The lines of past orders name a size or a colour without its id. */
export type NamedOption = { id?: Id | null; name?: string };

export type ItemProduct = PricedProduct &
  OmnibusPriceProps['product'] & {
    id?: Id;
    towar_id?: Id;
    img?: string;
    photos?: readonly string[];
    gallery_bg?: string;
    designer?: { name?: string } | null;
    title?: string;
    color?: NamedOption;
    colors?: readonly ColorVariant[];
    size?: NamedOption;
    sizes?: readonly SizeVariant[];
    stock?: number | string;
  };

export type OrderItemRowProps<Product extends ItemProduct = ItemProduct> = {
  prod?: Product;
  /** Without it a skeleton is drawn. */
  exists?: boolean;
  count?: number;
  /** The row does not open the product, unless `navigationEnabled`, and the count is plain text. */
  disabled?: boolean;
  navigationEnabled?: boolean;
  /** Replaces the tap; false makes the row no control at all. */
  onPress?: (() => unknown) | false;
  onLongPress?: () => void;
  onChangeCountPress?: () => unknown;
  /** Shows a checkbox, which a tap on the row toggles too. */
  editing?: boolean;
  selected?: boolean;
  switchSelected?(prod: Product): unknown;
  checkboxProps?: OstrelCheckboxProps;
  /** Takes the place of the colour, size and price lines. */
  customContent?: ReactNode;
  /** Under the size line. */
  extraLine?: ReactNode;
  withoutPrice?: boolean;
  /** "2 x " before the price of one piece, in place of the count button. */
  inlineQty?: boolean;
  showOmnibus?: boolean;
  /** In the top right corner. */
  extraLabel?: string;
  extraLabelColor?: string;
  bordered?: boolean;
  borderColor?: string;
  footer?: ReactNode;
  footerOutsideTouch?: boolean;
  /** Only the content: no checkbox and no loading cover. */
  pure?: boolean;
  loading?: boolean;
  /** The shares of the row's width. */
  flexes?: { img: number; content: number };
  descriptionStyle?: StyleProp<ViewStyle>;
  innerItemStyle?: StyleProp<ViewStyle>;
  imageWrapperStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  /** Of the designer's name, and of the product's title. */
  titleProps?: OstrelTextProps;
  subtitleProps?: OstrelTextProps;
};
