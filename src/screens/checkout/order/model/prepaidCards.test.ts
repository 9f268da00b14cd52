/*
 * Checks the gift card limits and the order's total together, with amounts where a rounding error
 * or a delivery counted twice would show.
 */
import { canShowAddButton, fixedAmounts, limitOf, withAmount } from './prepaidCards';
import { summaryRecord } from './summaryRecord';

const card = (number: string, card_amount: number, use = 0) => ({ number, pin: '1', card_amount, use });

test('a second card is offered what the first leaves', () => {
  const [first, second] = [card('1', 1000, 1000), card('2', 300)];
  // The limit is the card's 1000, below the total of 1200, so 5000 drops out.
  expect(fixedAmounts([100, 500, 1000, 5000], limitOf(first, [first], 1200))).toEqual([1000, 500, 100]);
  expect(canShowAddButton([first], 1200)).toBe(true);
  expect(limitOf(second, [first, second], 1200)).toBe(200);
  // 200 is still unpaid, but the last card's `use` is 0, and that alone hides the button.
  expect(canShowAddButton([first, second], 1200)).toBe(false);
});

test('a delivery that the server has priced is not added again', () => {
  const answer = { without_discounts: 100, summary: 115, deliveryPrice: 15, currency: 'PLN' };
  expect(summaryRecord(answer, 14.99)).toMatchObject({ delivery: 15, totalPrice: 115 });
});

test('199.99 and a delivery of 14.99 are covered by a card of 214.98', () => {
  const { totalPrice } = summaryRecord(
    { without_discounts: '199.99', summary: '199.99', currency: 'PLN' },
    '14.99',
  );
  // The 500 is cut to 214.98, which must come out exact for toEqual.
  const cards = withAmount([card('1', 214.98)], '1', 500, totalPrice);
  expect([totalPrice, cards[0]?.use, canShowAddButton(cards, totalPrice)]).toEqual([214.98, 214.98, false]);
});
