import { noop } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { config } from '@/config/config';
import { Localization } from '@/i18n/Localization';
import { getLang, setDefaultLang, setLocale } from '@/i18n/language';
import { initTranslations, langsToFetch } from '@/i18n/updates';
import { initChecklist } from '@/navigation/initChecklist';
import { isHomeRootSet } from '@/navigation/service/tabs';
import { loadCustomData } from '@/runtime/extensionPoints';
import { initRemoteMainConfig } from '@/runtime/remoteConfig/remoteMainConfig';
import { action } from '@/store/action';
import { PSR } from '@/store/actionTypes';
import { cartActions } from '@/store/cart/actions';
import { favsActions } from '@/store/favs/actions';
import { appActions } from '@/store/main/appActions';
import { selectHasResale, selectPreferences } from '@/store/main/selectors';
import { notificationsActions } from '@/store/notifications/actions';
import { psrCartActions, psrFavsActions } from '@/store/psr/actions';
import type { StoreAccess } from '@/store/thunk';
import { userActions } from '@/store/user/actions';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { Logger } from '@/utils/log/logger';
import { checkCodeSync } from './checkCodeSync';
import { endForgottenLogin } from './forgottenLogin';

/** By the last step that completed, the checklist items that a failure leaves open. */
const STILL_OPEN = {
  none: ['config', 'translations', 'codepush'],
  'main-config': ['config', 'translations', 'codepush'],
  config: ['translations', 'codepush'],
  translations: ['codepush'],
  'initial-data': ['codepush'],
};

/**
 * Sends the requests of two later steps at once, which saves a slow line two round trips. The steps still run in
 * their order and report their own failures: they find their answers on the way, or in the client's cache.
 */
function askAhead({ dispatch }: StoreAccess) {
  apiInstance.call('appConfig:get').catch(noop);
  void dispatch(appActions.fetchTranslations({ langs: langsToFetch(getLang()) }, noop));
}

/** Waits for the account alone; the lists arrive when they do. */
export async function loadInitialData({ dispatch, getState }: StoreAccess) {
  if (selectIsLoggedIn(getState())) await dispatch(userActions.loadData());
  const hasResale = selectHasResale(getState());
  if (!hasResale) {
    // An earlier country may have left goods that this one does not sell.
    dispatch(action(PSR.CART.UPDATE, { items: [], tm: 0 }));
    dispatch(action(PSR.FAVS.UPDATE, { items: [], tm: 0 }));
  }
  void Promise.allSettled([
    dispatch(cartActions.loadAll()),
    dispatch(favsActions.loadAll()),
    dispatch(notificationsActions.getAll()),
    hasResale && dispatch(psrCartActions.loadAll()),
    hasResale && dispatch(psrFavsActions.loadAll()),
  ]);
}

/** Loads what the app needs from the server, and tells whether it got to the end. A failure still lets the app open. */
export async function runLoadChain(store: StoreAccess) {
  const { dispatch } = store;
  let done: keyof typeof STILL_OPEN = 'none';
  loadCustomData().catch(Logger.warn);
  const loginAgreed = endForgottenLogin(store).catch(Logger.warn);
  try {
    const mainConfig = initRemoteMainConfig((throwFailures) =>
      dispatch(appActions.getMainConfig(throwFailures)),
    );
    askAhead(store);
    await mainConfig;
    setDefaultLang(config.app.default_lang);
    // The stored configuration may not have offered the shopper's language. Open tabs keep the one they are drawn in.
    if (!isHomeRootSet()) setLocale(selectPreferences(store.getState()).lang);
    await Localization.init();
    done = 'main-config';

    await dispatch(appActions.getRemoteConfig());
    initChecklist.mark('config');
    done = 'config';

    await initTranslations(
      (request, onError) => dispatch(appActions.fetchTranslations(request, onError)),
      getLang(),
    );
    initChecklist.mark('translations', getLang());
    done = 'translations';

    await loginAgreed;
    await loadInitialData(store).catch(Logger.warn);
    done = 'initial-data';

    await checkCodeSync();
    return true;
  } catch (failure) {
    for (const item of STILL_OPEN[done]) initChecklist.mark(item, `Error: after '${done}' step: ${failure}`);
    return false;
  }
}
