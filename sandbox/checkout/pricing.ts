/*
 * Prices a cart for both the summary and the order itself, so that the two agree. `priceOrder`
 * reads the code, lets `readLines` price each line with what the code and points could take off,
 * and adds the lines up into the amounts that delivery, duties and the club need. It changes
 * neither the wallet nor the stock, so it can run again for the same cart.
 */
import { requireVariant } from '@sandbox/catalogue/stock';
import { levelOf } from '@sandbox/club/levels';
import type { Call } from '@sandbox/core/call';
import { deviceState } from '@sandbox/core/device';
import { badRequest } from '@sandbox/core/errors';
import { dutiesOn, GIFT_WRAP } from '@sandbox/data/serviceTerms';
import { addMoney, multiplyMoney, subtractMoney } from '@/utils/numbers/money';
import { memberWallet } from './clubPoints';
import { type Code, discountOn, findCode } from './codes';

/** The share of a line that points may pay. */
const POINTS_LIMIT = 0.3;

/** By how many złoty each piece has become dearer than the shop's pages say. */
export const priceRise = deviceState(() => ({ pln: 0 }));

const sum = <Item>(items: Item[], amountOf: (item: Item) => number) => addMoney(...items.map(amountOf));

/** The lines of `cart`, each with what the shopper's points could take off it. */
export function readLines(call: Call, code?: Code) {
  const cart = call.input.record('cart');
  // Converted to the call's currency, since the lines below are priced in it.
  let pointsLeft = call.price(memberWallet(call.device)?.points ?? 0);

  // Lines that come first use up the points first. Ids that are whole numbers come in ascending
  // order, not in the order of adding.
  return Object.keys(cart.raw).map((id) => {
    const [variant, count] = [requireVariant(id), cart.count(id)];
    const { product } = variant;
    const price = call.price(product.price + priceRise(call.device).pln);
    // With 450 points in złoty, a line of 1000 may take 300, and a line of 800 after it gets the
    // remaining 150 rather than its limit of 240.
    const points = product.isPreOwned ? 0 : Math.min(pointsLeft, Math.floor(price * count * POINTS_LIMIT));
    pointsLeft -= points;
    // For one piece, unlike `points`, which is for the whole line.
    const codeOff = multiplyMoney(price, discountOn(variant, code) / 100);
    return { variant, count, price, listPrice: call.price(product.model.price), codeOff, points };
  });
}

function readCode({ input, device, refuse }: Call) {
  if (!input.has('code')) return undefined;
  // Thanks to this, at most one of `codeDiscount` and `pointsDiscount` is above zero.
  if (input.flag('use_ostrel_club')) badRequest('A code and points cannot be combined');
  return (
    findCode(device, input.text('code')) ??
    refuse('This code is no longer valid.', 'Ten kod jest już nieważny.')
  );
}

function giftWrapCost(call: Call, value: number) {
  if (!call.input.has('gift')) return 0;
  if (!GIFT_WRAP.countries.includes(call.country.id))
    call.refuse('Gift wrap is not offered in this country.', 'W tym kraju nie pakujemy na prezent.');
  return value >= call.price(GIFT_WRAP.freeFrom) ? GIFT_WRAP.freePrice : call.price(GIFT_WRAP.price);
}

/** Prices a summary request or an order, up to but without the delivery. */
export function priceOrder(call: Call) {
  const { input } = call;
  const code = readCode(call);
  const lines = readLines(call, code);
  const boughtCards = input.has('prepaid_card_buy') ? input.records('prepaid_card_buy') : [];
  const cards = sum(boughtCards, (card) => card.number('amount'));
  const codeDiscount = sum(lines, ({ codeOff, count }) => multiplyMoney(codeOff, count));
  const pointsDiscount = input.flag('use_ostrel_club') ? sum(lines, ({ points }) => points) : 0;
  const goods = subtractMoney(
    sum(lines, ({ price, count }) => price * count),
    codeDiscount,
    pointsDiscount,
  );
  // Bought gift cards count towards free gift wrap and the summary, but not towards the parcel's
  // value, duties or earned points.
  const withoutGift = addMoney(goods, cards);
  const giftWrap = giftWrapCost(call, withoutGift);

  // Points are earned on goods after discounts and rounded down: a member who has spent 31 400 is
  // at Gold, so goods of 999 give 119.88, which becomes 119.
  return {
    code,
    lines,
    boughtCards,
    codeDiscount,
    pointsDiscount,
    withoutGift,
    beforeDiscounts: addMoney(
      sum(lines, ({ listPrice, count }) => listPrice * count),
      cards,
      giftWrap,
    ),
    summary: addMoney(withoutGift, giftWrap),
    /** What the delivery's price depends on. */
    parcelValue: addMoney(goods, giftWrap),
    duties: dutiesOn(goods, call.country.id),
    pointsEarned: Math.floor(goods * levelOf(memberWallet(call.device)?.spent ?? 0).earns),
  };
}

export type Priced = ReturnType<typeof priceOrder>;
