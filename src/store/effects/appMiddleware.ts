/*
 * Runs ahead of the reducers: it settles a language change, starts the side effects and passes the
 * action on. It stands behind the toolkit's default middleware, so thunks have already been
 * unwrapped into plain actions. Effects get the action and, where they compare, the state from
 * before it.
 */
import type { Middleware } from '@reduxjs/toolkit';
import { getLang } from '@/i18n/language';
import { NOTIFICATIONS, PREFERENCES, USER } from '@/store/actionTypes';
import { STORE_REHYDRATE } from '@/store/baseActionTypes';
import { appActions } from '@/store/main/appActions';
import { notificationsActions } from '@/store/notifications/actions';
import { keepRefundAccount } from '@/store/persistence/refundAccount';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch, StoreAccess } from '@/store/thunk';
import { noteChangeOfShopper } from '@/store/user/shopperTurn';
import { attempt } from './attempt';
import { syncFavDesigners } from './favDesigners';
import { playFavsHaptic, updateFavsBadge } from './favourites';
import { setLangAndReturnToRoute } from './language';
import { informMarketing } from './marketing';
import { updatePushUser } from './pushUser';
import type { SeenAction } from './seenAction';
import {
  applyCountry,
  checkCodePushRelatedInfo,
  keepLoginToken,
  resumeSession,
  settleRememberedLogin,
} from './session';

/**
 * Hands back the promise of what it starts, so that attempt, which awaits it, can log a later
 * failure as well.
 */
function loadWhatChanged({ type, payload }: SeenAction, dispatch: AppDispatch): unknown {
  switch (type) {
    case STORE_REHYDRATE:
      return resumeSession(payload ?? {}, dispatch);
    case NOTIFICATIONS.UPDATE:
      return dispatch(notificationsActions.getAll());
    case USER.LOGIN:
    case USER.LOGOUT:
      return dispatch(appActions.getRemoteConfig());
    default:
      return undefined;
  }
}

function startSideEffects(action: SeenAction, store: StoreAccess) {
  // The reducers have not run yet, so this is the old state; the new values are found in the
  // action.
  const before = store.getState();
  // First, so that the requests begun below are the new shopper's.
  noteChangeOfShopper(action, before.user);
  attempt('Login token', () => keepLoginToken(action));
  attempt('Remembered password', () => settleRememberedLogin(action, before));
  attempt('Refund account', () => keepRefundAccount(action));
  attempt('Country', () => applyCountry(action));
  attempt('Favourites badge', () => updateFavsBadge(action, before));
  attempt('Favourites haptic', () => playFavsHaptic(action));
  // Sends requests, so it comes after the login token and country steps have at least begun.
  attempt('Reload', () => loadWhatChanged(action, store.dispatch));
  attempt('Favourite designers', () => syncFavDesigners(action, store));
  attempt('Push user and tags', () => updatePushUser(action));
  attempt('Marketing', () => informMarketing(action, before));
  attempt('Update check', () => checkCodePushRelatedInfo(action));
}

/** The store keeps the language that the engine settled on, which may not be the one asked for. */
function withLanguageApplied(action: SeenAction): SeenAction {
  if (action.type !== PREFERENCES.APP_LANG) return action;
  setLangAndReturnToRoute(action.payload.lang);
  // Read after the switch: asking for "xx" stores "en" when the engine falls back to that.
  return { ...action, payload: { lang: getLang() } };
}

/** Starts an action's side effects ahead of the reducers. It waits for none, and none can stop the action. */
export const appMiddleware: Middleware<object, RootState, AppDispatch> = (store) => (next) => (given) => {
  // Comes first, so that the side effects and the reducers see the language in force and not the
  // one requested.
  const action = withLanguageApplied(given as SeenAction);
  startSideEffects(action, store);
  return next(action);
};
