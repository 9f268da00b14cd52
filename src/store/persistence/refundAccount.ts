import { createTransform } from 'redux-persist';
import { secureStore } from '@/platform/secureStore/secureStore';
import { ORDER, USER } from '@/store/actionTypes';
import { STORE_REHYDRATE } from '@/store/baseActionTypes';
import type { SeenAction } from '@/store/effects/seenAction';
import type { MainState } from '@/store/main/state';
import { isString } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';

/* The bank account for refunds is one of the order preferences, but is stored with the secrets. */

export const REFUND_ACCOUNT_KEY = 'ostrel.refund_account';

/** Stands for the account in the stored state. The iOS keychain outlives a reinstall, and this mark does not. */
const SECURED = '(secured)';

const accountIn = (main?: MainState) => main?.preferences.order.account_number;

const withAccount = (main: MainState, account_number: string | null): MainState => ({
  ...main,
  preferences: { ...main.preferences, order: { ...main.preferences.order, account_number } },
});

export const hideRefundAccount = createTransform(
  (main: MainState) => (accountIn(main) ? withAccount(main, SECURED) : main),
  null,
  { whitelist: ['main'] },
);

export async function revealRefundAccount(main: MainState) {
  if (accountIn(main) !== SECURED) return main;
  return withAccount(main, (await secureStore.get(REFUND_ACCOUNT_KEY).catch(Logger.error)) ?? null);
}

const keep = (account: unknown) =>
  account && isString(account)
    ? secureStore.set(REFUND_ACCOUNT_KEY, account)
    : secureStore.remove(REFUND_ACCOUNT_KEY);

export async function keepRefundAccount({ type, payload }: SeenAction) {
  // Older versions kept the account in the state itself.
  if (type === STORE_REHYDRATE) await keep(accountIn(payload?.main));
  if (type === ORDER.SAVE_PREFERENCES && payload.key === 'account_number') await keep(payload.val);
  if (type === USER.LOGOUT) await keep(null);
}
