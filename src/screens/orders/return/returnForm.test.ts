/*
 * Checks the rules of the return form and its texts without rendering anything. The form cases run
 * a list of changes through changeForm and look at the items that returnItems makes of the result;
 * the others call the text helpers directly. They share one order with two lines: one that needs
 * no quantity choice and one of three pieces.
 */
import { orderOf, wireLine } from '@test/orders';
import type { OrderItemRecord } from '@/api/records/order';
import { changeForm, emptyForm, firstFault, type ReturnFormChange, returnItems } from './returnForm';
import { getOrderAmount, instructions } from './returnTexts';

/**
 * The sum of 59.00 differs on purpose from 3 × 19.99 = 59.97, so a kept sum can be told from a
 * computed one.
 */
const order = orderOf({
  delivery_method_id: 11,
  items: [wireLine(1), wireLine(2, { quantity: 3, final_price: '19.99', sum_price: '59.00' })],
});
const [single, triple] = order.items as [OrderItemRecord, OrderItemRecord];
const tooSmall = { id: 1, title: 'Too small' };
const other = { id: 6, title: 'Other', is_comment: true };

/**
 * The change flips the tick, so a second one for the same line takes it off.
 */
const tick = (line: OrderItemRecord): ReturnFormChange => ({ type: 'switchSelected', line });
const pieces = (count: number): ReturnFormChange => ({ type: 'changeCount', line: triple, count });
const because = (reason: typeof tooSmall, line = single): ReturnFormChange => ({
  type: 'setReason',
  line,
  reason,
});
const say = (comment: string): ReturnFormChange => ({ type: 'setComment', line: single, comment });
/**
 * Starts from emptyForm each time, so no case sees the choices of another.
 */
const itemsAfter = (...changes: ReturnFormChange[]) =>
  returnItems([single, triple], changes.reduce(changeForm, emptyForm));

// Each row pairs a fault with the changes that lead to it. A comment of blanks counts as none, and
// a new reason drops 'Torn' even though it wants a comment as well.
test.each([
  ['order.return.choose_products', [because(tooSmall)]],
  ['order.return.choose_qty', [tick(triple)]],
  ['order.return.choose_reason', [tick(single)]],
  ['order.return.error.no_comment', [tick(single), because(other), say('  ')]],
  [
    'order.return.error.no_comment',
    [tick(single), because(other), say('Torn'), because({ ...other, id: 5 })],
  ],
  [undefined, [because(other), say('Torn'), tick(single)]],
])('the first fault is %s', (fault, changes) => {
  expect(firstFault(itemsAfter(...changes))).toBe(fault);
});

test('lines go in the order of their ticks, with the choices made while unticked', () => {
  // The first line is ticked, unticked and ticked again, which puts it behind the second. Two of
  // three pieces cost 2 × 19.99 = 39.98, and a reason without a typed comment sends its title.
  const choices = [pieces(2), because(tooSmall, triple), because(other), say(' Torn ')];
  expect(itemsAfter(tick(single), tick(triple), tick(single), ...choices, tick(single))).toMatchObject([
    { order_item_id: 20, return_qty: 2, sum_price: 39.98, return_reason_id: 1, return_comment: 'Too small' },
    {
      order_item_id: 10,
      return_qty: 1,
      return_comment: 'Torn',
      selected_reason: { towar_id: 1, comment: 'Torn' },
    },
  ]);
});

test('a field that came as null goes back as null', () => {
  // Neither a missing key nor undefined would pass this check.
  const [sent] = returnItems([{ ...single, return_date: undefined }], changeForm(emptyForm, tick(single)));
  expect(sent).toHaveProperty('return_date', null);
});

test('a whole line keeps the sum that the store gave it', () => {
  // The 9 is clamped to the line's 3 pieces, so the whole line goes back and keeps its sum as a
  // string.
  expect(itemsAfter(tick(triple), pieces(9))).toMatchObject([{ return_qty: 3, sum_price: '59.00' }]);
});

// The rows without a carrier fall back on the order's delivery method. The last row also shows
// that an address in the text comes out as link markup.
test.each([
  [false, undefined, 'with no label to print'],
  [true, undefined, 'instructions we have emailed'],
  [true, 'UPS', 'UPS courier'],
  [true, 'InPost Locker', 'QR code in the order details'],
  [true, 'dhl', '<EXTERNALURL@(https://returns.dhl.example)'],
])('the instructions (done: %s, carrier: %s) mention "%s"', (done, carrier, words) => {
  expect(instructions(order, done, carrier).join()).toContain(words);
});

test('an order without a total is worth its lines', () => {
  // The second line adds 3 × 19.99 = 59.97, not its `sum_price` of 59.00.
  expect(getOrderAmount(order)).toBe(159.97);
});
