/*
 * Types for the product page. One record takes the server's wire product, retypes two of its
 * fields and adds the client's own; the other is a mock built on the fields of a list tile. Both
 * may carry home blocks in `extras`, and nothing here exists at run time.
 */
import type { IdName } from '@/api/wire/common';
import type { WireFullProduct } from '@/api/wire/product';
import type { Id } from '@/utils/data/ids';
import type { HomeBlock } from './page';
import type {
  Discount,
  ExtraProps,
  ProductGroup,
  ProductLabel,
  ProductListItem,
  SizeVariant,
} from './product';

/** The product page's record. Its `id` is the variant id. */
export type FullProduct = Omit<WireFullProduct, 'similar_products' | 'extras'> &
  ExtraProps & {
    towar_id: Id;
    product_id?: Id;
    avail_in_stores?: WireFullProduct['available_in_stores'];
    desc?: string;
    desc_md?: string;
    labels: ProductLabel[];
    /**
     * Required, so a product without a discount has to hold `false` and cannot leave the field
     * out.
     */
    discount: Discount | false;
    images: string[];
    gallery_bg: string;
    /**
     * The wire versions of this field and of `extras` are omitted above, since an intersection
     * would demand both types at once.
     */
    similar_products: ProductGroup[];
    unavailable: boolean;
    extras?: HomeBlock[];
  };

/** The developer mock record: a tile's fields, with filler texts for the product page. */
export type FakeProduct = Pick<
  ProductListItem,
  | 'main_cat_id'
  | 'img'
  | 'img_medium'
  | 'img_big'
  | 'title'
  | 'price'
  | 'old_price'
  | 'currency'
  | 'is_sale'
  | 'premiere_date'
  | 'discount'
  | 'size'
  | 'color'
  | 'colors'
  | 'gallery_bg'
> & {
  id: Id;
  towar_id: Id;
  designer: IdName;
  sizes: SizeVariant[];
  stock: number;
  images: string[];
  desc: string;
  avail_in_stores: string;
  returns: string;
  composition: string;
  size_and_fit: string;
  symbol: string;
  category_id: Id;
  extras?: HomeBlock[];
};
