/*
 * Runs the history hook against scripted answers to show that paging goes on past an order that
 * cannot be read.
 */
import { scriptedApi } from '@test/apiServer';
import { createTestStore, storeWrapper } from '@test/renderWithStore';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { range } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { useOrderHistory } from './useOrderHistory';

const api = scriptedApi();

/**
 * Order 20 arrives as null, so 59 of the 60 counted orders can be held.
 */
const page = (from: number, to: number) => ({
  count: 60,
  orders: range(from, to + 1).map((id) => (id === 20 ? null : { id })),
});

test('an order that cannot be read does not cost the pages after it', async () => {
  api.answer('GET order', page(1, 15), page(1, 50), page(51, 60));
  await apiInstance.init();
  const { result } = renderHook(useOrderHistory, { wrapper: storeWrapper(createTestStore()) });
  await waitFor(() => expect(result.current.step).toBe('listing'));

  // A list may report its next end before the hook has been drawn again.
  const { loadMore } = result.current;
  // Both calls use the same closure, so page 2 must come from the ref, not from drawn state.
  await act(() => loadMore().then(loadMore));

  expect(api.received.at(-1)?.query).toContain('page=2');
  expect(result.current.orders).toHaveLength(59);
  // Page 2 brings ten orders, and 60 is not above 2 x 50, so paging ends.
  expect(result.current.step).toBe('stalled');
});
