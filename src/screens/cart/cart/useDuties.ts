import { useState } from 'react';
import type { CartLine } from '@/api/records/cart';
import { cartActions } from '@/store/cart/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCountryId } from '@/store/main/selectors';
import { orderActions } from '@/store/order/actions';
import type { AppThunk } from '@/store/thunk';
import type { Amount } from '@/utils/numbers/money';

/** A calculation that failed or found no duties. */
const NONE = -1;

const dutiesOfCart = (): AppThunk<Amount> => async (dispatch, getState) =>
  (await dispatch(cartActions.loadAll())) && getState().cart.duties.total;

const dutiesOfLines =
  (lines: readonly CartLine[]): AppThunk<Amount> =>
  async (dispatch, getState) => {
    const cart = Object.fromEntries(lines.map(({ towar_id, count }) => [towar_id, count]));
    const country_id = selectCountryId(getState()) ?? undefined;
    return (await dispatch(orderActions.getOrderSummary({ country_id, cart })))?.duties;
  };

/** The duties on what is about to be ordered. They are forgotten when `subject`, which names that, changes. */
export function useDuties(subject: string) {
  const dispatch = useAppDispatch();
  const applies = useAppSelector(({ cart }) => cart.duties.show_calculate_button);
  const [duties, setDuties] = useState({ subject, amount: 0, calculating: false });
  if (duties.subject !== subject) setDuties({ subject, amount: 0, calculating: false });

  return {
    hasDuties: applies && duties.amount !== NONE,
    /** 0 while it is not known. */
    dutiesAmount: Math.max(duties.amount, 0),
    calculating: duties.calculating,

    /** Of the given lines, or else of the whole cart. */
    async calculateDuties(lines?: readonly CartLine[]) {
      setDuties({ subject, amount: 0, calculating: true });
      const total = Number(await dispatch(lines ? dutiesOfLines(lines) : dutiesOfCart()));
      const amount = total > 0 ? total : NONE;
      setDuties((now) => (now.subject === subject ? { subject, amount, calculating: false } : now));
    },
  };
}
