/*
 * Tests the search hook through a small screen that draws its bar and overlay as a real screen
 * would. The helper renders that screen and focuses the field; the tests then type, submit or
 * press, and check the requests, the saved history, the analytics events and the focus flag.
 */
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { analytics } from '@/platform/analytics/analytics';
import { type SearchingOptions, useSearching } from './useSearching';

const sandbox = setUpSandbox();
const logEvent = jest.spyOn(analytics, 'logEvent');

function Screen(options: SearchingOptions) {
  const { searchBarProps, overlay } = useSearching(options);
  return (
    <>
      <OstrelSearchBar {...searchBarProps} />
      {overlay}
    </>
  );
}

function startSearching(options: SearchingOptions) {
  const { store } = renderWithStore(<Screen {...options} />);
  const field = screen.getByRole('searchbox');
  // The overlay is drawn only while the bar is focused, so this has to come before any look at
  // suggestions.
  fireEvent(field, 'focus');
  return { store, field };
}

beforeEach(async () => {
  // The spy is shared by the whole module, so events of an earlier test would otherwise be counted
  // in the next.
  logEvent.mockClear();
  await apiInstance.init();
});

test("typing asks for the department's suggestions and saves nothing; a pressed one is handed over", async () => {
  const afterSuggestionClicked = jest.fn();
  const suggestionParams = { categories: [277] };
  const { store, field } = startSearching({ searchKey: 'shop', suggestionParams, afterSuggestionClicked });
  fireEvent.changeText(field, '  coats ');
  fireEvent.press(await screen.findByRole('button', { name: /Clothing » Coats/ }));

  await waitFor(() => expect(afterSuggestionClicked).toHaveBeenCalled());
  expect(afterSuggestionClicked.mock.calls[0][0]).toMatchObject({ key: 'categories' });
  const [request] = await sandbox.requests('searchSuggestion:get');
  expect(request?.params).toMatchObject({ string: 'coats', q: 'coats', sex: 'men' });
  // Typing alone does not save, and a pressed item is saved only if it has a `str`, as history
  // entries do.
  expect(store.getState().search).toEqual({});
});

test('submitted searches are saved once and reported each time, also without the overlay', async () => {
  const onSearch = jest.fn();
  const { store, field } = startSearching({ searchKey: 'faq', hideHistory: true, onSearch });
  // The first text is trimmed to 'returns', so the second submission repeats it: the history holds
  // one entry while both are reported. The empty text reaches `onSearch` but is not reported,
  // which makes two events from three submissions.
  for (const text of ['returns ', 'returns', '']) {
    fireEvent.changeText(field, text);
    fireEvent(field, 'submitEditing');
  }

  expect(onSearch.mock.calls.flat()).toEqual(['returns', 'returns', '']);
  expect(store.getState().search).toMatchObject({ faq: [{ str: 'returns' }] });
  expect(logEvent.mock.calls).toEqual(
    Array(2).fill(['search', { search_term: 'returns', search_from: 'faq' }]),
  );
  expect(screen.queryByText(/Recent searches/)).toBeNull();

  // Submitting leaves the flag set in this test; it is the hook's cleanup on unmounting that
  // clears it, so the app-wide state does not outlive the screen.
  expect(store.getState().main.search_is_focused).toBe(true);
  screen.unmount();
  expect(store.getState().main.search_is_focused).toBe(false);
});
