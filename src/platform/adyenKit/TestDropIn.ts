/*
 * Simulates Adyen's drop-in: a list of methods, a sheet for the chosen one, then a submission to
 * the host's handlers or, with a session, straight to the provider. Part payments run in a loop. A
 * gift card that falls short opens an order, the host calls goOnWith with that order, and the list
 * returns for the rest. The fields hold the open dialog's closer, the methods on offer and the
 * current order, so one instance serves one checkout.
 */
import type { PaymentMethod, SessionsResult } from '@adyen/react-native';
import { noop } from 'es-toolkit';
import { ADYEN_CANCELED } from '@/platform/adyen/types';
import { showSystemDialog } from '@/platform/browser/systemDialog';
import { callProvider, minorAmountText } from '@/platform/browser/testPayment';
import { showTestSheet } from '@/platform/browser/testSheet';
import type {
  Balance,
  CheckoutHostProps,
  Order,
  PaymentAction,
  PaymentMethodsResponse,
  StoredPaymentMethod,
} from './types';

const GIFT_CARD = 'giftcard';

/** Plays the SDK's screens with system dialogs, and is the component that the host's handlers get. */
export class TestDropIn {
  private close = noop;
  private order?: Order;

  constructor(
    private readonly host: CheckoutHostProps,
    private methods: PaymentMethodsResponse,
  ) {}

  /**
   * A type that is not among the offered methods, such as "dropin", opens the list. Stored methods
   * are not searched.
   */
  start(type: string) {
    const method = this.methods.paymentMethods.find((offered) => offered.type === type);
    if (method) this.ask(method);
    else this.list();
  }

  /**
   * Leaving the order out forgets the earlier one, so the whole amount is due again.
   */
  goOnWith(methods: PaymentMethodsResponse, order?: Order) {
    this.methods = methods;
    this.order = order;
    this.list();
  }

  hide() {
    this.close();
  }

  /** The bank asks nothing more than the sheet did. */
  handle({ paymentData }: PaymentAction) {
    this.host.onAdditionalDetails?.({ details: { redirectResult: paymentData } }, this);
  }

  /**
   * The order's remainder goes before the configured amount: of 5000 with 3000 remaining, 3000 is
   * due.
   */
  private get due() {
    return this.order?.remainingAmount ?? this.host.config.amount ?? { value: 0, currency: '' };
  }

  private list() {
    const { paymentMethods, storedPaymentMethods = [] } = this.methods;
    const removable = this.host.config.dropin?.showRemovePaymentMethodButton ? storedPaymentMethods : [];
    this.close = showSystemDialog({
      title: 'Adyen · Drop-in',
      message: minorAmountText(this.due.value, this.due.currency),
      asSheet: true,
      buttons: [
        ...[...storedPaymentMethods, ...paymentMethods].map((method) => ({
          text: method.name,
          onPress: () => this.ask(method),
        })),
        ...removable.map((method) => ({
          text: `Remove ${method.name}`,
          destructive: true,
          onPress: () => this.remove(method),
        })),
        { text: 'Cancel', onPress: () => this.cancel() },
      ],
      onDismiss: () => this.cancel(),
    });
  }

  /**
   * The host decides on the removal. The first callback lists the methods without this one and
   * keeps the order, while the second brings the old list back.
   */
  private remove(method: StoredPaymentMethod) {
    const storedPaymentMethods = this.methods.storedPaymentMethods?.filter(({ id }) => id !== method.id);
    this.host.config.dropin?.onDisableStoredPaymentMethod?.(
      method,
      () => this.goOnWith({ ...this.methods, storedPaymentMethods }, this.order),
      () => this.list(),
    );
  }

  private ask({ type, name }: PaymentMethod) {
    const summary = `${name}: ${minorAmountText(this.due.value, this.due.currency)}`;
    this.close = showTestSheet({ provider: 'Adyen', summary }, (decision) => {
      if (decision === 'cancel') return this.cancel();
      // The sheet does not wait for the submission, so a rejection, as from a failed balance
      // check, has to be turned into an error for the host here.
      this.submit({ type, decision }).catch((error) =>
        this.host.onError({ message: String(error), errorCode: 'unknown' }, this),
      );
    });
  }

  /**
   * Settles what to pay before the host hears of it. With a session the provider is called
   * directly and the result goes to onComplete, so onSubmit is not used.
   */
  private async submit(paymentMethod: { type: string; decision: string }) {
    const { session, config, onSubmit, onComplete } = this.host;
    if (session) {
      const request = { id: session.id, paymentMethod };
      return onComplete?.(await callProvider<SessionsResult>('/adyen/sessions/payments', request), this);
    }

    const data = { paymentMethod, returnUrl: config.returnUrl };
    let amount = this.due;
    const partial = config.partialPayment;
    if (partial && paymentMethod.type === GIFT_CARD) {
      // The promise's resolve and reject serve as the host's two callbacks.
      const { balance } = await new Promise<Balance>((...ends) => partial.onBalanceCheck(data, ...ends));
      // Only a card that cannot cover the sum needs an order. With 5000 due and a balance of 2000,
      // an order is requested and 2000 submitted; with a balance of 5000 the full sum goes out as
      // it is.
      if (balance && balance.value < amount.value) {
        // A second gift card joins the order that is already open.
        this.order ??= await new Promise<Order>((...ends) => partial.onOrderRequest(...ends));
        amount = balance;
      }
    }
    // The amount travels only with an order. Without one the whole configured amount is meant.
    onSubmit?.({ ...data, ...(this.order && { order: this.order, amount }) }, this);
  }

  /**
   * An open order is cancelled before the error is reported. The component given for that ignores
   * balances and orders, as the checkout ends here.
   */
  private cancel() {
    const component = { hide: () => this.hide(), provideBalance: noop, provideOrder: noop };
    if (this.order) this.host.config.partialPayment?.onOrderCancel(this.order, false, component);
    this.host.onError({ message: 'Payment canceled by shopper', errorCode: ADYEN_CANCELED }, this);
  }
}
