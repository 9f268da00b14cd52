/*
 * Renders the whole screen with a store and a modal host, then reads the "head" and "body" texts
 * to learn the order of the cards and which are open. The sort order is changed through the real
 * selector, the layout through the bar above the list.
 */
import { pressInModal, TestModalHost } from '@test/modals';
import { renderWithStore } from '@test/renderWithStore';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { _ } from '@/i18n/translate';
import {
  ScreenWithAccordionOverlay,
  type ScreenWithAccordionOverlayProps,
} from './ScreenWithAccordionOverlay';

/**
 * The older record comes first, so the expected order cannot come from the data as given. One
 * record has only a title and the other only a designer, so each search below depends on one
 * field.
 */
const data = [
  { orderId: 1042, date: '2025-05-01 10:00:00', status: 'reported', items: [{ title: 'Wool Coat' }] },
  {
    orderId: 2077,
    date: '2025-06-01 09:00:00',
    status: 'reported',
    items: [{ designer: { name: 'Averel' } }],
  },
];

// The list's own timers must not fire between the steps of a test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The given props come last and so replace the defaults.
 */
function show(props: Partial<ScreenWithAccordionOverlayProps<(typeof data)[number]>>) {
  renderWithStore(
    <>
      <TestModalHost />
      <ScreenWithAccordionOverlay
        data={data}
        translationPrefix="psr.orders"
        renderAccordionHeader={({ item }) => <Text>{`head ${item.orderId}`}</Text>}
        renderAccordionContent={({ item }) => <Text>{`body ${item.orderId}`}</Text>}
        {...props}
      />
    </>,
  );
}

/**
 * Each text is a single template string, so its children are that string. A folded card yields
 * only its head.
 */
const shown = () => screen.queryAllByText(/^(head|body)/).map((text) => text.props.children);

test('the newest card leads and is open, until the order or the layout is changed', async () => {
  const onRefresh = jest.fn();
  show({ onRefresh });
  expect(shown()).toEqual(['head 2077', 'body 2077', 'head 1042']);

  fireEvent.press(screen.getByRole('button', { name: /sort/i }));
  await screen.findByTestId('modal');
  await screen.findByText(/oldest/i);
  await pressInModal(/oldest/i);
  // The new order builds a new list, in which 1042 is now first and therefore open, while 2077 has
  // become second and is folded.
  expect(shown()).toEqual(['head 1042', 'body 1042', 'head 2077']);
  expect(onRefresh).toHaveBeenCalledTimes(1);

  // The opened layout unfolds the second card as well, so its body appears.
  fireEvent.press(screen.getByRole('radio', { name: _('products.layouts.opened') }));
  await screen.findByText('body 2077');
});

// Covers a part of the order id, a title in another case and the beginning of a designer's name.
test.each([
  ['104', 1042],
  ['COAT', 1042],
  ['aver', 2077],
])('the search %s finds order %i', (qString, id) => {
  show({ qString });
  expect(shown()).toEqual([`head ${id}`, `body ${id}`]);
});

// Both records have the status "reported", so none belongs to the tab "exposed" although the data
// is not empty.
test('a tab without records of its own invites to sell', () => {
  show({ routes: [{ key: 'exposed', title: 'Exposed', field_name: 'status' }] });
  expect(shown()).toEqual([]);
  expect(screen.getByRole('button', { name: /sell/i })).toBeOnTheScreen();
});
