/*
 * Turns the data of a notification into navigation and, where it names one, an action.
 * `openDeepLinkFromPush` checks the data and queues `openNow`, which takes the old route if there
 * is a `payload` and the new one otherwise. The old route translates the payload into a link type
 * and fields, builds a deep link and opens that.
 */
import { getFullUrl } from '@/config/fullUrl';
import { noteArrival, noteOpened } from '@/links/arrival';
import { constructDeepLink } from '@/links/grammar/write';
import { openDeepLink } from '@/links/open/openDeepLink';
import { NS } from '@/navigation/NavigationService';
import { autoUnset, booleansToInteger, textOf } from '@/utils/data/conversions';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import { doActionFromPush } from './actions';
import { type Payload, prepareValue, readFields, readPayload } from './oldGrammar';

/** A push, an inbox row, a banner or an in-app message: `data` says where it leads. */
export type LinkCarrier = { data?: unknown; message?: unknown };

const CUSTOM_URL_FIELDS = new Map([
  ['filters', 'custom_url_filter'],
  ['multi', 'adidas_soldout'],
  ['mobile', 'main_site_banner'],
  ['custom', 'custom_url'],
]);

export function openDeepLinkFromPushNew(
  { deep_link, action, push_test }: AnyRecord,
  { message }: LinkCarrier,
) {
  // `deep_link` wins over `push_test`. An action alone passes without a warning, because `openNow`
  // starts it afterwards.
  if (deep_link) openDeepLink(String(deep_link), textOf(action));
  else if (push_test) NS.navigateWhenReady('push_test', { text: textOf(message) });
  else if (!action) Logger.warn('Not implemented');
}

/**
 * "product_id:1000001:200002" gives ['product', { id: 1000001, towar_id: 200002 }]. For a
 * designer, `flat` merges the later pieces, so [[3, 5], 7] becomes [3, 5, 7].
 */
function linkOf({ type, value, values }: Payload): [type: string, fields: AnyRecord] | undefined {
  switch (type) {
    case 'category_id':
      return ['products', { categories: value }];
    case 'designer_id':
      return ['products', { designers: value, categories: values?.flat() }];
    case 'sale':
    case 'new':
      return ['products', { [`is_${type}`]: true, categories: value }];
    case 'product_id':
      return ['product', { id: value, towar_id: values?.[0] }];
    default:
      return undefined;
  }
}

export function openDeepLinkFromPushOld({ payload, ...data }: AnyRecord, notification: LinkCarrier) {
  // Without a match the empty list leaves `kind` undefined, and the payload goes to `linkOf`
  // instead.
  const [, kind, text = ''] = /^custom_url:@(\w+)=(.*)$/.exec(String(payload)) ?? [];
  if (kind === 'raw_url') return openDeepLinkFromPushNew({ deep_link: getFullUrl(text) }, notification);

  const [type, added] = kind
    ? ([
        'products',
        { [CUSTOM_URL_FIELDS.get(kind) ?? `_not_found_type__${kind}`]: prepareValue(text) },
      ] as const)
    : (linkOf(readPayload(String(payload))) ?? []);
  if (!type) return void Logger.warn('Not implemented', payload);
  // `added` is spread last, so what the payload says replaces a data field of the same name.
  openDeepLink(constructDeepLink(type, autoUnset(booleansToInteger({ ...readFields(data), ...added }))));
}

function openNow(notification: LinkCarrier, data: AnyRecord) {
  // The callback starts from the whole notification, so a repeat goes through the data check and
  // the wait again.
  noteOpened(() => openDeepLinkFromPush(notification));
  if (data.payload) openDeepLinkFromPushOld(data, notification);
  else openDeepLinkFromPushNew(data, notification);

  const { action } = data;
  // List items reach the action as they are, while a text is decoded and split at its colons
  // first. With no sender named, both run as 'shop'.
  if (Array.isArray(action)) doActionFromPush(action.map(String));
  else if (action) doActionFromPush(String(action));
}

/** Opens the link and starts the action, without waiting for either. Both wait for the tabs. */
export function openDeepLinkFromPush(notification: LinkCarrier) {
  const { data } = notification;
  if (!isRecord(data)) return void Logger.warn('Empty data');
  // Noted at once, whereas `openNow` may have to wait.
  noteArrival();
  NS.executeWhenReady(openNow, notification, data);
}
