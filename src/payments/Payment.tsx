import type { ReactNode } from 'react';
import type { CheckoutData } from '@/api/records/payment';
import type { WirePaymentMethod } from '@/api/wire/checkout';
import { getFullUrl } from '@/config/fullUrl';
import { humanize } from '@/i18n/keys';
import { getTranslatedOrNot, hasTranslation, translateDynamic } from '@/i18n/translate';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { isDevMode } from '@/runtime/devMode';
import { orderActions } from '@/store/order/actions';
import { getStore } from '@/store/store';
import { DEBUG, getGlobalMe, setGlobalMe } from '@/utils/log/debug';
import { Logger } from '@/utils/log/logger';
import { type Amount, addMoney, moneyText, toMinor } from '@/utils/numbers/money';
import { Attempt, type PaymentHandler, type PaymentValue } from './attempt';
import { currenciesOf, entryAllows, recordAllows } from './availability';
import { type PaymentRowProps, type PaymentView, PaymentWrapper } from './PaymentWrapper';
import { entryOf } from './table/payments';
import type { PaymentEntry } from './table/types';
import { fake_order_data, withTestPayUrl } from './testCheckout';

type Listeners = { ready: (isReady: boolean) => void; error: (error: string) => void };
type ListenerKind = keyof Listeners;

/** A way of paying: it loads its record from the server, says where it is offered, and takes payments. */
export abstract class Payment {
  readonly config: PaymentEntry;
  name?: string;
  is_ready: boolean;
  error: string | null = null;
  disabled = false;
  db_data?: Partial<WirePaymentMethod>;
  /** The country or currency that `isAvailable` was last given. */
  protected _last_country_id?: string;
  /** By identity: the text that a listener was registered under, or else the listener itself. */
  private readonly listeners: { [Kind in ListenerKind]: Map<unknown, Listeners[Kind]> } = {
    ready: new Map(),
    error: new Map(),
  };

  constructor(readonly id: string) {
    this.config = entryOf(id);
    this.name = this.config.name;
    this.is_ready = !this.config.db_code_id;
  }

  /** Runs the provider's flow, which ends in a report to the attempt. A throw or a rejection is a failure. */
  protected abstract proceedCheckout(checkout: CheckoutData, attempt: Attempt): void | Promise<void>;

  /** Whether this build has the SDK and the keys that the method needs. */
  protected isConfigured() {
    return true;
  }

  /** Runs at every reset. */
  protected init() {
    this.expose(this.id);
  }

  /** The developer tools get the method's operations and never the method, whose entry holds keys. */
  protected expose(name: string) {
    const { id } = this;
    setGlobalMe({ id, test: this.test.bind(this), isAvailable: this.isAvailable.bind(this) }, name);
  }

  /** Loads the record again. Naming the country or currency here spares `isAvailable` a second load. */
  prepare(code?: string | null) {
    if (code) this._last_country_id = code;
    this.reset(true);
    return this;
  }

  reset(reload = false) {
    if (reload || this.error) {
      this.is_ready = false;
      this.error = null;
      void this.loadData();
    }
    this.init();
  }

  async loadData() {
    const code = this.config.db_code_id;
    // A method that this build never offers has no use for its record.
    if (code && entryAllows(this.config)) {
      this.is_ready = false;
      try {
        const request = orderActions.getPaymentMethodInfo(code, this._last_country_id, true);
        this.db_data = await getStore().dispatch(request);
      } catch (error) {
        return this.throwError(error);
      }
    }
    this.setReady();
  }

  setReady() {
    this.is_ready = !this.error;
    for (const listener of [...this.listeners.ready.values()]) listener(this.is_ready);
  }

  throwError(error: unknown) {
    const text = String(error);
    this.error = text;
    for (const listener of [...this.listeners.error.values()]) listener(text);
  }

  addListener<Kind extends ListenerKind>(kind: Kind, listener: Listeners[Kind], identity?: string) {
    const key = identity ?? listener;
    if (!this.listeners[kind].has(key)) this.listeners[kind].set(key, listener);
    return () => void this.listeners[kind].delete(key);
  }

  removeListener<Kind extends ListenerKind>(kind: Kind, identity: Listeners[Kind] | string) {
    this.listeners[kind].delete(identity);
  }

  /** Every ready listener hears at once when the method is ready or holds a record. */
  onReady(listener: Listeners['ready'], identity?: string) {
    const remove = this.addListener('ready', listener, identity);
    if (this.is_ready || this.db_data) this.setReady();
    return remove;
  }

  onError(listener: Listeners['error'], identity?: string) {
    const remove = this.addListener('error', listener, identity);
    if (this.error) this.throwError(this.error);
    return remove;
  }

  disable() {
    this.disabled = true;
  }

