import type { SizeVariant } from '@/api/records/product';
import type { WireSizeTable } from '@/api/wire/product';
import type { Id } from '@/utils/ids';

/** What the product page needs to load a product. Whatever else the record holds is drawn meanwhile. */
export type ProductReference = {
  id?: Id;
  towar_id?: Id;
  ean?: string;
  is_lv?: unknown;
  is_sh?: unknown;
  sizes?: readonly SizeVariant[];
};

export type ProductParams = {
  product_show: { prod: ProductReference };
  notify_when_available: { prod: ProductReference; size?: SizeVariant };
  size_guide: { prod: ProductReference; sizes?: WireSizeTable };
};
