import { uniqBy } from 'es-toolkit';
import type { NotificationRecord } from '@/api/records/account';
import { OSTREL_ORIGINS } from '@/config/origins';
import { settings } from '@/config/settings';
import { type Id, includesId, sameId } from '@/utils/data/ids';
import { isEmpty, isRecord } from '@/utils/data/typeTests';
import { isAllowedOrigin, originOf } from '@/utils/web/origin';

/** `prev_id` is the row that stood above it, or 0 for the first. It is gone once its row has animated away. */
export type RemovedMessage = NotificationRecord & { removed: true; prev_id: Id; isGone?: boolean };
export type ListedMessage = NotificationRecord & Partial<Pick<RemovedMessage, 'removed' | 'isGone'>>;

const ORDER_LINK = 'ostrel://open/order/';
const THUMB_FOLDER = 'product_thumb';

/** The store's list with the removed rows still in their places, so that they can animate away. */
export function withRemoved(stored: NotificationRecord[], removed: RemovedMessage[]): ListedMessage[] {
  const list: ListedMessage[] = [...stored];
  const waiting = [...removed].reverse();
  const placeOf = ({ prev_id }: RemovedMessage) => list.findIndex(({ id }) => sameId(id, prev_id));
  while (waiting.length > 0) {
    const placeable = waiting.findIndex((message) => message.prev_id === 0 || placeOf(message) >= 0);
    // One whose neighbour is gone for good goes to the top.
    for (const message of waiting.splice(Math.max(placeable, 0), 1))
      list.splice(placeOf(message) + 1, 0, message);
  }
  return uniqBy(list, ({ id }) => String(id));
}

function tryDecode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

/** Texts arrive URI-encoded, or plain with a stray "%", and with "????" for an emoji that the server lost. */
export function decodeText(stored: string | null = '') {
  const text = (stored ?? '').replaceAll('????', '');
  return tryDecode(text) ?? tryDecode(text.replace(/%(?![\da-f]{2})/gi, '%25')) ?? text;
}

function isShopPicture(url: string) {
  const host = originOf(url)?.split('//')[1] ?? '';
  return `.${host}`.endsWith(`.${settings.shopDomain}`) || isAllowedOrigin(url, OSTREL_ORIGINS);
}

/** The texts travel in the link's query, where nothing in them can end a segment or begin another. */
function productSearchLink({ image, title, message }: NotificationRecord) {
  if (!image || !isShopPicture(image) || !image.includes(THUMB_FOLDER)) return undefined;
  const parts = image.split('/');
  const q = decodeText(parts[parts.indexOf(THUMB_FOLDER) + 1]);
  const heading = [title, message].filter(Boolean).map(decodeText).join(' - ');
  return `ostrel://open/products?q=${encodeURIComponent(q)}${heading && `&title=${encodeURIComponent(heading)}`}`;
}

/** An automatic message has no action of its own; its text or picture may still tell what it is about. */
export function prepareAction(message: NotificationRecord): { action?: unknown; isAutoOrder?: boolean } {
  if (message.action && !isEmpty(message.action)) return { action: message.action };
  if (!message.allStatuses?.includes('new')) return {};
  const orderId = /\d{6,}/.exec(message.message ?? '')?.[0];
  if (orderId) return { action: { deep_link: ORDER_LINK + orderId }, isAutoOrder: true };
  const deep_link = productSearchLink(message);
  return deep_link ? { action: { deep_link } } : {};
}

export function linkedOrderId(action: unknown) {
  const link = isRecord(action) ? String(action.deep_link) : '';
  return link.startsWith(ORDER_LINK) ? /^\d+/.exec(link.slice(ORDER_LINK.length))?.[0] : undefined;
}

export function isShown(message: ListedMessage, orderIds: Id[]) {
  if (message.isGone || !(message.title || message.message)) return false;
  const orderId = linkedOrderId(prepareAction(message).action);
  // The inbox belongs to the device, which another customer may have used.
  return !orderId || includesId(orderIds, orderId);
}
