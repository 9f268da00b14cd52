/*
 * Builds the history of a member's points and the lists of locked and expiring ones.
 * `pointsEvents` puts the account's paid orders before the fixed `PAST` of the sample member, and
 * `lockedPoints` picks the frozen events out of that result, so both show the same ids and dates.
 * `expiringPoints` works from a balance alone. Dates are counted from today on each call, so the
 * history does not age.
 */
import { FOUNDATIONS } from '@sandbox/checkout/clubPoints';
import { requireLogin } from '@sandbox/core/accounts';
import { type Call, text } from '@sandbox/core/call';
import { placedOrders } from '@sandbox/orders/store';
import dayjs from 'dayjs';
import type { WireClubEvent, WireClubOperation } from '@/api/wire/club';

const LOCKED_DAYS = 30;

/**
 * Negative days lie in the past. The fixed time of day keeps the distance between two such dates
 * at whole days.
 */
const inDays = (days: number) => dayjs().add(days, 'day').hour(14).minute(20).format('YYYY-MM-DD HH:mm:00');

const STAR = `data:image/svg+xml;base64,${btoa(
  '<svg viewBox="0 0 24 24"><path fill="none" stroke="#111" stroke-linejoin="round" d="M12 3l2.6 6.2 6.7.6-5.1 4.4 1.5 6.5L12 17.3l-5.7 3.4 1.5-6.5L2.7 9.8l6.7-.6z"/></svg>',
)}`;

/** The sample member's events, newest first. They add up to her balance. */
const PAST: [daysAgo: number, type: string, points: number, orderId?: number][] = [
  [1, 'new_frozen_points', 612, 48_213],
  [9, 'new_frozen_points', 1094, 47_950],
  [9, 'points_spent_on_order', 480, 47_950],
  [21, 'birthday_gift', 100],
  [48, 'released_points', 830, 44_871],
  [74, 'refund_points', 200, 45_102],
  [74, 'order_canceled', 180, 45_102],
  [75, 'points_spent_on_order', 200, 45_102],
  [120, 'donation_transferred', 260, 42_336],
  [163, 'order_item_canceled', 95, 40_918],
  [190, 'order_returned', 140, 39_774],
  [240, 'expired_points', 60, 28_405],
  [301, 'points_spent_on_order', 500, 35_160],
  [605, 'released_points', 560, 28_405],
];

function details({ t }: Call, type: string): Partial<WireClubEvent> {
  if (type === 'birthday_gift')
    return {
      info: {
        points_calculation: '+',
        name: t(text('Birthday gift', 'Prezent urodzinowy')),
        iconBase64: STAR,
      },
    };
  // The history does not record which foundation got the donation, so the first one stands for it.
  const [foundation] = FOUNDATIONS;
  return type === 'donation_transferred' && foundation
    ? { foundationForEvent: { name: t(foundation.name) } }
    : {};
}

/** The orders paid on this device come first, each with the points that it earned. */
export function pointsEvents(call: Call): WireClubEvent[] {
  const account = requireLogin(call);
  const recent = placedOrders(call.device)
    .filter(({ accountId, payment, points }) => accountId === account.id && payment === 'paid' && points)
    .map(({ id, points = 0 }): (typeof PAST)[number] => [0, 'new_frozen_points', points, id]);
  // `recent` is a new array, so reversing it leaves the stored orders as they were.
  const rows = [...recent.reverse(), ...(account.sample === 'member' ? PAST : [])];
  // Ids count down to 1 for the oldest row, so a new order does not renumber the others: the 14
  // rows of `PAST` keep 14 to 1, and the first paid order gets 15. Points from 9 days ago have a
  // release date 21 days ahead.
  return rows.map(([daysAgo, eventType, rewardPoints, orderId], place) => ({
    id: rows.length - place,
    eventType,
    orderId,
    createdAt: inDays(-daysAgo),
    walletOperation: { rewardPoints, releaseDate: inDays(LOCKED_DAYS - daysAgo) },
    ...details(call, eventType),
  }));
}

export const lockedPoints = (call: Call) =>
  pointsEvents(call)
    .filter(({ eventType }) => eventType === 'new_frozen_points')
    .map(({ id, walletOperation }): WireClubOperation => {
      const releaseDate = walletOperation?.releaseDate ?? undefined;
      // Measured from today's 14:20 rather than from the present moment, which would lose a day
      // after that time. Points earned today give 30.
      const endDays = dayjs(releaseDate).diff(inDays(0), 'day');
      return { id, state: 'frozen', rewardPoints: walletOperation?.rewardPoints ?? 0, releaseDate, endDays };
    });

/** The oldest points are spent first, so the last hundred of a balance are the ones that last longest. */
export function expiringPoints(balance: number) {
  // A balance of 450 splits into 100 that last 344 days and 350 that last 317. A balance of 60
  // leaves the second part at 0, and the filter drops it.
  const newest = Math.min(balance, 100);
  return [
    { id: 1, rewardPoints: newest, endDays: 344 },
    { id: 2, rewardPoints: balance - newest, endDays: 317 },
  ]
    .filter(({ rewardPoints }) => rewardPoints > 0)
    .map((part): WireClubOperation => ({ ...part, state: 'released', expirationDate: inDays(part.endDays) }));
}
