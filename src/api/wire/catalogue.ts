import type { Id, IdName, ListOrRecord, Numeric } from './common';

export type WireDesigner = IdName & {
  slug?: string;
  /** The main categories in which the designer sells. */
  cats?: Id[];
  description?: string;
  photo?: string;
  logo?: string;
  img?: string;
  /** Pictures by lower-case department name. */
  imgs?: Record<string, string>;
};

export type WireCategoryBanner =
  string | { title?: string; image?: string; titleProps?: Record<string, unknown> };

export type WireCategory = IdName & {
  main_id: Id;
  level: number;
  /** Ids from the main category down to this one. */
  path?: Id[];
  slug?: string;
  slugs?: string[];
  subcats?: WireCategory[];
  mobile_banners?: Partial<Record<'new' | 'designers' | 'default' | 'sale' | 'sh', WireCategoryBanner>>;
};

export type WireEditorialLink = {
  type: string;
  title?: string;
  description?: string;
  image_src?: string;
  url?: string;
};

export type WireResultsSummary = { count: Numeric; priceMin: Numeric; priceMax: Numeric; currencyId: string };

export type WireSuggestion = IdName & { cnt?: number; slug?: string };

export type SuggestionKind = 'designers' | 'categories' | 'colors' | 'collections';

export type WireSuggestions = Partial<Record<SuggestionKind, WireSuggestion[]>>;

export type WireFilterValue = { id?: Id; key?: Id; name: string; color?: string | string[] };

/** Size groups by name; a group is a list of values, or a record whose values are size names. */
export type WireSizeGroups = ListOrRecord<WireFilterValue[] | Record<string, Numeric>>;

/** Key to name. */
export type WireFilterNames = ListOrRecord<Numeric>;
