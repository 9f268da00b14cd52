/*
 * Makes configuration, translation and logging tools reachable from a developer console. One call
 * fills the debug registry with named entries and copies helpers onto the global object. In a
 * debug build it also adds the API switches and the log overlay's entry point.
 */
import { noop } from 'es-toolkit';
import { app_config } from '@/config/config';
import { external_config } from '@/config/overlay';
import * as configuredLanguages from '@/i18n/configuredLanguages';
import { translationExport } from '@/i18n/export/translationExport';
import { Localization } from '@/i18n/Localization';
import * as language from '@/i18n/language';
import * as translate from '@/i18n/translate';
import * as updates from '@/i18n/updates';
import * as idleTimers from '@/runtime/idleTimers';
import { _alert, notImplemented } from '@/runtime/toast';
import { cloneObj, cloneProps, cloneWithout, fullClone } from '@/utils/data/clone';
import { uniqueArrayFilter } from '@/utils/data/lists';
import { isset } from '@/utils/data/typeTests';
import { DEBUG, debugRegistry, setGlobalMe } from '@/utils/log/debug';
import { Logger } from '@/utils/log/logger';
import { REDACTED } from '@/utils/secrets/redact';
import { strToTime } from '@/utils/time/durations';
import { setApiDev, setApiProd } from './apiSwitches';
import { DL } from './callCounter';
import { logbox } from './consoleHooks';
import { findInObject } from './findInObject';
import { debugSnapshots } from './snapshots';

/**
 * The spreads come before the replacements, so these win, and app_config itself stays unchanged. A
 * secret added to app or api must be listed here too.
 */
export const appConfigWithoutKeys = () => ({
  ...app_config,
  app: { ...app_config.app, code_push_keys: REDACTED, lock_screen_props: REDACTED },
  api: { ...app_config.api, key: REDACTED, auth: REDACTED, static_prod_token: REDACTED },
});

/**
 * Runs as the getter of the global cc, so typing the name alone is enough, and the console prints
 * the returned true.
 */
function resetLogCallers() {
  Logger.resetCallers();
  Logger.clog.important('Logger callers was reset and console cleared!');
  return true;
}

/** Puts the runtime's services in the debug registry, and its tools within reach of an attached console. */
export function exposeDevTools() {
  setGlobalMe(appConfigWithoutKeys, 'app_config', false);
  // Only a copy is frozen, so the live object stays as it was.
  setGlobalMe(() => Object.freeze({ ...external_config }), 'external_config', false);
  setGlobalMe(_alert, '_alert');
  setGlobalMe(Localization, 'i18n');
  setGlobalMe({ ...translate, ...language, ...configuredLanguages, ...updates, translationExport }, 'trans');

  Object.assign(globalThis, idleTimers, {
    debugRegistry,
    debugSnapshots,
    setGlobalMe,
    Logger,
    DL,
    findInObject,
    notImplemented,
    isset,
    uniqueArrayFilter,
    strToTime,
    cloneObj,
    fullClone,
    cloneWithout,
    cloneProps,
  });
  // The property is not configurable, so defining it again with a different getter would throw.
  if (!('cc' in globalThis)) Object.defineProperty(globalThis, 'cc', { get: resetLogCallers });
  // Reading log gives a function that does nothing, and assigning to it is ignored. The getter is
  // new on each run, so a second run needs configurable to replace it.
  Object.defineProperty(globalThis, 'log', { get: () => noop, set: noop, configurable: true });

  if (DEBUG) {
    Object.assign(globalThis, { setApiDev, setApiProd });
    Object.assign(console, { logbox });
  }
}
