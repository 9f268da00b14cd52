import type { ColorVariant, SizeVariant } from '@/api/records/product';
import type { Flag } from '@/api/wire/common';
import type { Id } from '@/utils/ids';
import type { SelectorComponentProps } from './customSelector';
import type { SelectorOption } from './options/types';

/** What the sheets read of a tile's, a page's or a cart line's product. */
export type SelectorProduct = {
  id?: Id;
  product_id?: Id;
  towar_grupowanie_id?: Id;
  towar_id?: Id;
  is_psr?: Flag;
  unavailable?: boolean;
  size?: SizeVariant;
  sizes?: readonly SizeVariant[];
  /** An empty list when the colours have not been loaded. */
  color?: ColorVariant | [];
  colors?: readonly ColorVariant[];
  ext_params?: { fetchColors?: boolean };
};

export type ChosenVariant = Pick<SelectorProduct, 'color' | 'size'>;
export type CartRequest = { towar_id: { towar_id: Id; count: number }[] };
export type FavRequest = { tgId: Id | undefined; size: string | undefined };
export type LotteryChoice = ChosenVariant & { lottery: SelectorOption[] };

/** A cart request from the add button; a one-tap picker gives the variant's id, or the option itself. */
export type SizeAndColorChoice = CartRequest | { towar_id: Id } | SizeVariant | ColorVariant;

type FurtherProps = Record<string, unknown>;

export type SizeAndColorSelectorProps = FurtherProps &
  SelectorComponentProps<
    SelectorProduct,
    [choice: SizeAndColorChoice, variant?: ChosenVariant],
    [color: ColorVariant]
  >;
export type AddToFavSelectorProps = SelectorComponentProps<SelectorProduct, [request: FavRequest]>;
export type JoinSClubLotterySelectorProps = FurtherProps &
  SelectorComponentProps<SelectorProduct, [choice: LotteryChoice], [color: ColorVariant]>;
