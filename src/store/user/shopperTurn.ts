import { USER } from '@/store/actionTypes';
import type { SeenAction } from '@/store/effects/seenAction';
import type { AppThunk } from '@/store/thunk';
import type { UserRecord } from './reducer';

let turn = 0;
let logouts = 0;
let loginsUnderWay = 0;

/** A login or a logout ends one shopper's turn at the device and begins another's. */
export function noteChangeOfShopper({ type }: SeenAction, before: UserRecord) {
  const isLogout = type === USER.LOGOUT && before.authenticated;
  if (isLogout) logouts += 1;
  if (isLogout || type === USER.LOGIN) turn += 1;
}

/** Call it when a request begins. What it gives tells whether the answer still finds the same shopper. */
export function watchShopper() {
  const began = turn;
  return () => turn === began;
}

/** What it gives tells whether a guest's cart is still at hand: a login takes it over, and a logout leaves it behind. */
export function watchGuestsCart() {
  const before = logouts;
  return () => logouts === before;
}

/** The server knows of a login before the app does. */
export const isLoggingIn = () => loginsUnderWay > 0;

export const asLogin =
  <Result>(request: AppThunk<Result>): AppThunk<Result> =>
  (dispatch) => {
    loginsUnderWay += 1;
    return dispatch(request).finally(() => {
      loginsUnderWay -= 1;
    });
  };
