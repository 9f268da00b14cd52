/*
 * Renders whole order cards with a store and checks which lines act as links, how prices are
 * worded, and that one faulty order does not harm the next.
 */
import { orderOf, wireLine } from '@test/orders';
import { renderWithStore } from '@test/renderWithStore';
import { screen } from '@testing-library/react-native';
import type { OrderRecord } from '@/api/records/order';
import { UserOrderedItem } from './UserOrderedItem';

// All three lines are drawn, but the second and third are disabled in OrderedLine, which leaves
// one link.
test('only lines that have a product page lead to one', () => {
  const items = [wireLine(1), wireLine(922331), wireLine(3, { product_id: 'Sh.3' })];
  renderWithStore(<UserOrderedItem order={orderOf({ items })} isActive from="ordersList" />);
  expect(screen.getAllByText(/Wool Coat/)).toHaveLength(3);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  expect(screen.getByText(/^0[.,]00/)).toBeOnTheScreen();
});

// The count and price share one text only when nothing is struck through, so this match shows that
// "0.00" was not taken for an old price.
test('an old price of "0.00" is none', () => {
  const items = [wireLine(1, { quantity: 2, without_discount_price: '0.00', final_price: '80.00' })];
  renderWithStore(<UserOrderedItem order={orderOf({ items })} isActive />);
  expect(screen.getByText(/^2 x 80[.,]00/)).toBeOnTheScreen();
});

// The null line throws as soon as its id is read.
test('an order that cannot be drawn leaves its neighbours alone', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const broken = { ...orderOf({ id: 7 }), items: [null] } as unknown as OrderRecord;
  renderWithStore(
    <>
      <UserOrderedItem order={broken} isActive />
      <UserOrderedItem order={orderOf()} />
    </>,
  );
  expect(screen.queryByText(/#7/)).toBeNull();
  expect(screen.getByText(/#1042/)).toBeOnTheScreen();
});
