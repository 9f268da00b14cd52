/*
 * Plays the part of Adyen's checkout for the shop's orders. answerAdyen checks the merchant
 * account before anything else, then chooses by the name of the call. A card payment first gets a
 * redirect and is concluded by a later call with its details, while other methods are concluded at
 * once. Both ways end in `conclude`, which marks the order.
 */
import type { Device } from '@sandbox/core/device';
import { badRequest, notFound } from '@sandbox/core/errors';
import type { Input } from '@sandbox/core/input';
import { findOrder } from '@sandbox/orders/store';
import { checkCharge, settle } from './settle';

export type Request = { device: Device; input: Input };

export const paymentMethods = [
  { type: 'scheme', name: 'Card' },
  { type: 'blik', name: 'BLIK' },
  { type: 'applepay', name: 'Apple Pay' },
  { type: 'paywithgoogle', name: 'Google Pay' },
];

/**
 * The charge is checked before `settle` marks the order, so a wrong amount leaves it as it was:
 * 129.99 due needs a value of 12999. With no order found, the decision alone sets the result.
 */
function conclude({ device, input }: Request, decision: string) {
  const order = findOrder(device, input.text('reference'));
  const amount = input.record('amount');
  if (order) checkCharge(order, amount.number('value'), amount.text('currency'));
  return settle(order, decision)
    ? { resultCode: 'Authorised' }
    : { resultCode: 'Refused', refusalReasonCode: '2', refusalReason: 'Refused' };
}

/** A card goes round by its bank; every other method is decided at once. */
function pay(request: Request) {
  // For a card the order stays untouched here. The decision travels out as `paymentData`, and
  // `conclude` later reads one from `redirectResult`.
  const method = request.input.record('paymentMethod');
  const decision = method.text('decision');
  if (method.text('type') !== 'scheme') return conclude(request, decision);
  return {
    resultCode: 'RedirectShopper',
    action: { type: 'redirect', paymentMethodType: 'scheme', paymentData: decision },
  };
}

/** Adyen's checkout API, behind the shop's forwarding service and at its own test address. */
export function answerAdyen(name: string, request: Request) {
  if (request.input.text('merchantAccount') !== 'OstrelSandbox') badRequest('Unknown merchant account');
  switch (name) {
    case 'paymentMethods':
      return { paymentMethods };
    case 'payments':
      return pay(request);
    case 'paymentDetails':
    case 'payments/details':
      return conclude(request, request.input.record('details').text('redirectResult'));
    default:
      return notFound(`Adyen has no "${name}"`);
  }
}
