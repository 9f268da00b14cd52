import type { SizeVariant } from '@/api/records/product';
import type { FullProduct } from '@/api/records/productPage';
import type { WireSizeTable } from '@/api/wire/product';
import type { Id } from '@/utils/data/ids';

type DrawnMeanwhile = Pick<
  FullProduct,
  'title' | 'labels' | 'images' | 'gallery_bg' | 'isLV' | 'main_cat_id' | 'main_category_id' | 'size_name'
>;

/** What the product page needs to load a product, and what it draws of the record meanwhile. */
export type ProductReference = Partial<DrawnMeanwhile> & {
  id?: Id;
  designer?: { id?: Id; name?: string } | null;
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
