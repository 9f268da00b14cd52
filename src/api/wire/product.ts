import type { Flag, Id, IdName, ListOrRecord, Numeric } from './common';

/** `id` is the variant id of that size. */
export type WireSize = IdName & { stock?: Numeric };

/** `id` is the variant id of that colour, `color` its colour value. */
export type WireColor = IdName & { color?: string; color_name?: string; product_id?: Id; thumbnail?: string };

export type WireProductDesigner = IdName & { slug?: string };

/** Drawn in the palette colour that `color` names, or in `hexColor`. */
export type WireLabel = string | { text: string; color?: string; hexColor?: string };

/** What the product shapes of lists, the product page, the cart and the favourites share. */
export type WireProductBase = {
  title: string;
  designer: WireProductDesigner;
  main_category_id?: number;
  main_cat_id?: number;
  price: Numeric;
  old_price?: Numeric;
  currency: string;
  lowest_price?: Numeric | null;
  price_include_duties?: Flag;
  is_new?: Flag;
  is_sale?: Flag;
  final_sale?: Flag;
  stock?: Numeric;
  size?: WireSize;
  sizes?: WireSize[];
  color?: WireColor;
  colors?: WireColor[];
  premiere_date?: string | false | null;
  promo_description?: WireLabel | Record<string, WireLabel> | null;
  runway_label?: string | null;
  sku?: string;
  slug?: string;
  gallery_bg?: string;
  only_store_availability?: Flag;
  /** A text is the title of the disabled cart button. */
  adidas_soldout?: Flag | string;
  is_psr?: Flag;
  is_pre_owned?: Flag;
  label?: string | null;
  [label: `label_${string}`]: string | null | undefined;
};

export type WireProduct = WireProductBase & {
  /** The variant id. Pre-owned variants begin with "Sh.". */
  id: Id;
  /** The group id. Pre-owned groups begin with "SH". */
  towar_grupowanie_id: Id;
  designers?: Id[];
  /** The amount taken off, in the server's spelling. */
  diccount?: Numeric;
  photo?: { md?: string };
  /** Addresses with a size segment, such as "/md/". */
  photos?: string[];
};

export type WireProductGroup = { title?: string; products: WireProduct[] };

export type WireFullProduct = WireProduct & {
  description?: string;
  description_md?: string;
  composition?: string;
  composition_md?: string;
  size_and_fit?: string;
  size_and_fit_md?: string;
  pre_owned_condition?: string;
  pre_owned_condition_md?: string;
  returns?: string;
  returns_md?: string;
  symbol?: string;
  size_name?: string;
  /** The category path; the last entry is the deepest. */
  category?: (IdName & { slug?: string })[];
  available_in_stores?: string | Flag;
  promo_code?: { text?: string; code?: string } | null;
  has_shop_the_look?: Flag;
  button_title?: string;
  unavailable?: Flag;
  similar_products?: WireProductGroup[];
  /** Home blocks, sent ready to draw. */
  extras?: unknown[];
};

export type WireProductList = { products: WireProduct[]; count: number };

export type WireProductAnswer = { product: WireFullProduct; similar_products?: WireProductGroup[] };

export type WireSizeTable = {
  title?: string;
  /** Size system, then standard size, to its equivalents; or one list for each system, all running in parallel. */
  table: Record<string, ListOrRecord<Numeric | Numeric[]>>;
  order?: Numeric[];
};
