/*
 * Keeps scanned product codes as one group of the stored searches and reads them back for display.
 * Saving a code and refreshing titles share one product lookup, which turns a rejection into
 * undefined. The refresh works from the selector's list, so older duplicates of a code are left
 * alone.
 */
import { createSelector } from '@reduxjs/toolkit';
import { orderBy, uniqBy } from 'es-toolkit';
import { prodsActions } from '@/store/prods/actions';
import type { RootState } from '@/store/rootReducer';
import { searchActions } from '@/store/search/actions';
import type { AppDispatch, AppThunk } from '@/store/thunk';

const GROUP = 'ean';
const UNIQUE = { unique_key: 'ean' };

/** Newest first, each code once. */
export const selectScans = createSelector(
  (state: RootState) => state.search[GROUP],
  (entries = []) =>
    uniqBy(orderBy(entries, ['tm'], ['desc']), ({ ean }) => ean).map((entry) => ({
      ...entry,
      ean: String(entry.ean ?? ''),
    })),
);

/** A code that finds no product is the product page's to explain, so failures are silent here. */
const findProduct = (ean: string) => (dispatch: AppDispatch) =>
  dispatch(prodsActions.getProductByEan(ean, true)).catch(() => undefined);

export const saveEan =
  (ean: string): AppThunk<void> =>
  async (dispatch) => {
    const product = await dispatch(findProduct(ean));
    // A code without a product is not stored, and a product without a title is stored under the
    // code itself.
    if (product)
      dispatch(
        searchActions.addItem(product.title ?? ean, GROUP, { ean, towar_id: product.towar_id, ...UNIQUE }),
      );
  };

/** Titles change with the language, among other things. */
export const refreshScanTitles = (): AppThunk<unknown> => (dispatch, getState) =>
  Promise.all(
    selectScans(getState()).map(async ({ id, ean, str }) => {
      // An empty code skips the lookup. A missing or unchanged title causes no dispatch.
      const title = ean && (await dispatch(findProduct(ean)))?.title;
      if (title && title !== str)
        dispatch(searchActions.updateItem(id, GROUP, { ean, str: title, ...UNIQUE }));
    }),
  );

export const clearScans = () => searchActions.clear(GROUP);
