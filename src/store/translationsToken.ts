import { createSignal } from '@/utils/async/emitter';
import type { RootState } from './rootReducer';

type Update = { translations_token: string };

const updates = createSignal<[Update]>();
let currentToken = '';

/** Tells when the translation tables have changed. */
export const subscriber = {
  add: (listener: (update: Update) => void) => ({ remove: updates.subscribe((update) => listener(update)) }),
};

export const getTranslationsToken = () => currentToken;

export function onTranslationsUpdate(token: string) {
  currentToken = token;
  updates.emit({ translations_token: token });
}

/** A key that changes with the language, the currency, the login and the translations. */
export function mapAppStateToProps({ app, main: { preferences }, user }: RootState) {
  const parts = [
    app.lang,
    preferences.lang,
    preferences.currency_id,
    user.authenticated ? 1 : 0,
    currentToken,
  ];
  return { appStateKey: parts.join('-') };
}
