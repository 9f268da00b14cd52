/*
 * Turns login, registration and checkout into marketing data. A login attaches the shopper's
 * properties to an identity keyed by email, while the other two go out as events through senders.
 * Checkout joins the facts given by its caller with the cart summary asked from the store.
 */
import { capitalize, sumBy } from 'es-toolkit';
import type { CartLine } from '@/api/records/cart';
import type { Numeric } from '@/api/wire/common';
import { constants } from '@/config/constants';
import { getLang } from '@/i18n/language';
import type { RootState } from '@/store/rootReducer';
import { sameId } from '@/utils/data/ids';
import { getCommonProperties, normalizeEmail, setExponeaIds } from './exponeaHelper';
import { getCartSummary } from './listEvents';
import { senders } from './senders';

/**
 * The order carries meaning: the position plus one is sent as step_number, so 'payment_method' is
 * step 2 and reordering would renumber the steps.
 */
const CHECKOUT_STEPS = ['shipping_method', 'payment_method', 'summary'] as const;
const CONSENT_NAMES = new Map([
  ['agreement_newsletter', 'newsletter'],
  ['agreement_rules', 'general'],
]);

export type CheckoutStep = (typeof CHECKOUT_STEPS)[number];

export type CheckoutFacts = {
  items: CartLine[];
  summary: { totalPrice?: Numeric; currency?: string };
  /** The same order priced in zloty. */
  summary_pln: { totalPrice?: Numeric };
  promocode?: { code?: string; discount?: Numeric | null } | null;
};

export function login({ user }: RootState) {
  const email = normalizeEmail(user.email_address);
  if (!user.authenticated || !email) return;
  // SEX_IDS is searched by value for its key. With no match the empty array leaves sex undefined,
  // and gender is left out rather than sent empty.
  const [sex] = Object.entries(constants.SEX_IDS).find(([, id]) => sameId(id, user.sex_id)) ?? [];
  return setExponeaIds(
    { registered: email },
    {
      email,
      first_name: user.first_name?.toLowerCase().trim(),
      ...(sex && { gender: capitalize(sex) }),
      language: getLang(),
    },
  );
}

export function register({
  email: typed,
  agreements,
}: {
  email: string;
  agreements: Record<string, unknown>;
}) {
  const email = normalizeEmail(typed);
  // Agreements without an entry in CONSENT_NAMES are dropped: { agreement_rules: 1, other: true }
  // becomes [{ general: true }].
  const consent = Object.entries(agreements).flatMap(([key, isGiven]) => {
    const name = CONSENT_NAMES.get(key);
    return name ? [{ [name]: Boolean(isGiven) }] : [];
  });
  if (email) senders.registration({ consent, email });
}

export async function checkoutEvent(
  step: CheckoutStep,
  { items, summary, summary_pln, promocode }: CheckoutFacts,
) {
  if (!CHECKOUT_STEPS.includes(step)) return;
  const { variant_list } = await getCartSummary();
  // The summary describes the cart, so it is narrowed to variants that are in this order. An item
  // the summary lacks is missing from the lists but still counts in total_quantity.
  const ordered = variant_list.filter(({ variant_id }) =>
    items.some((line) => sameId(line.towar_id, variant_id)),
  );
  // total_price is the amount in zloty, which keeps orders in different currencies comparable; the
  // amount the shopper sees goes beside it with its currency.
  senders.checkout({
    ...getCommonProperties(),
    total_price: Number(summary_pln.totalPrice),
    total_price_local_currency: Number(summary.totalPrice),
    total_quantity: sumBy(items, (line) => Number(line.count)),
    local_currency: summary.currency,
    step_number: CHECKOUT_STEPS.indexOf(step) + 1,
    step_title: step,
    ...(promocode?.code && { voucher_code: promocode.code, voucher_percentage: Number(promocode.discount) }),
    product_list: ordered,
    product_ids: ordered.map((line) => String(line.product_id)),
    variant_list: ordered,
    variant_ids: ordered.map((line) => String(line.variant_id)),
  });
}