  /**
   * `code` is a country or a currency. It is remembered, and a new one reloads the record. The total is not, as
   * several screens share a method: without one, the amount rules do not apply.
   */
  isAvailable(code?: string | null, total?: Amount): boolean {
    if (code && code !== this._last_country_id) this.prepare(code);
    return (
      !this.error &&
      !this.disabled &&
      entryAllows(this.config, this._last_country_id) &&
      recordAllows(this.db_data, total) &&
      this.isConfigured()
    );
  }

  /** Takes one order's payment, and calls exactly one of the handlers, once. */
  initCheckout(
    checkout: CheckoutData,
    onSuccess?: PaymentHandler,
    onCancel?: PaymentHandler,
    onFailed = onCancel,
  ) {
    const handlers = { success: onSuccess, cancel: onCancel, failed: onFailed };
    const attempt = new Attempt((outcome, value) => {
      if (outcome === 'success' && !attempt.isInDoubt && this.config.play_haptic) playHaptic('success');
      this._finishPaymentAndReset(value, handlers[outcome]);
    });
    if (!this.isAvailable()) return attempt.onPaymentCancel(this.error);
    const proceed = async () => this.proceedCheckout(checkout, attempt);
    proceed().catch((error) =>
      attempt.isOver ? Logger.error(error) : attempt.onPaymentFailed(String(error)),
    );
  }

  protected _finishPaymentAndReset(value: PaymentValue, handler?: PaymentHandler) {
    this.reset();
    handler?.(value);
  }

  /** The device turned out unable to pay: the method goes into error, and the checkout fails. */
  protected refuse(attempt: Attempt, reason: string) {
    this.throwError(reason);
    attempt.onPaymentFailed(reason);
  }

  /** A text with two decimals, or a whole number of minor units. */
  getTotalAmount(amount: Amount, delivery: Amount, minorUnits?: false): string;
  getTotalAmount(amount: Amount, delivery: Amount, minorUnits: true): number;
  getTotalAmount(amount: Amount, delivery: Amount, minorUnits = false) {
    const total = addMoney(amount, delivery);
    return minorUnits ? toMinor(total) : moneyText(total);
  }

  getId = () => this.id;
  getPaymentId = () => this.db_data?.id;
  getCountries = () => this.config.countries ?? [];
  getCurrencies = () => currenciesOf(this.config);
  getInfoKey = () => this.db_data?.extra_info || this.config.show_info || null;
  getInfoTranslationKey = () => this.db_data?.extra_info_key || null;
  isReady = () => this.is_ready;
  isDev = () => Boolean(this.config.dev_only);
  isHidden = () => Boolean(this.config.hidden);
  isVisible = () => !this.isHidden();
  isTest = () => Boolean(this.config.config?.is_test);
  isReadyToDisplay = () => !this.disabled && (!this.config.db_code_id || Boolean(this.db_data?.name));

  getOrd() {
    const position = getStore().getState().order.payment_methods.sort_order?.indexOf(this.id) ?? -1;
    return position >= 0 ? position : (this.config.ord ?? 0);
  }

  getName() {
    const name = this.name ?? this.id;
    const key = `payments.${name}`;
    const serverName = this.db_data?.name;
    if (serverName !== 'BLIK' && hasTranslation(key)) return translateDynamic(key);
    if (serverName) return getTranslatedOrNot(serverName);
    // Under keys of their own, these cannot hide the name that an order's record gives its method.
    const unnamed = `payments.unnamed.${name}`;
    return hasTranslation(unnamed) ? translateDynamic(unnamed) : humanize(key);
  }

  getImg() {
    const img = this.config.img ?? (this.db_data?.logo_fn || undefined);
    return typeof img === 'string' ? getFullUrl(img) : img;
  }

  /** A live view: each field is read from the method when it is asked for. */
  toObj(): PaymentView {
    const method = this;
    return {
      id: method.id,
      get payment_id() {
        return method.getPaymentId();
      },
      get name() {
        return method.getName();
      },
      get img() {
        return method.getImg();
      },
    };
  }

  /** The method's option row. Drawing it starts no request. */
  render<Built extends object>(row: PaymentRowProps<Built> = {}): ReactNode {
    if (!this.isAvailable() || this.isHidden()) return null;
    return <PaymentWrapper key={this.id} owner={this} {...row} />;
  }

  /** A developer's checkout, whose outcome is only logged. */
  test(amount?: number, checkout = fake_order_data, extra?: Partial<CheckoutData>) {
    if (!isDevMode() && !DEBUG) return;
    const testAmount = amount || Number(getGlobalMe('test_amount')) || this._getTestAmount();
    const log = (outcome: string) => (value: PaymentValue) => Logger.log(`[${this.id}] ${outcome}`, value);
    const data = withTestPayUrl({ ...checkout, amount: testAmount, ...extra });
    this.initCheckout(data, log('success'), log('cancel'), log('failure'));
  }

  protected _getTestAmount() {
    return 0.2;
  }
}
