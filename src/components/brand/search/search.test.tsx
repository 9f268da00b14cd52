/*
 * Drives the search bar through its field and its ref under fake timers, then checks the two list
 * helpers on plain data. Each bar test mounts a fresh bar with mock listeners, types, moves the
 * clock and compares the complete list of calls, so an extra report fails as surely as a missing
 * one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { flatSuggestions, newestEntries } from './historyRows';
import { OstrelSearchBar, type OstrelSearchBarHandle } from './OstrelSearchBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const field = () => screen.getByPlaceholderText('Find');

/**
 * The texts go in with no time between them, so each one restarts the quiet time and the last
 * report is still pending on return.
 */
function typeInBar(...texts: string[]) {
  const owner = { onStateChange: jest.fn(), onSearch: jest.fn(), ref: createRef<OstrelSearchBarHandle>() };
  render(<OstrelSearchBar placeholder="Find" {...owner} />);
  for (const text of texts) fireEvent.changeText(field(), text);
  return owner;
}

test('typing is reported once, after the quiet time', async () => {
  const { onStateChange } = typeInBar('b', 'ba', 'bag');
  await wait(249);
  expect(onStateChange).not.toHaveBeenCalled();
  await wait(1);
  expect(onStateChange.mock.calls).toEqual([[{ q: 'bag', searching: true }]]);
});

// `searching` stays true because clearing changes only the text. The wait shows that the flushed
// report is not sent again.
test('clearing is reported at once, in place of the pending text', async () => {
  const { onStateChange, ref } = typeInBar('bag');
  act(() => ref.current?.clear());
  expect(onStateChange).toHaveBeenCalledTimes(1);
  await wait(500);
  expect(onStateChange.mock.calls).toEqual([[{ q: '', searching: true }]]);
});

test('the search key replaces the pending report', async () => {
  const { onStateChange, onSearch } = typeInBar('bag');
  fireEvent(field(), 'submitEditing');
  await wait(500);
  expect(onSearch.mock.calls).toEqual([['bag']]);
  expect(onStateChange).not.toHaveBeenCalled();
});

test('the history keeps its five newest entries, and grouped suggestions their group', () => {
  // Each `tm` doubles as the id, so the ids show the order; 2 and 1 fall off the end.
  const history = [3, 9, 1, 7, 5, 8, 2].map((tm) => ({ id: tm, tm }));
  expect(newestEntries(history).map(({ id }) => id)).toEqual([9, 8, 7, 5, 3]);
  // Both items have id 1, so only `key` tells them apart.
  expect(flatSuggestions({ designers: [{ id: 1 }], categories: [{ id: 1 }] })).toEqual([
    { id: 1, key: 'designers' },
    { id: 1, key: 'categories' },
  ]);
});
