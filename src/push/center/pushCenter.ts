/*
 * Takes in pushes from the chosen providers and carries out what follows from them. Each raw
 * notification is first prepared by the provider that recognises it; then it is logged, its link
 * is opened if the shopper tapped it, and its status is reported to the shop. A push opened a
 * moment ago is also kept for a short while, for code that starts over in between.
 */
import { noop, once } from 'es-toolkit';
import { config } from '@/config/config';
import { openDeepLinkFromPush } from '@/links/push/openDeepLinkFromPush';
import { NS } from '@/navigation/NavigationService';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { FirebasePush } from '@/push/firebase/FirebasePush';
import { firebase } from '@/push/firebase/firebaseService';
import { ExponeaPush } from '@/push/marketing/ExponeaPush';
import { OneSignalPush } from '@/push/onesignal/OneSignalPush';
import { appendToastLog } from '@/store/call/toastLogs';
import { notificationsActions } from '@/store/notifications/actions';
import { getStore } from '@/store/store';
import { quietly } from '@/utils/async/callbacks';
import { cloneObj } from '@/utils/data/clone';
import { asArray } from '@/utils/data/conversions';
import { setGlobalMe } from '@/utils/log/debug';
import { redact } from '@/utils/secrets/redact';
import { compositeOf } from './composite';
import { providerOf } from './raw';
import type { PreparedNotification, ProcessNotification } from './types';

const LAST_NOTIFICATION_MS = 1990;
const BREADCRUMB_REPEAT_MS = 5000;

/**
 * Keeps the order of the setting, ignores case and drops unknown ids: ['Firebase', 'other'] gives
 * only `FirebasePush`.
 */
export function chooseProviders(ids: unknown) {
  const known = [OneSignalPush, FirebasePush, ExponeaPush];
  const named = asArray(ids).flatMap((id) =>
    known.filter((provider) => provider.id === String(id).toLowerCase()),
  );
  // `firebase.onesignal` is filled in by the service's `init`, so the answer here depends on
  // whether that ran before the first use.
  return named.length > 0 ? named : [firebase.onesignal ? OneSignalPush : FirebasePush];
}

/** Chosen at first use; a later change of the setting counts from the next start. */
const provider = once(() => compositeOf(chooseProviders(config.app.push_notifications_providers)));

let last: { notification: PreparedNotification; timer: ReturnType<typeof setTimeout> } | null = null;

/** The push that was opened a moment ago, which a reload must not lose. */
const getLastNotification = () => last?.notification ?? null;

function keepAsLast(notification: PreparedNotification) {
  // Without this the timer of an older push would drop the newer one. With pushes opened at 0 and
  // 1500 ms, the second would be gone at 1990 instead of 3490.
  clearTimeout(last?.timer);
  const timer = setTimeout(() => {
    last = null;
  }, LAST_NOTIFICATION_MS);
  last = { notification, timer };
  setGlobalMe(getLastNotification, 'last_notification');
  setGlobalMe(notification, 'recently_saved_notification');
}

function leaveBreadcrumb(name: string, metadata: object) {
  try {
    crashReporter.leaveBreadcrumb(
      name,
      redact({
        ...metadata,
        currentTab: NS.getCurrentTab(),
        currentStack: NS.getCurrentStack(),
        tabs: NS.getTabs(),
      }),
    );
  } catch {
    // Reading the navigation state or reporting may throw; the provider's log takes the entry
    // then, and the push is still processed.
    provider().doLog(name, metadata);
  }
}

async function reportStatus(status: 'opened' | 'received', prepared: PreparedNotification) {
  const payload = { message_id: prepared.data._notification_message_id, aps: { alert: cloneObj(prepared) } };
  const response = await getStore().dispatch(notificationsActions.updateStatus(status, payload, noop));
  // No response at all counts as not saved.
  appendToastLog(response?.saved ? 'notificationStatus_saved' : 'notificationStatus_not_saved', {
    status,
    response,
    payload,
  });
}

const processNotification: ProcessNotification = (raw, { opened, from_foreground }) =>
  quietly(async () => {
    const prepared = await provider().prepareNotification(raw);
    appendToastLog('prepared_notification', {
      provider: providerOf(raw) ?? 'unknown',
      opened,
      from_foreground,
      prepared,
      raw,
    });
    // No provider recognised the notification. The log above has it all the same, so that such a
    // push can be traced.
    if (!prepared) return;

    const metadata = { prepared, opened, from_foreground };
    leaveBreadcrumb('processNotification', metadata);
    // Again once the link has opened, to show where it led.
    setTimeout(() => leaveBreadcrumb('REPEATED: processNotification', metadata), BREADCRUMB_REPEAT_MS);

    // Kept before the link opens, so it is there already if that leads to a reload. The copy
    // shields it from later changes to `prepared`.
    if (opened) keepAsLast(cloneObj(prepared));
    if (opened && !prepared.handledDeepLink) openDeepLinkFromPush(prepared);
    // Not awaited, so the caller need not wait for the shop's answer. It needs its own `quietly`,
    // because the outer one sees only failures that are awaited.
    void quietly(() => reportStatus(opened ? 'opened' : 'received', prepared));
  });

/** The one door for pushes, whichever service delivered them. */
export const pushCenter = {
  processNotification,
  getLastNotification,
  listeners: {
    listen: () => provider().listeners.listen(processNotification),
    remove: () => provider().listeners.remove(),
  },
  getInitialNotification: () => provider().getInitialNotification(),
  areNotificationsEnabled: () => provider().areNotificationsEnabled(),
  maybeReInit: () => provider().maybeReInit(),
};
