/*
 * Turns the shopper's choices about codes, club points and duties into changes of the order, most
 * of them through the summary refresher so that the total is priced again. Choosing a code clears
 * the points, and turning points on clears the code.
 */
import { alert } from '@/components/modals/alertShortcuts';
import { getTranslatedOrNot } from '@/i18n/translate';
import { orderActions } from '@/store/order/actions';
import { isNumeric } from '@/utils/data/typeTests';
import { random } from '@/utils/numbers/random';
import { awaitSomeTime } from '@/utils/time/durations';
import type { OrderSession } from './OrderSession';
import { type SummaryRefresher, WITHOUT_CODE } from './SummaryRefresher';

const DUTIES_DELAY_MS = [666, 997] as const;

/** Promo codes, club points and duties. A code and points never apply together. */
export function createDiscounts(session: OrderSession, summary: SummaryRefresher) {
  /** Without `reset`, a chosen code made of digits stays. */
  function cancelPromoCode(reset = false) {
    const { promocode } = session.order.state;
    // With '12345' chosen and no `reset`, that code outlives the spread of `WITHOUT_CODE`;
    // 'WELCOME10' becomes null.
    summary.updateOrderSummary({
      ...WITHOUT_CODE,
      promocode: !reset && isNumeric(promocode) ? promocode : null,
    });
  }

  async function applyOwnPromoCode(typed: string) {
    session.change({ adding_promo: false });
    // Stands when the server answers that the code is not valid. A thrown error replaces it.
    let failure: unknown = 'order.error.promocode_is_invalid';
    try {
      const query = { code: typed.trim(), country_id: session.order.getCountryId() };
      const {
        is_valid,
        code = query.code,
        discount,
      } = await session.dispatch(orderActions.checkPromoCode(query, true));
      if (is_valid)
        return summary.updateOrderSummary({
          promocode: code,
          user_promocode: { code, discount },
          use_oc_points: false,
        });
    } catch (error) {
      failure = error;
    }
    // Reached only after a refusal or an error, as success has returned.
    cancelPromoCode();
    if (session.isOpen) alert(getTranslatedOrNot(failure));
  }

  return {
    cancelPromoCode,
    applyOwnPromoCode: (typed: string) => session.track(applyOwnPromoCode(typed)),
    startAddingOwnPromoCode: () => session.change({ adding_promo: true }),

    switchPromoCode(code: string) {
      if (code === session.order.getCurrentPromocode()?.code) return cancelPromoCode(true);
      summary.updateOrderSummary(
        { promocode: code, adding_promo: false, use_oc_points: false },
        { onRefused: () => cancelPromoCode(true) },
      );
    },

    switchUseOcPoints() {
      const use_oc_points = !session.order.state.use_oc_points;
      // Turning points off spreads `false`, which adds nothing, so the code fields stay untouched.
      summary.updateOrderSummary({ use_oc_points, ...(use_oc_points && WITHOUT_CODE) });
    },

    async calculateDuties() {
      summary.retry();
      await awaitSomeTime(random(...DUTIES_DELAY_MS));
      await session.untilIdle();
      // Duties count as calculated only if the retried summary has left the quote up to date.
      session.change({ duties_calculated: !session.order.state.quote_outdated });
    },
  };
}
