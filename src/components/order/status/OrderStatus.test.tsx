/*
 * Covers the path from raw statuses to the drawn timeline: the choice of title for a code, the
 * forms a date may take, the status block with its fixed open item, and the timeline that opens
 * and closes by taps.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { OrderStatus } from './OrderStatus';
import { OrderStatusTimeLine } from './OrderStatusTimeLine';
import { prepareDate, prepareTimeline } from './timelineEntries';

const date = '2025-03-07 09:05:00';
/**
 * Two entries have a date and the last has none, so the timeline keeps the first two.
 */
const statuses = [
  { key: 'Placed', date, desc: 'Thank you' },
  { key: 'Packed', date, desc: 'In a box\n\nWith a ribbon' },
  { key: 'Sent', date: null },
];

test.each([
  ['CREATED', true, 'Your order has been paid for'],
  ['created', false, 'New'],
  ['completing', true, 'Being prepared'],
  ['shipment', true, 'Shipped'],
  ['delivered', true, 'Delivered'],
])('the code %s (paid: %s) reads "%s"', (key, isPaid, title) => {
  // `CREATED` in capitals also shows that the case of a code does not matter.
  expect(prepareTimeline([{ key, date }], { isPaid })).toMatchObject([{ title }]);
});

test('a date may come in parts, and a missing one shows nothing', () => {
  expect(prepareDate(['2025-03-07', '09:05:00'], true)).toEqual(['07.03.2025', '09:05']);
  expect(prepareDate(date, false)).toEqual(['07.03.2025']);
  expect(prepareDate(null, true)).toEqual([]);
});

test('the status block opens the last status reached and leaves out those to come', () => {
  // Two dated entries make 1 the active index, so "Packed" is open, and its blank line is dropped
  // from the content.
  render(<OrderStatus order={{ id: 7, status_text: '' }} timeline={{ statuses }} />);
  for (const text of [/#7/, /^new/i, /In a box/, /With a ribbon/])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/Thank you|Sent/)).toBeNull();
  // The block is not clickable, so its titles must not be exposed as buttons.
  expect(screen.queryByRole('button')).toBeNull();
});

test('a tap opens one item in place of another, and closes the open one', async () => {
  // No active item is given, so index 0, "Placed", is open at first and the tap on "Packed" has to
  // close it.
  render(<OrderStatusTimeLine timeline={statuses} translated />);
  fireEvent.press(screen.getByRole('button', { name: /packed/i }));
  await screen.findByText(/In a box/);
  expect(screen.queryByText(/Thank you/)).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: /packed/i }));
  await screen.findByRole('button', { name: /packed/i, expanded: false });
  // The second tap leaves no item open, not even the first.
  expect(screen.queryByRole('button', { expanded: true })).toBeNull();
});
