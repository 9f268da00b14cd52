/*
 * Works out what the filter panel can offer for the current search: the number of results, their
 * price range, and the sizes, colours, seasons and discounts found among them. Each filter gathers
 * its values through the same helper into a Set. It then walks a fixed table of attributes, which
 * gives the order and drops values that the table does not know.
 */
import { COLOURS, DISCOUNTS, SEASONS, SIZE_SYSTEMS } from '@sandbox/catalogue/attributes';
import type { Product } from '@sandbox/catalogue/product';
import { type SORT_ORDERS, searchProducts } from '@sandbox/catalogue/search';
import { variantsInStock } from '@sandbox/catalogue/stock';
import { defineArea } from '@sandbox/core/area';
import { type Call, type Text, text } from '@sandbox/core/call';
import { mapValues } from 'es-toolkit';

/**
 * The key type comes from SORT_ORDERS, so a sort order added there does not compile until it has a
 * name here.
 */
const SORT_NAMES: Record<keyof typeof SORT_ORDERS, Text> = {
  our_picks: text('Our picks', 'Polecane'),
  new: text('Newest', 'Nowości'),
  price_asc: text('Lowest price', 'Najniższa cena'),
  price_desc: text('Highest price', 'Najwyższa cena'),
};

/** The values that lead to some product. A filter's own choice does not narrow its values. */
function offered<Value>(call: Call, filter: string, valuesOf: (product: Product) => Value | Value[]) {
  // Naming the filter makes the search leave it out. With red chosen, the colours still include
  // blue if the other filters allow blue products.
  return new Set(searchProducts(call, [filter]).flatMap(valuesOf));
}

export const filters = defineArea({
  routes: {
    'productResultsCount:get': (call) => ({ count: searchProducts(call).length }),

    'productResultsSummary:get': (call) => {
      const prices = searchProducts(call).map((product) => call.price(product.price));
      // Math.min of an empty list is Infinity, which JSON cannot carry, so no results give 0. The
      // extra 0 in Math.max does the same for the upper end, and changes nothing for real prices.
      return {
        count: prices.length,
        priceMin: prices.length > 0 ? Math.min(...prices) : 0,
        priceMax: Math.max(0, ...prices),
        currencyId: call.currency,
      };
    },

    'sortOrder:get': ({ t }) => ({ sort: mapValues(SORT_NAMES, t), default_val: 'our_picks' }),

    'size:get': (call) => {
      // Only sizes in stock on this device count.
      const sizes = offered(call, 'size', (product) =>
        variantsInStock(call.device, product).map(({ size }) => size),
      );
      // A chosen size stays on offer when nothing is left in it, or the shopper could not take it back.
      for (const chosen of call.input.text('size', '').split(';')) sizes.add(chosen);
      // A name that belongs to two systems appears under both. A system with no matching size is
      // left out altogether, so the app gets no empty group.
      const groups = Object.entries(SIZE_SYSTEMS).flatMap(([system, names]) => {
        const values = names.filter((name) => sizes.has(name)).map((name) => ({ key: name, name }));
        return values.length > 0 ? [[system, values] as const] : [];
      });
      return { sizes: Object.fromEntries(groups) };
    },

    'color:get': (call) => {
      const colours = offered(call, 'color', (product) => product.colour);
      // The set holds the colour objects themselves, so the filter matches by identity with the
      // entries of COLOURS.
      return {
        colors: Object.values(COLOURS)
          .filter((colour) => colours.has(colour))
          .map(({ id, name, value }) => ({ id, name: call.t(name), color: value })),
      };
    },

    'season:get': (call) => {
      const found = offered(call, 'season', (product) => product.season);
      const seasons = Object.values(SEASONS).filter((season) => found.has(season));
      return { seasons: Object.fromEntries(seasons.map(({ id, name }) => [id, call.t(name)])) };
    },

    'discount:get': (call) => {
      const found = offered(call, 'discount', (product) => product.model.discount);
      const discounts = DISCOUNTS.filter((discount) => found.has(discount));
      // Key and value are the same discount. JavaScript puts whole-number keys in ascending order,
      // whatever order the list had.
      return { discounts: Object.fromEntries(discounts.map((discount) => [discount, discount])) };
    },
  },
});
