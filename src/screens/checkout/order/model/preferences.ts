/*
 * Carries checkout choices from one order to the next through the stored preferences. One
 * direction turns stored values into a partial order state; the other compares two states and
 * dispatches a save for what changed. Objects are written as JSON and read back with readRecord,
 * so both directions must agree on a key's form.
 */
import { isEqual } from 'es-toolkit';
import type { DeliveryPoint, InvoiceData } from '@/api/records/delivery';
import type { AddressFields } from '@/api/wire/account';
import { preferencesActions } from '@/store/main/preferencesActions';
import type { OrderPreferences } from '@/store/main/state';
import type { AppDispatch } from '@/store/thunk';
import { readRecord } from '@/utils/data/readRecord';
import { PREPAID } from './Order';
import type { AppliedCode, OrderState } from './state';

const PLAIN_KEYS = ['fv_needed', 'delivery_method_id', 'delivery_shop_id', 'account_number'] as const;
const JSON_KEYS = ['fv_data', 'delivery_point', 'unlogged_address', 'user_promocode'] as const;

/** The choices that hold at once. The delivery type, the method and the code must first prove to be on offer. */
export const rememberedChoices = (stored: OrderPreferences): Partial<OrderState> => ({
  fv_needed: Boolean(stored.fv_needed),
  fv_data: readRecord<InvoiceData>(stored.fv_data),
  delivery_shop_id: stored.delivery_shop_id ?? null,
  delivery_point: readRecord<DeliveryPoint>(stored.delivery_point),
  account_number: stored.account_number ?? null,
  unlogged_address: readRecord<AddressFields>(stored.unlogged_address),
  pending_payment_method_id: stored.payment_method_id ?? null,
});

/**
 * The discount stored beside the code is left behind; a caller gets the bare code.
 */
export const rememberedCode = (stored: OrderPreferences) =>
  readRecord<AppliedCode>(stored.user_promocode)?.code;

export function maybeSavePreferences(dispatch: AppDispatch, before: OrderState, state: OrderState) {
  const { saveOrderPreference } = preferencesActions;
  // Null is skipped, so clearing a choice keeps the preference saved earlier, while a `false` in
  // fv_needed is saved. Contents are compared, so an equal copy of an object causes no dispatch.
  const isNew = (key: keyof OrderState) => state[key] !== null && !isEqual(state[key], before[key]);
  for (const key of PLAIN_KEYS.filter(isNew)) dispatch(saveOrderPreference(key, state[key]));
  for (const key of JSON_KEYS.filter(isNew)) dispatch(saveOrderPreference(key, JSON.stringify(state[key])));

  const method = state.payment_method_id;
  // PREPAID follows from the amounts on gift cards, which are not saved, so it is not remembered
  // either. Unlike the keys above, a change to null is saved here.
  if (method !== before.payment_method_id && method !== PREPAID)
    dispatch(saveOrderPreference('payment_method_id', method));
}
