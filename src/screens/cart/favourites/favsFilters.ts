/*
 * Describes the filters offered for favourites and applies them. Products are first reduced to the
 * facts the sections ask about, so a section's `prop` must be a field that `filterFacts` returns.
 */
import type { FavProduct } from '@/api/records/cart';
import {
  type FilterChoice,
  type FilterSection,
  filterData,
} from '@/components/product/selectors/localFilters';

export const FILTER_SECTIONS: FilterSection[] = [
  { key: 'is_available', values: [{ key: 'only_available', prop: 'is_available', equals: true }] },
  {
    key: 'discounts',
    values: [
      { key: 'only_discount', prop: 'is_sale', equals: true },
      { key: 'only_regular', prop: 'is_sale', equals: false },
    ],
  },
];

/** A favourite counts as available while any of its sizes is. */
export const filterFacts = (product: FavProduct) => ({
  product,
  is_sale: product.is_sale,
  is_available: Boolean(
    (product.is_available && product.stock > 0) || product.sizes?.some(({ stock = 0 }) => stock > 0),
  ),
});

/**
 * Each fact carries its product, which is how the result gets back to full records. A product with
 * a stock of 0 but sizes of 0 and 2 passes "only_available", thanks to the second size.
 */
export const filterFavourites = (products: readonly FavProduct[], filters: FilterChoice) =>
  filterData(products.map(filterFacts), filters).map(({ product }) => product);
