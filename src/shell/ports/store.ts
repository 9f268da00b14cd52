/*
 * Lets the store act on tabs, roots, the checklist and app updates through ports, without
 * importing them itself.
 */
import { loadCodePushConfigs, syncPackage } from '@/links/updates/codePushHelper';
import { initChecklist } from '@/navigation/initChecklist';
import { isHomeRootSet, reloadAllTabs, setBadge, setTabbarUserIcon } from '@/navigation/service/tabs';
import { resetRoot } from '@/shell/roots';
import { storeChecklist, storeNavigation, storeUpdates } from '@/store/ports';

export function provideStorePorts() {
  storeNavigation.provide({
    setBadge,
    setTabbarUserIcon,
    resetRoot,
    isHomeRootSet,
    // A null language is turned into undefined before it reaches the tabs.
    reloadAllTabs: ({ lang, sex_id }) => reloadAllTabs({ lang: lang ?? undefined, sex_id }),
  });
  storeChecklist.provide({
    // Any truthy status counts as marked.
    isMarked: (item) => Boolean(initChecklist.getChecklist()[item]),
    mark: initChecklist.mark,
  });
  storeUpdates.provide({
    // Of the user, only the email address and first name are passed on.
    loadCodePushConfigs: (user) => loadCodePushConfigs(user.email_address, user.first_name),
    syncPackage,
  });
}
