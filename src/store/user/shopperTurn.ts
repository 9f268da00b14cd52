import { USER } from '@/store/actionTypes';
import type { SeenAction } from '@/store/effects/seenAction';
import type { UserRecord } from './reducer';

let turn = 0;

/** A login or a logout ends one shopper's turn at the device and begins another's. */
export function noteChangeOfShopper({ type, payload }: SeenAction, before: UserRecord) {
  if (type === USER.LOGIN ? payload.authenticated : type === USER.LOGOUT && before.authenticated) turn += 1;
}

/** Call it when a request begins. What it gives tells whether the answer still finds the same shopper. */
export function watchShopper() {
  const began = turn;
  return () => turn === began;
}
