import { cloneDeep } from 'es-toolkit';
import { apiSettings } from './apiSettings';
import { app } from './app';
import { getConfig } from './overlay';
import { settings } from './settings';

const PATTERN_LOCK_SIZE = 4;

/** Part of `config.app`, but out of the server's reach. */
const FIXED_APP_SETTINGS = {
  force_translate: true,
  theme: 'darkNgreen',
  login_screen_props: { new: false, notDev: true, icons: true },
};

/** The project's own layer of the configuration. */
export const app_config = {
  app: getConfig('app', { ...app, lock_screen_props: { h: PATTERN_LOCK_SIZE, ...app.lock_screen_props } }),
  api: apiSettings,
  store: {
    version: 44,
    whitelist: [
      'cart',
      'favs',
      'user',
      'user_data',
      'main',
      'ean',
      'info',
      'order',
      'search',
      'notifications',
      'psr',
      'wku',
    ],
  },
  dev: {
    ignored_logs: [] as string[],
    dev_UUID: 'NOT-IN-USE---USE-dev_UUIDs-ARRAY-INSTEAD',
    /** The devices that get developer mode. */
    dev_UUIDs: settings.developerDeviceIds,
    dev_initial_screen: 'cart',
  },
  render_log: {
    include: [/.*/],
    exclude: [/^(RCT|Animated|Touchable|View|Text|Image|Connect|Provider)/, /.*/],
  },
};

function withFixedKeys<View extends object, Fixed extends object>(view: View, fixed: Fixed) {
  const layered = {};
  for (const [key, value] of Object.entries(fixed)) {
    Object.defineProperty(layered, key, { enumerable: true, get: () => cloneDeep(value) });
  }
  return Object.defineProperties(layered, Object.getOwnPropertyDescriptors(view)) as Readonly<Fixed> & View;
}

/** `app` is live: read its keys at the moment of use, so that the server's changes take effect. */
export const config = {
  app: withFixedKeys(app_config.app, FIXED_APP_SETTINGS),
  api: app_config.api,
  store: app_config.store,
  dev: app_config.dev,
} as const;
