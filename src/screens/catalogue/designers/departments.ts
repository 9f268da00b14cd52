/*
 * Gathers the data of the designers screen, one record per department. The full list is requested
 * once and split by category, while the chosen designers are requested for each category.
 */
import { intersectionBy } from 'es-toolkit';
import type { DesignerRecord } from '@/api/records/catalogue';
import { designersOf } from '@/components/designers/designerSections';
import { prodsActions } from '@/store/prods/actions';
import type { AppThunk } from '@/store/thunk';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { userDataActions } from '@/store/userData/actions';

export type Department = {
  categoryId: number;
  designers: DesignerRecord[];
  chosenDesigners?: DesignerRecord[];
};

/**
 * Order and records come from `designers`; the favourites serve only for their ids, compared as
 * strings so that 7 matches '7'.
 */
export const favouritesAmong = (
  designers: readonly DesignerRecord[],
  favourites: readonly DesignerRecord[],
) => intersectionBy(designers, favourites, ({ id }) => String(id));

/** Rejects with the first of its calls that fails. */
export const loadDepartments =
  (categoryIds: readonly number[]): AppThunk<Department[]> =>
  async (dispatch, getState) => {
    // The third result is dropped, since the favourites are read from the store. For a guest it is
    // just false, which `Promise.all` passes through.
    const [chosen, { designers }] = await Promise.all([
      Promise.all(categoryIds.map((id) => dispatch(prodsActions.getChosenDesigners(id, true)))),
      dispatch(prodsActions.getDesigners(true)),
      selectIsLoggedIn(getState()) && dispatch(userDataActions.getFavDesignerIds(true)),
    ]);
    // `Promise.all` keeps the order of its input, so `chosen[page]` belongs to the id at the same
    // place.
    return categoryIds.map((categoryId, page) => ({
      categoryId,
      designers: designersOf(designers, categoryId),
      chosenDesigners: chosen[page],
    }));
  };
