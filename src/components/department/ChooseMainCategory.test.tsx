/*
 * Checks that a known main category is stored at once, while any other one brings up the buttons.
 */
import { renderWithStore } from '@test/renderWithStore';
import { screen } from '@testing-library/react-native';
import { ChooseMainCategory } from './ChooseMainCategory';

// The id goes in as text and is stored as a number. No buttons appear, because the wait goes on
// after a success.
test('a main category that the caller knows is stored without asking', () => {
  const onStored = jest.fn();
  const { store } = renderWithStore(
    <ChooseMainCategory defaultCategory="277" onCategorySetSuccess={onStored} />,
  );
  expect(store.getState().main.preferences.default_category).toBe(277);
  expect(onStored).toHaveBeenCalledTimes(1);
  expect(screen.queryAllByRole('button')).toEqual([]);
});

// Two department buttons, plus one for logging in when the shopper is a guest: 2 + 1 = 3.
test.each([
  [false, 3],
  [true, 2],
])('any other category is asked about; logged in: %s, buttons: %i', (authenticated, buttons) => {
  renderWithStore(<ChooseMainCategory defaultCategory={12} />, { user: { authenticated } });
  expect(screen.getAllByRole('button')).toHaveLength(buttons);
});
