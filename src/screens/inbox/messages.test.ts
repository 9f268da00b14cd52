/*
 * Checks the pure rules for inbox messages: where removed rows stand in the list, how stored texts
 * are decoded, and which link a message without an action gets.
 */
import type { NotificationRecord } from '@/api/records/account';
import { prepareParamsFromDeepLink } from '@/links/grammar/read';
import { decodeText, prepareAction, type RemovedMessage, withRemoved } from './messages';

const message = (id: number, fields?: Partial<NotificationRecord>): NotificationRecord => ({
  id,
  date: '',
  ...fields,
});
/**
 * A prev_id of 0 marks a row that stood first.
 */
const removed = (id: number, prev_id: number): RemovedMessage => ({ ...message(id), removed: true, prev_id });

// In the second case row 3 has to wait: its neighbour 2 is not in [1, 4]. Row 2 goes in after 1,
// then 3 after 2, which gives [1, 2, 3, 4]. In the last case nothing matches 9, so row 3 goes to
// the top.
test.each([
  ['the first row', [2, 3], [removed(1, 0)], [1, 2, 3]],
  ['a row under another removed one', [1, 4], [removed(2, 1), removed(3, 2)], [1, 2, 3, 4]],
  ['a row that the store still holds', [1, 2], [removed(2, 1)], [1, 2]],
  ['a row whose neighbour is gone', [1], [removed(3, 9)], [3, 1]],
])('%s keeps a place while it leaves', (_name, stored, gone, order) => {
  const list = withRemoved(
    stored.map((id) => message(id)),
    gone,
  );
  expect(list.map(({ id }) => id)).toEqual(order);
  // The ids alone would not show which copy of a duplicate was kept. When the store still holds
  // row 2, the removed copy must win, or it would not animate.
  expect(list.filter((row) => row.removed)).toHaveLength(gone.length);
});

// The last text fails to decode even after stray percent signs are escaped, because %E2 is an
// incomplete UTF-8 sequence, so it is shown as it came.
test.each([
  ['Nowo%C5%9Bci ????', 'Nowości '],
  ['20% off %E2%80%93 today', '20% off – today'],
  ['%E2 broken', '%E2 broken'],
])('%s reads as %s', (stored, shown) => {
  expect(decodeText(stored)).toBe(shown);
});

// The title holds a slash, a colon and a question mark on purpose: all of them must come back as
// plain text in the title parameter.
test('a product picture becomes a search that its texts cannot redirect, and only on the shop’s host', () => {
  const fields = {
    allStatuses: ['new'],
    title: 'Back/is_sale:1?x=1',
    image: 'https://img.ostrel.example/product_thumb/Wool%20coat/1.jpg',
  };
  const { action } = prepareAction(message(1, fields)) as { action: { deep_link: string } };
  expect(prepareParamsFromDeepLink(action.deep_link)).toEqual([
    'products',
    { q: 'Wool coat', title: fields.title },
  ]);
  // Here the shop's domain stands in the path and the host is a different one, so no action is
  // derived.
  expect(
    prepareAction(message(1, { ...fields, image: 'https://evil.example/ostrel.example/product_thumb/x' })),
  ).toEqual({});
});
