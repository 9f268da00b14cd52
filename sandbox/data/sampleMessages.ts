/*
 * Composes the inbox in the language of the call, with dates counted back from the moment of the
 * call. The offer goes to all accounts, while the news goes to the member and takes its order from
 * the sample history, so its title and link name an existing order.
 */
import { type Call, text } from '@sandbox/core/call';
import { memberOrders } from '@sandbox/orders/memberOrders';
import dayjs from 'dayjs';
import type { WireNotification } from '@/api/wire/account';
import type { SampleAccount } from './sampleAccounts';

const hoursAgo = (hours: number) => dayjs().subtract(hours, 'hour').toISOString();

/** The inbox with which an account starts. */
export function sampleMessages({ t }: Call, sample?: SampleAccount): WireNotification[] {
  const offer = {
    id: 2,
    title: t(text('A gift for the new season', 'Prezent na nowy sezon')),
    content: t(
      text('Take 20% off full-price pieces with OSTREL20.', 'Z kodem OSTREL20 nowa kolekcja taniej o 20%.'),
    ),
    date: hoursAgo(30),
    photo_fn: '/media/editorial/coats.svg?w=400&h=400',
    action2: [{ id: 'copy:OSTREL20:auto', text: t(text('Copy the code', 'Skopiuj kod')) }],
    wasRead: sample === 'member',
  };
  // This is `false` for other accounts. For the member it finds 48190, the one shipped order.
  const order = sample === 'member' && memberOrders().find(({ stage }) => stage === 'shipped');
  if (!order) return [offer];

  const news = {
    id: 1,
    title: t(text(`News of order ${order.id}`, `Nowy status zamówienia ${order.id}`)),
    content: t(text('See where your parcel is now.', 'Sprawdź, gdzie jest Twoja paczka.')),
    date: hoursAgo(3),
    action1: { deep_link: `ostrel://open/order/${order.id}` },
  };
  // Newest first: 3 hours old, then 30.
  return [news, offer];
}
