/*
 * Defines the calls about products, their colours, sizes and stock. Most of the answers are handed
 * over as read, while the product page and the "shop the look" list are first converted into the
 * app's own records.
 */
import { productGroups, productPageRecord } from '@/api/answers/products';
import type { Flag } from '@/api/wire/common';
import { color, fullProduct, productGroup, sizeTableFields } from '@/api/wire/product';
import { answerList, listOf, needed, oneOrMany, text } from '@/api/wire/readers';
import type { Id } from '@/utils/data/ids';
import { endpoint } from './endpoint';

/**
 * The similar products that come with 'product:get:id' are used twice: `productPageRecord` takes
 * them as its second argument, and the spread also leaves them in the answer.
 */
export const productEndpoints = {
  /** The id is a variant id, or a bar code when `type` is "ean". */
  'product:get:id': endpoint<{ type?: 'ean' }>().reads(
    { product: needed(fullProduct), similar_products: listOf(productGroup) },
    (answer) => ({ ...answer, product: productPageRecord(answer.product, answer.similar_products) }),
  ),
  'productColorVariants:get:id': endpoint().reads({ color, colors: answerList(color) }),
  'similarProducts:get:id': endpoint().reads({ similar_products: answerList(productGroup) }),
  'productShopStock:get:id': endpoint().reads({ shopStock: oneOrMany(text) }),
  'shopTheLook:get': endpoint<{ tgId: Id }>().reads({ stl: answerList(productGroup) }, (answer) => ({
    ...answer,
    stl: productGroups(answer.stl),
  })),
  'sizeTable:get': endpoint<{ towarId: Id }>().reads(sizeTableFields),
  'stockNotification:post': endpoint<{ via_push?: Flag; via_email?: Flag; email?: string; towar_id: Id }>(),
};
