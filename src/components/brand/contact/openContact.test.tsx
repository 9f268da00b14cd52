/*
 * Runs openContact beside a modal host and checks which address reaches the opener.
 */
import { pressInModal, TestModalHost } from '@test/modals';
import { act, render } from '@testing-library/react-native';
import { opener } from '@/platform/opener/opener';
import { openContact } from './openContact';

// In the first row only one entry survives, as "TEL:1" has an upper-case scheme and "555" has
// none.
test.each([
  [['tel:+48 22 100', 'TEL:1', '555'], undefined, 'tel:+4822100'],
  [['tel:+48 22 100', 'tel:+48 22 200'], '+48 22 100', 'tel:+4822100'],
  [['mailto:shop@ostrel.example'], 'shop@ostrel.example', 'mailto:shop@ostrel.example'],
])('of %j, choosing %s opens %s', async (addresses, choice, opened) => {
  const open = jest.spyOn(opener, 'open').mockClear();
  render(<TestModalHost />);
  await act(() => openContact(addresses));
  // While a choice is pending, nothing may be opened.
  expect(open).toHaveBeenCalledTimes(choice ? 0 : 1);
  if (choice) await pressInModal(choice);
  expect(open.mock.calls).toEqual([[opened]]);
});
