/*
 * Loads the records of the new and the pre-owned favourites and keeps them in local state, while
 * the store holds the ids. A load starts on mount, on a change of those ids and on request, and
 * tickets from `useLoadTickets` settle which answer counts when loads overlap. A poll also asks
 * the server for updates while the store has no new favourites.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { FavProduct } from '@/api/records/cart';
import { refresh_config } from '@/config/refresh';
import { idsKey, useLoadTickets } from '@/screens/cart/listSync';
import { usePoll } from '@/screens/cart/usePoll';
import { favsActions } from '@/store/favs/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { selectHasResale } from '@/store/main/selectors';
import { psrFavsActions } from '@/store/psr/actions';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/thunk';
import { throws } from '@/utils/async/callbacks';
import { useOnChange } from '@/utils/react/hooks';

type Lists = { products: FavProduct[]; psr_products: FavProduct[] };

/**
 * One key covers both lists, so a change in either reloads both. Reordering leaves it the same and
 * starts nothing.
 */
const selectIdsKey = ({ favs, psr }: RootState) => idsKey([...favs.items, ...psr.favs.items]);

/** A list's own load never rejects: it tells of a failure only through its callback. */
const fetchPreOwned: AppThunk<FavProduct[] | undefined> = (dispatch) =>
  new Promise((resolve, reject) => dispatch(psrFavsActions.loadAll({}, reject)).then(resolve));

const fetchLists = (): AppThunk<Lists> => async (dispatch, getState) => {
  // The two loads run side by side, and a failure of either rejects the whole, so no half result
  // gets through. Where there is no resale, undefined passes straight through `Promise.all` and
  // the default makes it an empty list.
  const [{ prods }, psr_products = []] = await Promise.all([
    dispatch(favsActions.loadAll({}, throws)),
    selectHasResale(getState()) ? dispatch(fetchPreOwned) : undefined,
  ]);
  return { products: prods, psr_products };
};

/** The records of the favourites, kept in step with the store's ids and with the server. */
export function useFavourites() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const takeTicket = useLoadTickets();
  const [state, setState] = useState<Lists & { loading: boolean; error?: string }>({
    products: [],
    psr_products: [],
    loading: true,
  });

  async function loadProds() {
    const isNewest = takeTicket();
    // A failure becomes an ordinary outcome here, so `loadProds` does not reject and callers may
    // chain on it or ignore it.
    const outcome = await dispatch(fetchLists()).catch((error: unknown) => ({ error: String(error) }));
    // `outcome` is spread last: a success brings new lists and leaves the error cleared, while a
    // failure sets the error and keeps the earlier lists. An answer overtaken by a later load is
    // dropped.
    if (isNewest()) setState((now) => ({ ...now, error: undefined, loading: false, ...outcome }));
  }

  function refreshWithLoader() {
    // Only this path raises `loading` again; reloads after a change of ids happen quietly behind
    // the present list.
    setState((now) => ({ ...now, loading: true }));
    return loadProds();
  }

  const open = useEffectEvent(loadProds);
  // `void` keeps the promise from being returned, since React would take it for a cleanup
  // function.
  useEffect(() => void open(), []);
  useOnChange(useAppSelector(selectIdsKey), () => loadProds());

  usePoll(refresh_config.favs.default_frequency, async () => {
    // Read from the store when the check runs, so the values are current and not those of the last
    // render.
    const { items, tm, count } = store.getState().favs;
    if (items.length === 0 && !state.loading) await dispatch(favsActions.checkForUpdates(tm, count));
  });

  return { ...state, refreshWithLoader };
}
