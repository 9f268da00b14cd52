/*
 * Builds the plain actions that change the remembered preferences; they make no request, and the
 * main reducer applies them.
 */
import { action } from '@/store/action';
import { ORDER, PREFERENCES } from '@/store/actionTypes';
import type { OrderPreferences, Preferences } from './state';

export const preferencesActions = {
  setDefaultCategory: (id: number) => action(PREFERENCES.DEFAULT_CATEGORY, { id }),
  setLang: (lang: string) => action(PREFERENCES.APP_LANG, { lang }),
  // Null and an empty text both become undefined here, which the reducer stores as null.
  setBioType: (kind?: string | null) => action(PREFERENCES.BIOTYPE, { bioType: kind || undefined }),
  useBiometricalLogin: (enabled = true) => action(PREFERENCES.BIOMETRICAL_LOGIN, enabled),
  setLayout: (layout?: Preferences['lay']) => action(PREFERENCES.SET_LAY, layout),
  // `Key` ties the value to its field. Saving `fv_data` also extends the reducer's invoice list.
  saveOrderPreference: <Key extends keyof OrderPreferences>(key: Key, val: OrderPreferences[Key]) =>
    action(ORDER.SAVE_PREFERENCES, { key, val }),
};
