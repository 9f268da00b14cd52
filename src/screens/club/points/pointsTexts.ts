/*
 * Turns the club's events and operations into the texts, colours and icons of the points tab.
 * describeEvent looks an event's type up in KINDS and falls back to what the server sent, while
 * pointsStatus words one expiring or locked operation by its state. Both write their dates through
 * momentText.
 */
import type { WireClubEvent, WireClubOperation } from '@/api/wire/club';
import { getPHPLikeFormattedDate } from '@/i18n/dateFormats';
import { _, translateDynamic } from '@/i18n/translate';
import { palette } from '@/styles/palette';

/**
 * A kind without a sign, such as donation_transferred, takes it from the event's own
 * points_calculation.
 */
type Kind = { sign?: '+' | '-'; text: string; icon: string; color: string };

const { red, inactive, dark, success } = palette;

/**
 * A Map finds only the keys listed here; a plain object would also answer to inherited names such
 * as 'constructor'.
 */
const KINDS = new Map(
  Object.entries<Kind>({
    points_spent_on_order: { sign: '-', text: 'used', icon: 'oc-discount', color: red },
    order_returned: { sign: '-', text: 'returned', icon: 'oc-return', color: inactive },
    refund_points: { sign: '+', text: 'refund_points', icon: 'oc-return', color: dark },
    expired_points: { sign: '-', text: 'expired', icon: 'oc-overdue', color: red },
    new_frozen_points: { sign: '+', text: 'new_frozen_points', icon: 'oc-order-frozen', color: inactive },
    order_canceled: { sign: '-', text: 'order_canceled', icon: 'oc-order-canceled', color: inactive },
    order_item_canceled: {
      sign: '-',
      text: 'order_item_canceled',
      icon: 'oc-order-canceled',
      color: inactive,
    },
    released_points: { sign: '+', text: 'released', icon: 'oc-order', color: success },
    donation_transferred: { text: 'donation_transferred', icon: 'oc-donation', color: inactive },
  }),
);

export const momentText = (date?: string) => (date ? getPHPLikeFormattedDate(date, 'Y-m-d H:i') : '');

/** What the row of an event shows. The server words and draws the kinds that the app does not know. */
export function describeEvent({
  eventType = '',
  orderId,
  walletOperation,
  info,
  foundationForEvent,
}: WireClubEvent) {
  const kind = KINDS.get(eventType);
  const key = `loyalty.points.operation.status.${kind?.text ?? eventType}`;
  const values = eventType === 'donation_transferred' ? [foundationForEvent?.name ?? ''] : undefined;
  // The server's name wins only for an unknown type; without one the key built from the type is
  // translated. trim drops the blank left at the end when a donation names no foundation.
  const name = (!kind && info?.name) || translateDynamic(key, values).trim();
  const points = walletOperation?.rewardPoints;
  // A missing orderId leaves no trailing dash in the title. 50 points with the sign '-' read
  // '-50', while 0, '0' or missing points give no text.
  return {
    title: [name, orderId].filter(Boolean).join(' - '),
    note:
      eventType === 'new_frozen_points'
        ? _('loyalty.points.operation.status.new_blocked_to', [momentText(walletOperation?.releaseDate)])
        : undefined,
    points: Number(points) ? `${kind?.sign ?? info?.points_calculation ?? ''}${points}` : '',
    color: kind?.color ?? inactive,
    icon: kind?.icon,
  };
}

/** The line about points that will expire or are still locked. */
export function pointsStatus({ rewardPoints = 0, state = '', endDays }: WireClubOperation, date?: string) {
  const days = Number(endDays) || 0;
  // Both translations below receive the values in this order: points, date, days.
  const values = [rewardPoints, momentText(date), days];
  // Two names of a state lead to the same text. A state outside both lists, a missing one
  // included, gets the plain line at the end.
  if (['released', 'released_points'].includes(state))
    return _('loyalty.points.balance.status.new_expire', values);
  if (['frozen', 'new_frozen_points'].includes(state))
    return _('loyalty.points.balance.status.new_blocked_to', values);
  return `${rewardPoints} (${momentText(date)}, ${_('dates.days')} ${days})`;
}
