/*
 * Derives what the checkout shows and checks from three sources: the shopper's state, the inputs
 * read from the store, and the fixed params. Most answers build on each other: the address gives
 * the country, which gives the currency and payment methods, while the quote gives the deliveries
 * and, with the chosen one's price, the summary and totals. Nothing is cached, so each call works
 * from this snapshot, and a change means calling with() and using the order it returns.
 */
import type { WireAddress } from '@/api/wire/account';
import type { CartCounts, WireDeliveryType } from '@/api/wire/checkout';
import { canBuyWku, getWkuItems } from '@/components/order/cart-lines/giftCardLines';
import { calculateSummary } from '@/components/order/helper/calculateSummary';
import { config } from '@/config/config';
import { CONSTANTS, constants } from '@/config/constants';
import type { Due } from '@/payments/ordering/questions';
import { listItems } from '@/utils/data/emptyList';
import { type Id, includesId, sameId } from '@/utils/data/ids';
import { addMoney, subtractMoney } from '@/utils/numbers/money';
import type { OrderInputs, OrderParams } from './inputs';
import { getTotalUsedAmount } from './prepaidCards';
import type { AppliedCode, OrderState } from './state';
import { summaryRecord } from './summaryRecord';

export const COD: string = CONSTANTS.PAYMENT_COD.NAME;
export const PREPAID: string = CONSTANTS.PAYMENT_WKU.NAME;

/** The order at one moment, and all that follows from it. It never changes: the checkout makes a new one. */
export class Order {
  constructor(
    readonly state: OrderState,
    readonly inputs: OrderInputs,
    readonly params: OrderParams,
  ) {}

  /**
   * The merge is shallow: a key that is present replaces the old value even when it is undefined
   * or null, and nested objects are replaced whole.
   */
  with(changes: Partial<OrderState>) {
    return new Order({ ...this.state, ...changes }, this.inputs, this.params);
  }

  getAddressBook = () => listItems(this.inputs.userAddresses);

  getCurrentAddress(): WireAddress {
    if (!this.inputs.isLoggedIn) return { ...this.state.unlogged_address };
    // A missing match gives an empty object, so callers can read fields without a null check and
    // tell a missing address by its undefined id.
    return this.getAddressBook().find(({ id }) => sameId(id, this.state.address_id)) ?? {};
  }

  /** A list is missing without which no address can be chosen or typed. */
  lacksAddressData() {
    const { isLoggedIn, userAddresses, countries, countriesForDelivery, usStates, canadianStates } =
      this.inputs;
    // Shoppers who are logged in pick from their address book, while guests type an address and
    // need the state lists instead.
    const own = isLoggedIn ? [userAddresses] : [usStates, canadianStates];
    return [countries, countriesForDelivery, ...own].some((list) => list.length === 0);
  }

  /**
   * An empty string counts as no country too, so it falls through to the store's country and then
   * to undefined.
   */
  getCountryId = () => this.getCurrentAddress().country_id || this.inputs.countryId || undefined;
  getCountry = () => this.inputs.countries.find(({ country_id }) => country_id === this.getCountryId());
  getCurrencyId = () => this.getCountry()?.currency_id ?? this.inputs.currencyId;
  isDeliveryToEu = () => Boolean(this.getCountry()?.is_eu);
  isCountryWith = (feature: 'FV' | 'PSR' | 'GIFT', countryId = this.getCountryId()) =>
    constants.COUNTRIES_WITH[feature].includes(countryId ?? '');

  getDeliveryCountries = () =>
    this.inputs.countriesForDelivery.filter(
      ({ country_id }) => !this.params.isPsrCart || this.isCountryWith('PSR', country_id),
    );

  isDeliverable = () =>
    this.getDeliveryCountries().some(({ country_id }) => country_id === this.getCountryId());
  offersInvoice = () => config.app.invoice.show && !this.isOnlyWku() && this.isCountryWith('FV');

  /**
   * A line without a count entry counts as one piece.
   */
  countOf = (id: Id) => this.state.order_cart_counts.find(({ towar_id }) => sameId(towar_id, id))?.count ?? 1;

