/*
 * Turns favourites actions into a tab badge and a haptic. The badge adds up the shop's and the
 * pre-owned counts; on an update, the changed list's count comes from the payload and the other
 * from the state, so it does not matter whether the reducer has already stored the change.
 */
import { playHaptic } from '@/platform/haptics/playHaptic';
import { APP, FAVS, PSR } from '@/store/actionTypes';
import { STORE_REHYDRATE } from '@/store/baseActionTypes';
import { storeNavigation } from '@/store/ports';
import type { RootState } from '@/store/rootReducer';
import type { SeenAction } from './seenAction';

type Counted = { count?: number } | undefined;

/**
 * A missing or non-numeric count is taken as 0: 3 in the shop and nothing pre-owned show 3.
 */
const showBadge = (shop: Counted, preOwned: Counted) =>
  storeNavigation.get().setBadge('favs', (Number(shop?.count) || 0) + (Number(preOwned?.count) || 0));

export function updateFavsBadge({ type, payload }: SeenAction, { favs, psr }: RootState): unknown {
  switch (type) {
    case STORE_REHYDRATE:
      return showBadge(payload?.favs, payload?.psr?.favs);
    case FAVS.UPDATE:
      return showBadge(payload, psr.favs);
    case PSR.FAVS.UPDATE:
      return showBadge(favs, payload);
    case APP.MAIN_CONFIG:
      return showBadge(favs, psr.favs);
    default:
      return undefined;
  }
}

/** A beat for each of the two lists that take the action, played once the dispatch is over. */
export async function playFavsHaptic({ type, payload }: SeenAction) {
  if (type !== FAVS.LAST_ADDED || payload?.dont_play_haptic) return;
  await Promise.resolve();
  playHaptic.medium();
  playHaptic.medium();
}
