/*
 * Defines the resale calls: taking part, the form for selling, the items, the orders and the
 * balance. Several answers come in two layouts, so their readers accept both and the function
 * after them settles on one, which spares callers from telling them apart.
 */
import { psrFormValues, psrItem } from '@/api/answers/resale';
import type { Numeric } from '@/api/wire/common';
import { answerList, flag, intact, needed, oneOrMany, shape } from '@/api/wire/readers';
import { balanceFields, formValues, resaleItemFields, resaleOrder } from '@/api/wire/resale';
import { endpoint } from './endpoint';

/**
 * All three fields may be left out, and `new_price` may also be null.
 */
export type PriceDecision = {
  new_price?: Numeric | null;
  accepted_recommended?: boolean;
  declined_recommended?: boolean;
};

/** The screens tell yes, no and not known apart, so 1 and 0 become true and false. */
const verdict = (value: unknown) => (flag(value) === undefined ? undefined : Boolean(flag(value)));

/**
 * Asking, joining and leaving are all answered with the same field, so the three rows share this
 * one.
 */
const participation = endpoint().reads({ isParticipated: verdict });

/**
 * Reads an item both inside a list and under `product`. An answer that has `items` is taken as the
 * item itself; otherwise `product` is used, or the answer when there is none. The balance is
 * settled likewise: a flat amount of 50 becomes `balance: { amount: 50, currency }`.
 */
const item = shape(resaleItemFields);

// The fake API sends an item and the balance already wrapped in `product` and `balance`.

export const resaleEndpoints = {
  'psrCheckIsParticipated:get': participation,
  'psrParticipate:post': participation,
  'psrParticipate:delete': participation,
  'psrFormValues:get': endpoint().reads({ values: needed(formValues) }, (answer) => ({
    ...answer,
    values: psrFormValues(answer.values),
  })),
  'psrSellProduct:post': endpoint<FormData | Record<string, unknown>>(),
  'psrProduct:get:id': endpoint().reads({ ...resaleItemFields, product: item }, (answer) => ({
    product: psrItem(answer.items ? answer : (answer.product ?? answer)),
  })),
  /** With the suffix "price". */
  'product:patch:id': endpoint<PriceDecision>(),
  'psrItems:get': endpoint<Record<string, unknown>>().reads({ items: intact(oneOrMany(item)) }, (answer) => ({
    ...answer,
    items: answer.items?.map(psrItem) ?? [],
  })),
  'psrOrders:get': endpoint<Record<string, unknown>>().reads({ orders: answerList(resaleOrder) }),
  'psrBalance:get': endpoint().reads(
    { ...balanceFields, balance: shape(balanceFields) },
    ({ amount, currency, balance, ...answer }) => ({ ...answer, balance: balance ?? { amount, currency } }),
  ),
};