  getCartItems = (): CartCounts =>
    Object.fromEntries(this.state.order_cart.map(({ towar_id }) => [towar_id, this.countOf(towar_id)]));

  getWkuItems() {
    if (this.params.isPsrCart || !config.app.wku.enabled) return [];
    const cards = this.inputs.virtualGiftCards.filter(({ wku_id }) =>
      includesId(this.params.wku_ids, wku_id),
    );
    return getWkuItems(cards, this.state.wku_prod, this.getCurrencyId());
  }

  hasWku = () => this.getWkuItems().length > 0;
  isOnlyWku = () => this.state.order_cart.length === 0 && this.hasWku();
  isEmpty = () => this.state.order_cart.length === 0 && !this.hasWku();

  /** Gift wrap and promo codes are for new products only. */
  hasNewProducts = () => !this.params.isPsrCart && !this.isOnlyWku();

  getDeliveryTypes = () => this.state.quote?.deliveryTypes ?? [];

  getCurrentDelivery(): Partial<WireDeliveryType> | undefined {
    const types = this.getDeliveryTypes();
    // An order of gift cards alone ignores the chosen delivery method: it goes by email where the
    // country allows buying them, and otherwise takes the first quoted type, if there is one.
    if (this.isOnlyWku())
      return canBuyWku(this.getCountryId()) ? { id: constants.DELIVERY_METHODS.EMAIL } : types[0];
    return types.find(({ id }) => sameId(id, this.state.delivery_method_id));
  }

  priceOf = (type?: Partial<WireDeliveryType>) =>
    this.state.payment_method_id === COD ? type?.price_cod : type?.price;

  /** Only some deliveries collect cash, and none may do so at a price that the shopper has not seen. */
  suitsPayment(deliveryId: Id) {
    if (this.state.payment_method_id !== COD) return true;
    const type = this.getDeliveryTypes().find(({ id }) => sameId(id, deliveryId));
    // A delivery that is not in the quote does not count as lacking a price. Before the first
    // quote, the list of cash deliveries alone decides.
    const lacksPrice = type && type.price_cod === undefined;
    return includesId(constants.DELIVERY_METHODS.FOR_COD, deliveryId) && !lacksPrice;
  }

  isLockerDelivery = () => sameId(this.getCurrentDelivery()?.id, constants.DELIVERY_METHODS.INPOST);
  isPickUp = () => Boolean(this.getCurrentDelivery()?.is_personal);

  getCurrentShop() {
    const { shops } = this.inputs;
    return shops.find(({ id }) => sameId(id, this.state.delivery_shop_id)) ?? shops[0];
  }

  /** The latest summary, even while a newer one is awaited. */
  getLastSummary() {
    const { quote } = this.state;
    // The delivery price is looked up now, not stored with the quote, so the record follows the
    // present delivery and payment choice.
    return quote && summaryRecord(quote.answer, this.priceOf(this.getCurrentDelivery()));
  }

  getLastTotal = () => this.getLastSummary()?.totalPrice ?? 0;

  /** The total without duties; 0 while no summary prices the order as it stands. */
  getCurrentSummary = () => (this.state.quote_outdated ? 0 : this.getLastTotal());

  /**
   * A failed refresh ends the loading but leaves the quote outdated, and this pair is what is read
   * here. A refresh that kept a current summary on show does not count when it fails.
   */
  hasFailedSummary = () => this.state.quote_outdated && !this.state.order_summary_loading;

  /**
   * A zero falls back as well, to the sum worked out from the cart lines.
   */
  getValueWithoutGift = () =>
    this.getLastSummary()?._without_gift ||
    calculateSummary(this.state.order_cart, this.state.order_cart_counts);

  needsDuties = () =>
    Boolean(this.state.quote?.answer.show_calculate_duties_button) && !this.state.duties_calculated;

