/*
 * Answers the app's requests for settings and text tables from one state object per device, and
 * lets scenarios change that object. A scenario merges its changes into the stored object in
 * place, and the routes read it afresh on each call, so a change shows in the next answer.
 */
import { defineArea } from '@sandbox/core/area';
import { type Device, deviceState } from '@sandbox/core/device';
import { giftCardTermsTexts } from '@sandbox/data/giftCardTerms';
import { merge, toMerged } from 'es-toolkit';
import type { WireAppConfig, WireMainConfig } from '@/api/wire/session';

type Tables = Record<string, Record<string, unknown>>;

const served = deviceState((): { main: WireMainConfig; app: WireAppConfig; translations: Tables } => ({
  main: {
    app: {
      psr: { enabled: true, required_fields: ['name', 'category', 'designer', 'images', 'price'] },
      wku: { enabled: true },
      private_shopping: { enabled: true },
    },
    CONSTANTS: {
      COUNTRIES_WITH: { PSR: ['PL'], WKU: ['PL'], DUTIES: ['US'] },
      COUNTRIES_WITH_FV: ['PL'],
      COUNTRIES_WITH_GIFT: ['PL'],
      DELIVERY_METHOD_INPOST: 11,
    },
  },
  app: { isOstrelClubEnabled: true, showOrderDetailsButton: true },
  translations: {},
}));

export const configuration = defineArea({
  routes: {
    'appMainConfig:get': ({ device }) => served(device).main,

    'appConfig:get': ({ device }) => served(device).app,

    // The app's own texts are current, so a table holds little but what a scenario has changed.
    'translation:get': ({ device, input, origin }) => {
      // Builds a new object, so the gift card terms are not written into the device's state. The
      // device's tables come second and win where both hold the same key.
      const tables: Tables = toMerged(giftCardTermsTexts(origin), served(device).translations);
      // English is always included, and asking for it again adds no second entry. A language
      // without a table gets an empty object.
      const langs = ['en', ...input.texts('langs')];
      return { translations: Object.fromEntries(langs.map((lang) => [lang, tables[lang] ?? {}])) };
    },
  },

  scenarios: {
    mainConfig(device: Device, changes: WireMainConfig) {
      // Arrays merge by index: ['DE'] replaces ['PL'], but an empty array leaves it as it was.
      merge(served(device).main, changes);
    },
    appConfig(device: Device, changes: WireAppConfig) {
      merge(served(device).app, changes);
    },
    translations(device: Device, tables: Tables) {
      merge(served(device).translations, tables);
    },
  },
});
