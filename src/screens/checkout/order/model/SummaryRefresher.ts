import { isEqual } from 'es-toolkit';
import type { OrderSummaryRequest } from '@/api/wire/checkout';
import { toast } from '@/runtime/toast';
import { cartActions } from '@/store/cart/actions';
import { orderActions } from '@/store/order/actions';
import { sameId } from '@/utils/data/ids';
import { fetchQuote, type Priced } from './fetchQuote';
import { sendAnalyticsEvent } from './marketing';
import type { Order } from './Order';
import type { OrderSession } from './OrderSession';
import { summaryRequest } from './requests';
import type { OrderState } from './state';

type RefreshOptions = {
  /** The shown summary stays while the new one is awaited. */
  preserveSummary?: boolean;
  /** Takes over when the server turns the request down, in place of the second try. */
  onRefused?: () => void;
};

export const WITHOUT_CODE = { promocode: null, uncheck_promocode: true, adding_promo: false } as const;

/** Keeps the order priced. Refreshes may overlap, and only the newest one reports. */
export class SummaryRefresher {
  /** The newest refresh's request, which is also what tells that refresh from the others. */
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
    const hidden = options.preserveSummary ? {} : { quote_outdated: true, duties_calculated: false };
    this.asked = request;
    session.change({ ...changes, ...hidden, order_summary_loading: true });
    void session.track(this.refresh(order, request, options).catch((error) => this.fail(request, error)));
  }

  private isNewest = (wanted: OrderSummaryRequest) => wanted === this.asked && this.session.isOpen;

  private async refresh(order: Order, wanted: OrderSummaryRequest, { onRefused }: RefreshOptions) {
    const request = await this.withOfferedGift(wanted);
    const first = await this.price(request).catch((refusal: unknown) => ({ refusal }));
    if (!this.isNewest(wanted)) return;
    if ('answer' in first) return this.complete(order, wanted, first);

    if (!this.isInFront()) throw first.refusal;
    if (onRefused) {
      toast(first.refusal);
      return onRefused();
    }
    const second = await this.price({ ...request, code: undefined, gift: undefined, use_ostrel_club: false });
    if (!this.isNewest(wanted)) return;
    if (request.code || request.gift || request.use_ostrel_club) toast(first.refusal);
    return this.complete(order, wanted, second, { ...(request.code && WITHOUT_CODE), use_oc_points: false });
  }

  private async price(request: OrderSummaryRequest): Promise<Priced> {
    return { request, answer: await this.session.dispatch(orderActions.getOrderSummary(request, true)) };
  }

  private async withOfferedGift(request: OrderSummaryRequest) {
    // The answer also prices the gift wrap card, but only an order with a gift depends on it.
    const action = cartActions.getGiftInfo(request.country_id ?? '', Boolean(request.gift));
    const info = await this.session.dispatch(action);
    return info?.is_available ? request : { ...request, gift: undefined };
  }

  private async complete(
    order: Order,
    wanted: OrderSummaryRequest,
    priced: Priced,
    changes?: Partial<OrderState>,
  ) {
    const { session } = this;
    const quote = await fetchQuote(session.dispatch, order, priced);
    if (!this.isNewest(wanted)) return;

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

  private fail(wanted: OrderSummaryRequest, error: unknown) {
    if (!this.isNewest(wanted)) return;
    if (this.isInFront()) toast(error);
    this.session.change({ order_summary_loading: false });
  }
}
