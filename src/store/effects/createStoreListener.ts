import { action } from '@/store/action';
import { APP } from '@/store/actionTypes';
import { flushCache } from '@/store/call/flushCache';
import { type StateChange, storeMarketing, storeNavigation, storePush } from '@/store/ports';
import type { RootState } from '@/store/rootReducer';
import type { StoreAccess } from '@/store/thunk';
import { attempt } from './attempt';
import { updateBugsnagUser } from './updateBugsnagUser';

/** A number and its text are the same value, and so are null and a missing one. */
const differ = (a: unknown, b: unknown) => String(a ?? '') !== String(b ?? '');

function changesOf({ state, snapshot }: StateChange) {
  const [was, now] = [snapshot.main.preferences, state.main.preferences];
  return {
    language: differ(was.lang, now.lang),
    country: differ(was.country_id, now.country_id),
    currency: Boolean(was.currency_id) && differ(was.currency_id, now.currency_id),
    category: differ(was.default_category, now.default_category),
    login: snapshot.user.authenticated !== state.user.authenticated,
  };
}

function updateTabBar({ state: { psr, user }, snapshot }: StateChange) {
  if (differ(snapshot.psr.items_badge, psr.items_badge)) {
    attempt('Cant fire storeListener for key psr', () =>
      storeNavigation.get().setBadge('user', psr.items_badge),
    );
  }
  if (differ(snapshot.user.sex_id, user.sex_id)) {
    attempt('Cant fire storeListener for key user', () =>
      storeNavigation.get().setTabbarUserIcon(user.sex_id),
    );
  }
}

function rebuildScreens({ main, user }: RootState, loginChanged: boolean) {
  const navigation = storeNavigation.get();
  if (!navigation.isHomeRootSet()) return undefined;
  return loginChanged
    ? navigation.reloadAllTabs({ lang: main.preferences.lang, sex_id: user.sex_id })
    : navigation.resetRoot();
}

function dropWhatIsStale(change: StateChange, { dispatch }: StoreAccess) {
  const { state, snapshot } = change;
  const changes = changesOf(change);
  if (!Object.values(changes).includes(true)) return;

  // The cache goes first, so that a screen that reacts to the emptied catalogue asks the server.
  flushCache('*');
  dispatch(action(APP.CLEAR_CATALOGUE));
  if (changes.language) attempt('Push language', () => storePush.get().saveLang(state.main.preferences.lang));
  if (changes.login) updateBugsnagUser(snapshot.user, state.user);
  attempt('Screens', () => rebuildScreens(state, changes.login));
}

function reportLists(change: StateChange) {
  const { state, snapshot } = change;
  if (state.cart !== snapshot.cart)
    attempt('Cart event', () => storeMarketing.get().checkCartEvent(snapshot.cart, state.cart, change));
  if (state.favs !== snapshot.favs)
    attempt('Favourites event', () => storeMarketing.get().checkFavsEvent(snapshot.favs, state.favs, change));
}

/** Acts on the changes that make loaded data stale. Its first run only takes a snapshot. */
export function createStoreListener(store: StoreAccess) {
  let seen: RootState | undefined;
  return () => {
    const snapshot = seen;
    const state = store.getState();
    // Kept before acting: clearing the catalogue is an action, and runs this listener again.
    seen = state;
    if (!snapshot || snapshot === state) return;

    const change = { state, snapshot };
    updateTabBar(change);
    dropWhatIsStale(change, store);
    reportLists(change);
  };
}
