/*
 * Turns a checkout request into a stored order. `placeOrder` moves the call to the payer's
 * country, prices the cart with `priceOrder`, and passes the result to helpers that check stock,
 * delivery and gift cards and end the call when something is wrong. Only then does it write: stock
 * first, then card funds and points, and last the order with the gift cards bought in it. The
 * helpers only read, and that order of work keeps a refused request without effect.
 */
import { setStock, stockOf } from '@sandbox/catalogue/stock';
import { photoOf } from '@sandbox/catalogue/wire';
import { accounts } from '@sandbox/core/accounts';
import { type Call, forCountry } from '@sandbox/core/call';
import { badRequest } from '@sandbox/core/errors';
import { addOrder, wireCreatedOrder } from '@sandbox/orders/store';
import { methodName } from '@sandbox/payments/methods';
import { readAddress, requireAddress } from '@sandbox/routes/addresses';
import { uniqBy } from 'es-toolkit';
import type { WireAddress } from '@/api/wire/account';
import type { WireOrderItem } from '@/api/wire/order';
import { sameId } from '@/utils/data/ids';
import { addMoney, compareMoney, multiplyMoney, subtractMoney } from '@/utils/numbers/money';
import { FOUNDATIONS, memberWallet } from './clubPoints';
import { byEmail, DELIVERY, deliveryTypes, SHOPS } from './delivery';
import { findPrepaidCard, issuePrepaidCard } from './prepaidCards';
import { type Priced, priceOrder } from './pricing';

/**
 * A shopper who is logged in names a saved address, and a guest sends a whole one. The saved
 * address is copied, so that the order does not share its object with the account.
 */
function payerAddress(call: Call): WireAddress {
  return accounts(call.device).current
    ? { ...requireAddress(call, call.input.text('delivery_address_id')) }
    : readAddress(call, call.input.record('user_address'));
}

/**
 * A partner brand's product is refused whatever its stock.
 */
function checkStock({ device, refuse }: Call, { lines }: Priced) {
  for (const { variant, count } of lines) {
    const { title, isPartnerBrand } = variant.product;
    if (isPartnerBrand || stockOf(device, variant) < count)
      refuse(`“${title.en}” is no longer available.`, `Produkt „${title.pl}” nie jest już dostępny.`);
  }
}

function chosenDelivery(call: Call, priced: Priced, method: string) {
  const { input, refuse } = call;
  // Without lines the order holds only gift cards, which go by e-mail. The request gives just an
  // id: name and price come from the offer made here, so they cannot differ from what the country
  // is offered.
  const offered = priced.lines.length > 0 ? deliveryTypes(call, priced.parcelValue) : [byEmail(call)];
  const type =
    offered.find(({ id }) => sameId(id, input.text('delivery_type_id'))) ??
    refuse('This shipping method is not available for your order.', 'Ta metoda dostawy jest niedostępna.');
  if (type.is_personal && !SHOPS.some(({ id }) => id === input.number('sklep_id')))
    badRequest('No such shop');
  if (method !== 'cod') return type;
  if (type.id !== DELIVERY.courier || !input.has('account_number')) badRequest('Cannot be paid on delivery');
  // From here on the fee is part of the delivery's price, so it reaches the total and the order's
  // details without a field of its own.
  return { ...type, price: type.price_cod ?? type.price };
}

/**
 * Laid over the receiver's address when a locker is chosen, so the receiver's other fields stay.
 */
function lockerOf({ input }: Call): WireAddress {
  const locker = input.record('paczkomat');
  return {
    paczkomat: locker.text('name'),
    paczkomat_address1: locker.record('address').text('line1'),
    paczkomat_address2: locker.record('address').text('line2'),
  };
}

/**
 * Checks the cards and what each is to pay, but takes nothing yet; `placeOrder` lowers the funds
 * later.
 */
function cardCharges({ input, device, currency, refuse }: Call) {
  if (!input.has('prepaid_cards_pay')) return [];
  const charges = input.records('prepaid_cards_pay').map((entry) => {
    const card =
      findPrepaidCard(device, entry.text('number'), entry.text('pin')) ?? badRequest('No such card');
    const use = entry.number('use', 0);
    // Funds are in złoty and are not converted, so in another currency a card may be listed only
    // with a use of 0.
    if (use < 0 || (use > 0 && currency !== 'PLN')) badRequest('The card cannot pay this amount');
    if (compareMoney(use, card.funds) > 0)
      refuse('There are not enough funds on your gift card.', 'Na karcie upominkowej brakuje środków.');
    return { card, use };
  });
  // The same card gives the same object, so comparing objects finds repeats. Two entries of 600 on
  // a card with 1000 would each pass the check of funds, yet take 1200 together.
  return uniqBy(charges, ({ card }) => card).length === charges.length
    ? charges
    : badRequest('A card is repeated');
}

