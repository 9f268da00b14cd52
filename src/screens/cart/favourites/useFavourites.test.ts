/*
 * Runs the hook against a sandboxed server and checks that a failed load of the pre-owned list
 * surfaces as an error, not as an empty list.
 */
import { createTestStore, storeWrapper } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { useFavourites } from './useFavourites';

const sandbox = setUpSandbox();

test('a failure of the pre-owned favourites alone is not passed off as having none', async () => {
  await apiInstance.init();
  const store = createTestStore({ main: { preferences: { country_id: 'PL' } } });
  await sandbox.fault('favProductNew:get', { times: 1 });
  await sandbox.fault('favProductNew:get', { status: 500 });

  const { result } = renderHook(useFavourites, { wrapper: storeWrapper(store) });
  // `loading` starts out true, so this waits for the first load to finish, whatever its outcome.
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.error).toBeDefined();
  // Both lists use this endpoint. Two requests show that the pre-owned list was really asked for
  // and that the failure was not retried.
  expect(await sandbox.requests('favProductNew:get')).toHaveLength(2);
});
