/*
 * Moves the app to another language: wait for a connection, load the texts, then switch the
 * locale. The `translations` mark on the checklist is taken back before loading and set again at
 * the end, after a failure too, so a failed load does not hold start-up for good.
 */
import { apiInstance } from '@/api/client/apiInstance';
import { langLog } from '@/i18n/langLogs';
import { getLang, setLocale } from '@/i18n/language';
import { initTranslations } from '@/i18n/updates';
import { appActions } from '@/store/main/appActions';
import type { Preferences } from '@/store/main/state';
import { storeChecklist } from '@/store/ports';
import type { AppDispatch } from '@/store/thunk';

/** Switches the translation engine, and tells whether the language changed. */
export function setLangAndReturnToRoute(lang: string): boolean {
  try {
    const changed = setLocale(lang);
    langLog('setLangAndReturnToRoute', { lang, changed });
    return changed;
  } catch (error) {
    langLog('setLangAndReturnToRoute: error', String(error));
    return false;
  }
}

const nextOnline = () =>
  new Promise<void>((resolve) => {
    // `on` returns its own unsubscriber, so the first event resolves the promise and leaves no
    // listener behind.
    const stop = apiInstance.on('online', () => {
      stop();
      resolve();
    });
  });

/** Brings the app to the shopper's stored language, holding start-up until its texts are there. */
export async function updateUserLang(preferences: Preferences | undefined, dispatch: AppDispatch) {
  const appLang = getLang();
  const target = preferences?.lang || appLang;
  const online = apiInstance._checkIsOnline();
  langLog('updateUserLang', { appLang, target, online });
  if (target === appLang) return;

  // This wait has no time limit, and the mark is left alone until it ends.
  if (!online) await nextOnline();
  storeChecklist.peek()?.mark('translations', false);
  try {
    await initTranslations(
      (request, onError) => dispatch(appActions.fetchTranslations(request, onError)),
      target,
    );
    setLangAndReturnToRoute(target);
  } catch (error) {
    langLog('updateUserLang: error', String(error));
  }
  langLog('updateUserLang: done', { lang: getLang() });
  // After a failed load the locale was not switched, so the mark names the language still in use.
  storeChecklist.peek()?.mark('translations', getLang());
}
