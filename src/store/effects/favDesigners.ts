/*
 * Answers a change to one form of the favourites by dispatching the other, marked
 * `from_middleware` so that the answer sets off no further one. A newly loaded designer catalogue
 * also rebuilds the records, because ids can be resolved only against designers that are at hand.
 */
import type { DesignerRecord } from '@/api/records/catalogue';
import { action } from '@/store/action';
import { PRODS, USER } from '@/store/actionTypes';
import type { StoreAccess } from '@/store/thunk';
import { type Id, includesId } from '@/utils/data/ids';
import type { SeenAction } from './seenAction';

/**
 * Ids without a matching designer drop out, and the catalogue's order wins: ids [3, 1] over
 * designers 1, 2, 3 give records 1, 3.
 */
const recordsOf = (ids: Id[], all: DesignerRecord[]) =>
  action(USER.FAV_DESIGNERS, {
    designers: all.filter(({ id }) => includesId(ids, id)),
    from_middleware: true,
  });

/** The favourite designers are kept as records and as ids; whichever arrives, the other is derived from it. */
export function syncFavDesigners({ type, payload }: SeenAction, { dispatch, getState }: StoreAccess) {
  switch (type) {
    case USER.FAV_DESIGNERS:
    case USER.FAV_DESIGNERS_ADD:
    case USER.FAV_DESIGNERS_REMOVE:
      if (payload.from_middleware) return;
      dispatch(
        action(USER.FAV_DESIGNERS_IDS, { ids: payload.designers.map(({ id }) => id), from_middleware: true }),
      );
      return;
    case USER.FAV_DESIGNERS_IDS:
      if (!payload.from_middleware) dispatch(recordsOf(payload.ids, getState().prods.designers));
      return;
    case PRODS.DESIGNERS:
      dispatch(recordsOf(getState().user_data.fav_designer_ids, payload.designers));
  }
}