  /** The amounts as the shopper sees them. */
  getOrderInfo() {
    const summary = this.state.quote_outdated ? null : this.getLastSummary();
    // Duties stay at zero until the shopper has had them calculated. With a total of 300 and
    // duties of 40, the order shows 300 before that and 340 after.
    const duties = this.needsDuties() ? 0 : (summary?._duties ?? 0);
    const wkuUsed = getTotalUsedAmount(this.state.prepaid_cards);
    // The totalPrice must follow the spread, as it replaces the summary's own total without
    // duties.
    return { ...summary, duties, wkuUsed, totalPrice: addMoney(summary?.totalPrice, duties) };
  }

  /** What the summary shows as left to pay after gift cards. It shows nothing during a refresh. */
  getShownDue(): Due | undefined {
    const { totalPrice, wkuUsed, currency } = this.getOrderInfo();
    // A total of 340 with 100 on gift cards leaves 240. Cards that cover everything leave an
    // amount of 0, which is still shown, unlike a total of 0.
    if (this.state.order_summary_loading || !currency || totalPrice === 0) return undefined;
    return { amount: subtractMoney(totalPrice, wkuUsed), currency };
  }

  getPaymentMethods = () => this.state.paymentMethods[this.getCountryId() ?? ''] ?? [];
  findPayment = (key: string | null) => this.getPaymentMethods().find((method) => method.getId() === key);
  getCurrentPayment = () => this.findPayment(this.state.payment_method_id);

  getEarlierOnlineMethod() {
    const key = this.state.prev_payment_method_id;
    // Cash on delivery is not an online method, so it gives null and the shopper has to choose
    // again.
    return key === COD ? null : key;
  }

  /** Whether an online method can pay this order. */
  offersPayment(key: string | null) {
    // Without a quote both lists are empty and nothing is offered. A method on both lists counts
    // as disabled.
    const { enabled_methods = [], disabled_methods = [] } = this.state.quote?.payment_methods ?? {};
    if (!key || !enabled_methods.includes(key) || disabled_methods.includes(key)) return false;
    return Boolean(this.findPayment(key)?.isAvailable(null, this.getLastTotal()));
  }

  /** Undefined until that can be told. A record that is being loaded again still counts. */
  isCodEnabled() {
    const [cod, total] = [this.findPayment(COD), this.getLastTotal()];
    // No total or no method list for the country means that it is too early to tell, which callers
    // must keep apart from a refusal.
    if (total <= 0 || !this.state.paymentMethods[this.getCountryId() ?? '']) return undefined;
    if (!cod || this.isOnlyWku() || !cod.isAvailable(null, total)) return false;
    // An available method that is neither ready nor loaded before gives undefined, not false.
    return cod.isReady() || Boolean(cod.db_data) || undefined;
  }

  /**
   * Here an undecided answer counts as no.
   */
  isCod = () => this.state.payment_method_id === COD && Boolean(this.isCodEnabled());

  /** The new-customer code. */
  getPromocode10Perc() {
    const [first] = this.inputs.promoCodes;
    // Only the first code is looked at, and its name needs white space on both sides of the
    // figure: "Get 10% off" matches, "10% off" does not. The discount may be a number or numeric
    // text.
    return first && /\s10%\s/.test(first.name ?? '') && Number(first.discount) === 10 ? first : undefined;
  }

  getCurrentPromocode(): AppliedCode | undefined {
    const { promocode, user_promocode, uncheck_promocode } = this.state;
    if (this.params.isPsrCart) return undefined;
    const chosen = [...this.inputs.promoCodes, user_promocode].find((own) => own?.code === promocode);
    // The new-customer code applies by itself when the chosen code is not found, until
    // uncheck_promocode is set.
    const applied = chosen ?? (uncheck_promocode ? undefined : this.getPromocode10Perc());
    return applied && { code: applied.code, discount: applied.discount };
  }

  getPromocodeString() {
    const code = this.getCurrentPromocode()?.code;
    // An order of gift cards alone leaves out the new-customer code but keeps any other.
    return this.isOnlyWku() && code === this.getPromocode10Perc()?.code ? undefined : code;
  }
}