const orderItems = ({ t, currency }: Call, { lines }: Priced, orderId: number) =>
  lines.map(({ variant: { id, size, product }, count, price, listPrice, codeOff }, index): WireOrderItem => {
    // Only the code lowers the price of a piece; points and gift cards come off the order as a
    // whole. With a price and list price of 200 and a code of 10%, this is 180, `discount` is 10,
    // and two pieces have a `sum_price` of 360.
    const final_price = subtractMoney(price, codeOff);
    return {
      id: orderId * 100 + index,
      product_id: id,
      towar_grupowanie_id: product.id,
      product_name: t(product.title),
      designer_id: product.designer.id,
      designer_string: product.designer.name,
      photo: photoOf(product),
      size,
      color: t(product.colour.name),
      quantity: count,
      final_price,
      without_discount_price: listPrice,
      discount: Math.round(100 * (1 - final_price / listPrice)),
      sum_price: multiplyMoney(final_price, count),
      currency,
    };
  });

/** Prices the order afresh for its address. Nothing is taken from stock, cards or points unless all is in order. */
export function placeOrder(request: Call) {
  const { input, device } = request;
  const payer = payerAddress(request);
  // Delivery, duties and gift wrap depend on the country, so this comes before pricing, and the
  // steps below take `call` rather than `request`.
  const call = forCountry(request, payer.country_id);
  const method = input.text('payment_method_name');
  const priced = priceOrder(call);
  if (priced.lines.length + priced.boughtCards.length === 0) badRequest('The order is empty');
  if (input.has('foundation_id') && !FOUNDATIONS.some(({ id }) => id === input.number('foundation_id')))
    badRequest('No such foundation');
  checkStock(call, priced);

  const delivery = chosenDelivery(call, priced, method);
  const receiver = input.has('gift') ? readAddress(call, input.record('gift').record('address')) : payer;
  const delivery_address = { ...receiver, ...(delivery.id === DELIVERY.locker && lockerOf(call)) };
  const charges = cardCharges(call);
  const total = addMoney(priced.summary, delivery.price, priced.duties);
  const prepaid = addMoney(...charges.map(({ use }) => use));
  const due = subtractMoney(total, prepaid);
  // Gift cards may pay a part and leave the rest to another method, but they may not exceed the
  // total. With `prepaid_card` as the method they must cover it exactly.
  if (due < 0 || (method === 'prepaid_card' && due > 0)) badRequest('The gift cards do not match the total');

  // The writes start here and nothing undoes them, so a new check belongs above this line.
  for (const { variant, count } of priced.lines) setStock(device, variant, stockOf(device, variant) - count);
  for (const { card, use } of charges) card.funds = subtractMoney(card.funds, use);
  const wallet = memberWallet(device);
  // The discount is in the call's currency and the balance in złoty, so the balance shrinks by the
  // share that was used. With 450 points worth 450 and a discount of 90, a fifth goes and 360
  // remain.
  if (wallet && priced.pointsDiscount > 0)
    wallet.points = Math.round(wallet.points * (1 - priced.pointsDiscount / call.price(wallet.points)));

  const order = addOrder(device, {
    method,
    currency: call.currency,
    due,
    code: priced.code?.code,
    points: priced.pointsEarned,
  });
  const email = accounts(device).current?.email ?? payer.email_address ?? undefined;
  // The cards need the order's id, which keeps them unusable until that order is paid.
  for (const card of priced.boughtCards)
    issuePrepaidCard(device, { funds: card.number('amount'), email, orderId: order.id });
  order.details = {
    items: orderItems(call, priced, order.id),
    delivery_address,
    delivery_method: delivery.name,
    delivery_method_id: delivery.id,
    delivery_price: delivery.price,
    payment_method: call.t(methodName(method, input.text('payment_method_id', ''))),
    mobile_data: { payment_type: method },
    is_psr: input.flag('is_psr'),
    currency: call.currency,
    summary: priced.summary,
    amount: total,
    discount: priced.codeDiscount,
    oc_discount: priced.pointsDiscount,
    wku_used: prepaid,
  };
  return { order: { ...wireCreatedOrder(order), promo_code: order.code } };
}
