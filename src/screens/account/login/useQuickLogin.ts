/*
 * Tries a remembered login behind a biometric check, once per mount, and reports its progress and
 * any failure text to the screen. The attempt reads the preference, unlocks the credentials and
 * then dispatches the same login action as the typed form.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { unlockLogin } from '@/screens/account/quick-login/unlockLogin';
import { useAppStore } from '@/store/hooks';
import { selectPreferences } from '@/store/main/selectors';
import { userActions } from '@/store/user/actions';

/** The prompt waits for the screen to slide in. */
const PROMPT_DELAY = 750;

/** Makes one biometric attempt soon after the screen opens. After a success `logging` stays on. */
export function useQuickLogin() {
  // Reading the store directly gives the preferences as they are when the timer fires, without a
  // redraw at each change of them.
  const store = useAppStore();
  const [logging, setLogging] = useState(false);
  const [error, setError] = useState<string>();

  const attempt = useEffectEvent(async () => {
    const { biometrical_login, bioType } = selectPreferences(store.getState());
    if (!biometrical_login) return;
    setLogging(true);
    const unlocked = await unlockLogin(bioType);
    // An unlock that yields nothing sets no error; the form just becomes usable again.
    if (!unlocked) return setLogging(false);
    try {
      await store.dispatch(userActions.logIn(unlocked.login, unlocked.password, true));
    } catch (failure) {
      setError(_('login.bio.login_failed', [unlocked.sensorName, getTranslatedOrNot(failure)]));
      setLogging(false);
    }
  });

  useEffect(() => {
    const timer = setTimeout(attempt, PROMPT_DELAY);
    // Leaving within 750 ms cancels the prompt; an attempt that has already begun runs on.
    return () => clearTimeout(timer);
  }, []);

  return { logging, error, clearError: () => setError(undefined) };
}
