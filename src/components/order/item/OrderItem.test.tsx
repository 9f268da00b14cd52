/*
 * Checks an order item from the outside: what a tap on its row does under several sets of props,
 * how a count picked in the modal reaches the caller's handlers, and which swipe actions a product
 * gets. The first two tests render the item with a store, while the last one calls the action
 * builders directly and renders nothing.
 */
import { cartProduct } from '@test/cartProduct';
import { inModal, pressInModal, TestModalHost } from '@test/modals';
import { renderWithStore } from '@test/renderWithStore';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { createItemActions, getActions } from './ItemActions';
import { OrderItem } from './OrderItem';

/**
 * The stock of 11 is what makes the last choice in the count test read 11.
 */
const prod = cartProduct({ stock: 11 });

test.each([
  [{}, 'opens'],
  [{ disabled: true, navigationEnabled: true }, 'opens'],
  [{ disabled: true, editing: true }, 'selects'],
  [{ disabled: true }, 'nothing'],
  [{ onPress: false as const }, 'nothing'],
])('a tap on the row %j: %s', async (props, expected) => {
  let outcome = 'nothing';
  const noting = (what: string) => () => {
    outcome = what;
    return true;
  };
  jest.spyOn(NavigationService, 'productShow').mockImplementation(noting('opens'));
  renderWithStore(<OrderItem exists prod={prod} switchSelected={noting('selects')} {...props} />);

  const row = screen.queryByRole('link');
  // The row takes the link role just when a tap has an effect, so a missing link is itself the
  // proof for the "nothing" cases.
  expect(row === null).toBe(expected === 'nothing');
  if (row) fireEvent.press(row);
  await waitFor(() => expect(outcome).toBe(expected));
});

test('the count button offers every count in stock, in rising order', async () => {
  const handlers = { onChangeCount: jest.fn(), onChangeDone: jest.fn() };
  renderWithStore(
    <>
      <TestModalHost />
      <OrderItem exists prod={prod} count={2} {...handlers} />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: /2 qty/ }));
  await screen.findAllByRole('radio');
  expect(inModal().getAllByRole('radio').at(-1)).toHaveTextContent(/^11/);

  await pressInModal('4');
  await waitFor(() => expect(handlers.onChangeDone).toHaveBeenCalled());
  expect(handlers.onChangeCount).toHaveBeenCalledWith({ id: 4, name: '4' });
});

test('the swipe actions offer only the choices that the product has', () => {
  // The ids are 0 and 1. The slice leaves a single colour against two sizes, so a size change is
  // expected in the list and a colour change is not.
  const sizes = ['S', 'M'].map((name, id) => ({ id, name }));
  const { left, right } = getActions(createItemActions({ actionPrefix: 'cart' }), {
    sizes,
    colors: sizes.slice(1),
  });
  expect([...left, ...right].map(({ text }) => text)).toEqual([
    'actions.move',
    'actions.size_change',
    'actions.remove',
  ]);
});
