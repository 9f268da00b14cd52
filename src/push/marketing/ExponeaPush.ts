/*
 * Adapts pushes of the marketing SDK to the push center. Listening hooks the SDK's opened and
 * received handlers to the center's process callback, and each push that passes through also
 * offers its recipient for device registration. Pushes are handed over wrapped with this
 * provider's id, by which prepareNotification later knows its own and flattens them into one
 * common shape.
 */
import { noop } from 'es-toolkit';
import { marketing } from '@/platform/marketing/marketing';
import { customKeys, providerOf } from '@/push/center/raw';
import { registerDevice } from '@/push/center/registerDevice';
import { tracePush } from '@/push/center/traces';
import type { ProcessNotification, PushProvider, RawNotification } from '@/push/center/types';
import { appendToastLog } from '@/store/call/toastLogs';
import { recordOf, textOf } from '@/utils/data/conversions';
import type { AnyRecord } from '@/utils/data/typeTests';
import { setGlobalMe } from '@/utils/log/debug';

const ID = 'exponea';

/**
 * Survives from push to push for the life of the module, so a recipient already registered costs
 * no second call.
 */
let lastRecipient: string | undefined;

const doLog = (...values: unknown[]) => tracePush({ exponeaLogArgs: values });

const recipientOf = (push: AnyRecord) =>
  textOf(recordOf(push.additionalData).recipient) || textOf(push.recipient);

async function registerRecipient(recipient?: string) {
  // The recipient is remembered only after registerDevice answers with something truthy, so a
  // refused one is tried again with the next push.
  if (recipient && recipient !== lastRecipient && (await registerDevice(recipient, true)))
    lastRecipient = recipient;
}

async function listen(process: ProcessNotification) {
  const handOver = (opened: boolean) => (push: AnyRecord) => {
    void registerRecipient(recipientOf(push));
    void process({ __provider: ID, notification: push, action: push.action }, { opened, from: 'background' });
    if (opened) doLog('opened', push.action);
  };
  // None of these three SDK calls is awaited, and doLog doubles as the rejection handler, so a
  // failure of one is traced and holds up neither the others nor the caller.
  marketing.isConfigured().then((isConfigured) => doLog('isConfigured', isConfigured), doLog);
  marketing
    .requestPushAuthorization()
    .then((isAccepted) => doLog(isAccepted ? 'accepted' : 'rejected'), doLog);
  marketing.setPushHandlers({ onOpened: handOver(true), onReceived: handOver(false) }).catch(doLog);
}

const firstNonEmptyText = (...candidates: unknown[]) =>
  candidates.map((value) => textOf(value)?.trim()).find(Boolean);

/** Campaigns put the same things under different names, in the push or in its extra data. */
async function prepareNotification(given: RawNotification) {
  if (providerOf(given) !== ID) return undefined;
  // Without a notification field the remaining top-level fields are taken as the push itself, and
  // the raw candidates below then merely repeat it.
  const { notification, action: _action, ...raw } = given;
  const push = notification ? recordOf(notification) : raw;
  appendToastLog('exponea_prepare_notification_raw', { provider: ID, raw: given, payload: push });

  // Later spreads win: a url in push.data replaces one in raw.additionalData, and raw.data beats
  // them all.
  const extra = {
    ...customKeys(push.additionalData),
    ...customKeys(raw.additionalData),
    ...customKeys(push.data),
    ...customKeys(raw.data),
  };
  // Blank text counts as missing: a title of one space with the subject ' Sale ' gives 'Sale'.
  const title = firstNonEmptyText(push.title, push.subject, extra.subject, raw.title, raw.subject) ?? '';
  const body =
    firstNonEmptyText(push.body, push.message, extra.body, extra.message, raw.body, raw.message) ?? '';
  const deep_link = firstNonEmptyText(
    push.url,
    push.deep_link,
    extra.url,
    extra.deep_link,
    extra.link,
    extra.deeplink,
    raw.url,
    raw.deep_link,
  );
  // In additional_data the custom keys come last, so a custom body replaces the computed one
  // there, but not in the body field itself.
  return {
    title,
    subtitle: firstNonEmptyText(push.subtitle, extra.subtitle, raw.subtitle) ?? '',
    body,
    message: body,
    image: firstNonEmptyText(
      push.image,
      push.imageUrl,
      extra.image,
      extra.imageUrl,
      extra.image_url,
      raw.image,
      raw.imageUrl,
    ),
    buttons: [push.actionButtons, raw.actionButtons].find(Array.isArray) ?? [],
    data: deep_link ? { deep_link } : {},
    additional_data: { ...(title && { title }), ...(body && { message: body, body }), ...extra },
    handledDeepLink: true,
  };
}

export const ExponeaPush: PushProvider = {
  id: ID,
  listeners: { listen, remove: noop },
  prepareNotification,
  getInitialNotification: async () => null,
  areNotificationsEnabled: async () => false,
  maybeReInit: async () => setGlobalMe(ExponeaPush.listeners, 'expon_listeners'),
  doLog,
};
