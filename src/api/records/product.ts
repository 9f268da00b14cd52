import type { Flag } from '@/api/wire/common';
import type { WireColor, WireProductBase, WireProductDesigner, WireSize } from '@/api/wire/product';
import type { Id } from '@/utils/data/ids';

// `towar_id` names a variant (one size and colour), `product_id` the group of all its variants.

export type SizeVariant = WireSize;

export type ColorVariant = WireColor;

export type ProductLabel = { name: string; text?: string };

export type Discount = { amount: number; perc: number };

export type ExtraProps = {
  /** The designer is the outside brand, whose products are not sold in the app. */
  isLV: boolean;
  sku?: string;
  is_psr?: Flag;
  _extra_props_prepared: true;
};

type Unchanged = Pick<
  WireProductBase,
  | 'lowest_price'
  | 'price_include_duties'
  | 'is_new'
  | 'is_sale'
  | 'size'
  | 'sizes'
  | 'promo_description'
  | 'runway_label'
>;

/** A product of a list answer. */
export type ApiProduct = Unchanged &
  ExtraProps & {
    /** The group id. */
    id?: Id;
    product_id?: Id;
    towar_id?: Id;
    main_cat_id?: number;
    name?: string;
    designer: WireProductDesigner & { nazwa?: string };
    designer_ids: number[];
    price: {
      currency_id?: string;
      base_price?: number;
      final_price?: number;
      price_discount: number;
      discount_percent: number;
      discount_amount: number;
    };
    stock?: number;
    img: string;
    photos: string[];
    color?: ColorVariant;
    colors?: ColorVariant[];
    premiere: { premiere_date: string } | null;
    labels: ProductLabel[];
    slug?: string;
    gallery_bg: string;
  };

/** What tiles, lists and home blocks draw. */
export type ProductListItem = Unchanged &
  ExtraProps & {
    /** The group id. */
    id?: Id;
    towar_id?: Id;
    main_cat_id?: number;
    img: string;
    img_medium: string;
    img_big: string;
    photos: string[];
    photos_big: string[];
    title?: string;
    designer: WireProductDesigner;
    designer_ids: number[];
    price?: number;
    old_price?: number;
    currency?: string;
    premiere_date: string | false;
    discount: Discount | false;
    color?: ColorVariant;
    colors: ColorVariant[];
    labels: ProductLabel[];
    gallery_bg: string;
    _from_list_or_home: true;
  };

export type ProductGroup = { title?: string; products: ApiProduct[] };
