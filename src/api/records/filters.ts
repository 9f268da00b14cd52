import type { Flag, Numeric } from '@/api/wire/common';
import type { Id } from '@/utils/data/ids';

type OneOrMany<T> = T | T[];

/** The product-list query that screens, links and home blocks pass around. */
export type ProductFilters = {
  /** The search text, or a record of it by language code. */
  q?: string | Record<string, string>;
  stringI18n?: string;
  towar_id?: Id;
  tgId?: OneOrMany<Id>;
  seasons?: Id[];
  discounts?: Id[];
  designers?: Id[];
  designers_slug?: string[];
  categories?: Id[];
  categories_slug?: string[];
  sizes?: Id[];
  colors?: Id[];
  price?: { from?: Numeric | null; to?: Numeric | null };
  is_new?: Flag;
  is_sale?: Flag;
  custom_url_filter?: Id;
  custom_url?: Id;
  custom_url_slug?: string;
  sort?: Id;
  dev_param?: Id;
  ean?: string;
  is_psr?: Flag;
  limit?: number;
  offset?: number;
  // Kept by screens; never sent.
  category?: OneOrMany<Id>;
  category_id?: Id;
  categorySlug?: OneOrMany<string>;
  designer_id?: Id;
  color_id?: Id;
  /** A text, several texts, or a record of texts by language code. */
  title?: OneOrMany<string> | Record<string, string>;
  filters_id?: Id;
  page_number?: number;
};

export type FavsFilters = {
  sort?: Id;
  categories?: Id[];
  is_available?: Flag;
  is_sale?: Flag;
  page?: number;
  is_psr?: Flag;
  // Kept by the screen; never sent.
  groups?: Id[];
  lists?: Id[];
  per_page?: number;
};
