/*
 * Serves what a product page needs: the product itself, its colours, similar pieces, boutique
 * stock, looks, size table and the request for a stock notice. Most routes resolve an id to a
 * variant first and then derive their answer from the catalogue modules. The one state kept here
 * is a map for each device of fields that a scenario lays over a product, which the product route
 * merges in last.
 */
import { findByEan, findProduct } from '@sandbox/catalogue/catalogue';
import { GIFT_CARD_ID, wireGiftCard } from '@sandbox/catalogue/giftCard';
import type { Product, Variant } from '@sandbox/catalogue/product';
import { looksWith, similarTo } from '@sandbox/catalogue/related';
import { sizeTableOf } from '@sandbox/catalogue/sizeTables';
import { requireVariant, stockOf } from '@sandbox/catalogue/stock';
import { wireColours, wireFullProduct, wireProduct } from '@sandbox/catalogue/wire';
import { defineArea } from '@sandbox/core/area';
import { type Call, text } from '@sandbox/core/call';
import { type Device, deviceState } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import type { WireFullProduct } from '@/api/wire/product';
import type { Id } from '@/utils/data/ids';

/** In the order in which they get a piece. */
const BOUTIQUES = [
  text('Ostrel Warsaw, Jedwabna 9', 'Ostrel Warszawa, Jedwabna 9'),
  text('Ostrel Kraków, Złota Brama 3', 'Ostrel Kraków, Złota Brama 3'),
];

/**
 * The key is the variant object and not its id, so the scenario and the product route must get the
 * same object from their lookups.
 */
const pageChanges = deviceState(() => new Map<Variant, Partial<WireFullProduct>>());

const wireGroup = (call: Call, products: Product[], title?: string) => ({
  title,
  products: products.map((product) => wireProduct(call, product)),
});

/**
 * The answer is a list of groups, here with a single one.
 */
const wireSimilar = (call: Call, { product }: Variant) => [
  wireGroup(call, similarTo(product), call.t({ en: 'Similar products', pl: 'Podobne produkty' })),
];

export const productPage = defineArea({
  routes: {
    'product:get:id': (call) => {
      // Answered before any lookup, so a gift card gets neither the laid-over fields nor similar
      // products.
      if (call.id === String(GIFT_CARD_ID)) return { product: wireGiftCard(call) };
      // The id is read as an EAN only when the type says so; otherwise it is a variant id.
      const found = call.input.text('type', '') === 'ean' ? findByEan(call.id) : requireVariant(call.id);
      const variant = found ?? notFound(`No product has the code "${call.id}"`);
      // The later spread wins, so a changed field replaces the catalogue's value.
      const product = { ...wireFullProduct(call, variant), ...pageChanges(call.device).get(variant) };
      // unavailable is read after the merge, so a scenario that sets it also brings up the similar
      // products.
      return { product, similar_products: product.unavailable ? wireSimilar(call, variant) : undefined };
    },

    'productColorVariants:get:id': (call) => wireColours(call, requireVariant(call.id)),

    'similarProducts:get:id': (call) => ({ similar_products: wireSimilar(call, requireVariant(call.id)) }),

    'productShopStock:get:id': ({ device, id, t }) => {
      const stock = stockOf(device, requireVariant(id));
      const nowhere = text('No boutique has this size.', 'Żaden butik nie ma tego rozmiaru.');
      // The stock decides how many boutiques are named: 1 gives Warsaw alone, 2 or more give both,
      // and 0 gives the line that none has the size.
      return { shopStock: (stock > 0 ? BOUTIQUES.slice(0, stock) : [nowhere]).map((line) => t(line)) };
    },

    'shopTheLook:get': (call) => {
      const product = findProduct(call.input.text('tgId')) ?? notFound('No product has this group id');
      return { stl: looksWith(product).map((look) => wireGroup(call, look)) };
    },

    'sizeTable:get': ({ input, t }) => {
      const sizes = sizeTableOf(requireVariant(input.text('towarId')).product);
      // A product without a size table is no error: it gets an empty table and no title.
      return sizes ? { title: t(sizes.title), table: sizes.table } : { table: {} };
    },

    'stockNotification:post': ({ input, refuse }) => {
      // Called for its check alone; the variant is not used further.
      requireVariant(input.text('towar_id'));
      // E-mail is looked at first, so with both flags set the address is still read. Nothing is
      // stored in either case.
      if (input.flag('via_email')) input.email('email');
      else if (!input.flag('via_push'))
        refuse('Choose how we should tell you.', 'Wybierz sposób powiadomienia.');
      return { success: true };
    },
  },

  scenarios: {
    /** Lays the fields over the variant's product page. */
    productPage(device: Device, variantId: Id, changes: Partial<WireFullProduct>) {
      // A second call for the same variant replaces its earlier changes as a whole and does not
      // merge with them.
      pageChanges(device).set(requireVariant(variantId), changes);
    },
  },
});
