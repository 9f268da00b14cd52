import type { ColorVariant, FullProduct, ProductGroup } from '@/api/records/product';
import type { Flag, Id } from '@/api/wire/common';
import type { WireProductAnswer, WireProductGroup, WireSizeTable } from '@/api/wire/product';
import type { Endpoint, NoParams } from './endpoint';

export type ProductEndpoints = {
  /** The id is a variant id, or a bar code when `type` is "ean". */
  'product:get:id': Endpoint<{ type?: 'ean' }, { product: FullProduct }, WireProductAnswer>;
  'productColorVariants:get:id': Endpoint<NoParams, { color: ColorVariant; colors: ColorVariant[] }>;
  'similarProducts:get:id': Endpoint<NoParams, { similar_products: WireProductGroup[] }>;
  'productShopStock:get:id': Endpoint<NoParams, { shopStock: string | string[] | null }>;
  'shopTheLook:get': Endpoint<{ tgId: Id }, { stl: ProductGroup[] }, { stl: WireProductGroup[] }>;
  'sizeTable:get': Endpoint<{ towarId: Id }, WireSizeTable>;
  'stockNotification:post': Endpoint<{ via_push?: Flag; via_email?: Flag; email?: string; towar_id: Id }>;
};
