/*
 * Joins low-level code to the toast, the checklist, the current route and the API client. Most
 * entries are small closures, so they look up their target when called.
 */
import { apiInstance } from '@/api/client/apiInstance';
import { config } from '@/config/config';
import { i18nListener } from '@/i18n/ports';
import { initChecklist } from '@/navigation/initChecklist';
import { NS } from '@/navigation/NavigationService';
import { apiControl, configCheckerHost, navigationParamsSource } from '@/runtime/ports';
import { toast } from '@/runtime/toast';
import { onTranslationsUpdate } from '@/store/translationsToken';
import { FSLoading } from '@/ui/loading/FSLoading';
import { toastPort } from '@/utils/ports/toastPort';

/** The ports of utils, i18n and runtime. */
export function provideRuntimePorts() {
  toastPort.provide(toast);
  i18nListener.provide({ markReady: (status) => initChecklist.mark('i18n', status), onTranslationsUpdate });
  // A route without parameters yields an empty object, so callers need no null check.
  navigationParamsSource.provide({ getParams: () => NS.getParams() ?? {} });
  apiControl.provide({
    setOnline: (isOnline) => apiInstance._handleConnectionChanged(isOnline),
    // Writes to the shared config object, so later reads of config.api.url see the new address.
    setBaseUrl(url) {
      config.api.url = url;
    },
  });
  configCheckerHost.provide({
    // Changes to other checklist items are filtered out. The result of addListener is handed back
    // to the caller.
    onConfigMarked: (listener) =>
      initChecklist.addListener('change', (item) => item === 'config' && listener()),
    Loading: FSLoading,
  });
}
