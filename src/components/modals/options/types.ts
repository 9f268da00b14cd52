import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { OstrelSearchBarProps } from '@/components/brand/search/OstrelSearchBar';
import type { Id } from '@/utils/data/ids';

/** Further fields are handed back with the option, and those that are texts take part in the filter. */
export type SelectorOption = {
  id: Id;
  /** Shown as given, in capitals. */
  name: string;
  /** Makes the row a swatch: a colour, "#" for many colours, or the colours of a gradient. */
  color?: string | string[] | null;
  /** A picture in place of the swatch. */
  thumbnail?: string | null;
  /** Laid over the row's own props. */
  props?: { style?: StyleProp<ViewStyle>; [prop: string]: unknown };
};

/** One record for a single choice, a list for several. Only the ids are read. */
export type SelectorValue = { id?: Id } | readonly { id?: Id }[] | null;

export type ModalOptionsProps<Option extends SelectorOption = SelectorOption> = {
  values?: readonly Option[];
  value?: SelectorValue;
  onChange?(option: Option): unknown;
  title?: ReactNode;
  titleTranslated?: boolean;
  onDismiss?: () => void;
  /** By name, which is the default, by the named field, or not at all. */
  sorted?: boolean | string;
  qString?: string;
  /** Shows the search bar, with these props. */
  searchBarProps?: OstrelSearchBarProps;
  /** Reports a press on the chosen row of a single choice too. */
  alwaysChange?: boolean;
  /** As `alwaysChange`, and without the check mark. */
  dontCheck?: boolean;
  /** Shows every row as chosen. */
  checked?: boolean;
  useBookForChecked?: boolean;
  numberOfLines?: number;
  loading?: boolean;
  useFlatList?: boolean;
  /** How many lists share the card. */
  count?: number;
  /** How many options those lists have together. */
  fullCount?: number;
  /** Rows to keep free under the list. */
  footers?: number;
  footer?: ReactNode;
  globalFooterHeight?: number;
  /** The card has its full height. */
  full?: boolean;
  scrollEventThrottle?: number;
  /** The shopper scrolled a list that has hidden rows. */
  onScroll?: () => void;
};

export type OptionsWrapperProps = ModalOptionsProps & {
  withFilter?: boolean;
  optionsWrapperStyle?: StyleProp<ViewStyle>;
  /** The screen whose top bar gives way to the search field. */
  componentId?: string;
};
