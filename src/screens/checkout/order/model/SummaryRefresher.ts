import { isEqual } from 'es-toolkit';
import type { OrderSummaryRequest } from '@/api/wire/checkout';
import { toast } from '@/runtime/toast';
import { cartActions } from '@/store/cart/actions';
import { orderActions } from '@/store/order/actions';
import { sameId } from '@/utils/ids';
import { fetchQuote } from './fetchQuote';
import { sendAnalyticsEvent } from './marketing';
import type { Order } from './Order';
import type { OrderSession } from './OrderSession';
import { summaryRequest } from './requests';
import type { OrderState, Quote } from './state';

type RefreshOptions = {
  /** The shown summary stays while the new one is awaited. */
  preserveSummary?: boolean;
  /** Takes over when the server turns the request down, in place of the second try. */
  onRefused?: () => void;
};

export const WITHOUT_CODE = { promocode: null, uncheck_promocode: true, adding_promo: false } as const;

/** Keeps the order priced. Refreshes may overlap, and only the newest one reports. */
export class SummaryRefresher {
  private newest = 0;
  private asked?: OrderSummaryRequest;

  constructor(
    private readonly session: OrderSession,
    private readonly isInFront: () => boolean,
  ) {}

  /** Refreshes unless the order is as it was last asked about. */
  follow() {
    if (!isEqual(summaryRequest(this.session.order), this.asked)) this.updateOrderSummary();
  }

  /** Asks again for a summary that could not be had. */
  retry() {
    if (this.session.order.hasFailedSummary()) this.updateOrderSummary();
  }

  /** Makes a change, and prices the order that results. */
  updateOrderSummary(changes: Partial<OrderState> = {}, options: RefreshOptions = {}) {
    const { session } = this;
    const order = session.order.with(changes);
    const request = summaryRequest(order);
    const number = ++this.newest;
    const hidden = options.preserveSummary ? {} : { quote_outdated: true, duties_calculated: false };
    this.asked = request;
    session.change({ ...changes, ...hidden, order_summary_loading: true });
    void session.track(this.run(order, request, () => number === this.newest && session.isOpen, options));
  }

  private async run(
    order: Order,
    wanted: OrderSummaryRequest,
    isNewest: () => boolean,
    { onRefused }: RefreshOptions,
  ) {
    const { dispatch, change } = this.session;
    const price = async (request: OrderSummaryRequest) => ({
      request,
      answer: await dispatch(orderActions.getOrderSummary(request, true)),
    });

    try {
      const request = await this.withOfferedGift(wanted);
      let refusal: unknown;
      const priced = await price(request).catch((error) => {
        refusal = error;
        if (!isNewest() || !this.isInFront()) throw error;
        if (!onRefused)
          return price({ ...request, code: undefined, gift: undefined, use_ostrel_club: false });
        toast(error);
        onRefused();
        throw error;
      });
      if (!isNewest()) return;
      const quote = await fetchQuote(dispatch, order, priced);
      if (!isNewest()) return;

      const hasLostExtras =
        refusal !== undefined && Boolean(request.code || request.gift || request.use_ostrel_club);
      if (hasLostExtras) toast(refusal);
      this.apply(quote, hasLostExtras ? { ...(request.code && WITHOUT_CODE), use_oc_points: false } : {});
    } catch (error) {
      if (!isNewest()) return;
      if (this.isInFront()) toast(error);
      change({ order_summary_loading: false });
    }
  }

  private async withOfferedGift(request: OrderSummaryRequest) {
    // The answer also prices the gift wrap card, but only an order with a gift depends on it.
    const action = cartActions.getGiftInfo(request.country_id ?? '', Boolean(request.gift));
    const info = await this.session.dispatch(action);
    return Number(info?.is_available) ? request : { ...request, gift: undefined };
  }

  private apply(quote: Quote, changes: Partial<OrderState>) {
    const { session } = this;
    const remembered = quote.deliveryTypes.find(({ id }) =>
      sameId(id, session.preferences.delivery_method_id),
    );
    session.change({
      quote,
      quote_outdated: false,
      order_summary_loading: false,
      delivery_method_id: session.order.state.delivery_method_id ?? remembered?.id ?? null,
      ...changes,
    });
    void sendAnalyticsEvent(session, 'summary');
  }
}
