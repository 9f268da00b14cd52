import type { CartLine } from '@/api/records/cart';
import type { ColorVariant, SizeVariant } from '@/api/records/product';
import type { Flag } from '@/api/wire/common';
import type { Id } from '@/utils/data/ids';
import type { Amount } from '@/utils/numbers/money';
import type { SelectorComponentProps } from './customSelector';
import type { SelectorOption, SelectorValue } from './options/types';

/** What the sheets read of a tile's, a page's or a cart line's product. */
export type SelectorProduct = {
  id?: Id;
  product_id?: Id;
  towar_grupowanie_id?: Id;
  towar_id?: Id;
  is_psr?: Flag;
  price?: Amount;
  unavailable?: boolean;
  size?: SizeVariant;
  sizes?: readonly SizeVariant[];
  /** Absent when the colours have not been loaded. */
  color?: ColorVariant;
  colors?: readonly ColorVariant[];
  ext_params?: { fetchColors?: boolean };
};

export type ChosenVariant = Pick<SelectorProduct, 'color' | 'size'>;
export type CartRequest = { towar_id: { towar_id: Id; count: number }[] };
export type FavRequest = { tgId: Id | undefined; size: string | undefined };
export type LotteryChoice = ChosenVariant & { lottery: SelectorOption[] };

/** A cart request from the add button; a one-tap picker gives the variant's id, or the option itself. */
export type SizeAndColorChoice = CartRequest | { towar_id: Id } | SizeVariant | ColorVariant;

/** How the host of a quick purchase shows that one is running. */
export type QuickPayLoader = { showLoader: () => void; hideLoader: () => void; fromSizeSelector?: boolean };

export type ExtraSection = {
  label: string;
  translated?: boolean;
  values: readonly SelectorOption[];
  value?: SelectorValue;
  onChange?: (option: SelectorOption) => unknown;
};

export type SizeAndColorOptions = {
  withoutColor?: boolean;
  withoutSize?: boolean;
  /** Marks a size with one piece left. On by default. */
  showTheLast?: boolean;
  /** The titles of the size and of the colour section. */
  title?: string;
  title2?: string;
  /** A tap hands the option over at once, and there is no footer. */
  instantAction?: boolean;
  /** A tap on the chosen size counts again. */
  alwaysChange?: boolean;
  buttonProps?: { title?: string; translated?: boolean; disabled?: boolean };
  extraValues?: readonly ExtraSection[];
  /** Laid over the rows of the colours and of the extra sections. */
  optionProps?: SelectorOption['props'];
  /** By name. On by default. */
  sortSizes?: boolean;
  /** Shows the quick pay button. */
  quickPayProps?: QuickPayLoader;
  /** With it, the request asks for one piece more than the cart holds. */
  cart?: readonly CartLine[];
  /** The stock of a size that names none. */
  stock?: number;
};

/** A colour for which `onPress2` answers false is not marked. */
export type SizeAndColorSelectorProps = SizeAndColorOptions &
  SelectorComponentProps<
    SelectorProduct,
    [choice: SizeAndColorChoice, variant?: ChosenVariant],
    [color: ColorVariant]
  >;
export type AddToFavSelectorProps = SelectorComponentProps<SelectorProduct, [request: FavRequest]>;
export type JoinSClubLotterySelectorProps = SizeAndColorOptions &
  SelectorComponentProps<SelectorProduct, [choice: LotteryChoice], [color: ColorVariant]> & {
    lotteries?: readonly SelectorOption[];
    /** This and the next are shown as given. */
    lotteryLabel?: string;
    buttonLabel?: string;
  };
