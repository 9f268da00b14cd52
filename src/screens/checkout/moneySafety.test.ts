/*
 * Plays random shopping sessions against a sandbox shop, over a line that can refuse, lose, garble
 * or delay orders, and checks that money moves only as the shopper saw and agreed. startShopping
 * builds one session: the app's store and checkouts, and beside them a separate record of presses,
 * sent orders, answers and charges. The steps drive the app and write that record. `finish`
 * settles what is still open, compares the record with the sandbox's payments and returns the
 * broken rules as texts, so an empty list passes.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleCards } from '@sandbox/checkout/prepaidCards';
import { createControl } from '@sandbox/control/client';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { type OrderFate, type SentOrder, unreliableLine } from '@test/unreliableLine';
import { intersection, isEqual, noop } from 'es-toolkit';
import fc from 'fast-check';
import { apiInstance } from '@/api/client/apiInstance';
import { LocalStorage } from '@/config/storage/LocalStorage';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { hasFailed } from '@/payments/ordering/payOrder';
import { acceptsTotal, wantsAnother } from '@/payments/ordering/questions';
import { openTestSheets } from '@/platform/browser/testSheet.fake';
import { cartActions } from '@/store/cart/actions';
import { preferencesActions } from '@/store/main/preferencesActions';
import { userActions } from '@/store/user/actions';
import type { Id } from '@/utils/data/ids';
import { subtractMoney } from '@/utils/numbers/money';
import { createCheckout } from './order/model/createCheckout';
import { readParams } from './order/model/inputs';
import { askServer } from './payment-status/askServer';
import { clearCartData } from './payment-status/clearCartData';
import { payAgain } from './payment-status/payAgain';
import { chooseView, initialStatus, isCashOnDelivery } from './payment-status/statusRules';

// startShopping gives these questions a new implementation for each session, which answers as the
// shopper of that session would.
jest.mock('@/payments/ordering/questions');

const sandbox = setUpSandbox();
/**
 * The cap is in the cart from the start, while the boots come in only through `reopen`.
 */
const [cap, boots] = [sampleProduct('cheap').variantId, sampleProduct('sale').variantId];
const card = sampleCards.large;
const INVOICE = {
  company_name: 'Wilk',
  street: 'Lniana 1',
  zip_code: '00-001',
  city: 'Łódź',
  country_id: 'PL',
};
/**
 * Saved as order preferences after the login and before any checkout opens.
 */
const REMEMBERED = {
  payment_method_id: 'tpay_blik',
  delivery_method_id: 1,
  account_number: 'PL123',
} as const;

async function memberWithCart() {
  Object.assign(sandbox, createControl(sandbox.origin));
  await apiInstance.init();
  // Sessions run one after another in the same process, so what an earlier one stored must not
  // reach the next.
  await LocalStorage.removeItem('recent_orders');
  // Far more than the at most five presses of a session can use up.
  for (const variantId of [cap, boots]) await sandbox.seed('stock', variantId, 1000);
  await sandbox.seed('inCart', cap);
  const store = createTestStore({ user: { country_id: 'PL' } });
  await store.dispatch(userActions.logIn(sampleAccounts.member.email, sampleAccounts.member.password));
  for (const key of ['payment_method_id', 'delivery_method_id', 'account_number'] as const)
    store.dispatch(preferencesActions.saveOrderPreference(key, REMEMBERED[key]));
  return store;
}

/** A shopper at the checkout, and a record of what they saw and agreed to that owes nothing to the app's own. */
async function startShopping() {
  const store = await memberWithCart();
  const sent: SentOrder[] = [];
  /** The amount on screen, and when that checkout was opened. */
  const presses: { seen?: number; openedAt: number }[] = [];
  // Each status screen opened, in order. `finish` expects exactly one for each answered order.
  const statuses: PaymentStatusParams[] = [];
  // `charged` is a list so that an order charged twice shows in its length. An id leaves
  // `declined` again once its payment is approved.
  const [charged, declined] = [[] as number[], new Set<number>()];
  // The broken rules, as texts. Steps add to it and carry on, so one session can report several.
  const wrongs: string[] = [];
  /** Orders at another amount than was on screen: the two that the shopper was told, and whether they agreed. */
  const newTotals = new Map<number, { told: (number | undefined)[]; isAccepted: boolean }>();
  /** When an order's goods were seen to have left the cart. */
  const finished = new Map<number, number>();
  // `saysYes` is the shopper's answer to whatever the app asks, set by each press.
  let [saysYes, hasPriceRisen] = [false, false];
  // `moment` is a counter used as a clock: it goes up when a checkout opens and when goods are
  // seen to leave the cart. Say one opened at 2, its goods left at 3 and another opened at 4:
  // ordering the same goods at 4 is a fresh purchase, but going back to the one from 2 and
  // ordering there is a repeat.
  let [moment, consentedTo] = [0, 0];
  // The status screen now in front, which `payAgain` and `clearCart` work on.
  let status: PaymentStatusParams | undefined;

  const idOf = ({ order }: { order?: { id?: Id } }) => Number(order?.id);
  const linesOf = ({ request }: SentOrder) => Object.keys(request.cart);
  // Finds the press that made an order: a `nip` of '0' leads to the first entry of `presses`.
  const pressOf = ({ request }: SentOrder) => presses[Number(request.invoice?.nip)];
  /** Money may have been taken for goods that were still in the cart when the next order's checkout was opened. */
  const isRepeated = (earlier: SentOrder, next: SentOrder) =>
    earlier.fate !== 'refused' &&
    !declined.has(idOf(earlier)) &&
    (finished.get(idOf(earlier)) ?? moment) >= (pressOf(next)?.openedAt ?? 0) &&
    intersection(linesOf(earlier), linesOf(next)).length > 0;
  // A yes covers as many earlier orders as the question listed. If it listed one while two would
  // be repeated, the next order is still recorded as unasked.
  jest.mocked(wantsAnother).mockImplementation(async (earlier) => {
    consentedTo = saysYes ? earlier.length : 0;
    return saysYes;
  });
  jest.mocked(acceptsTotal).mockImplementation(async (kind, id, seen, due) => {
    newTotals.set(Number(id), { told: [seen.amount, due.amount], isAccepted: saysYes });
    // A no to an online payment means that no money is due for the order, so ordering the goods
    // again is no repeat. After a no of another kind the order still counts.
    if (kind === 'online' && !saysYes) declined.add(Number(id));
    return saysYes;
  });
  const line = unreliableLine((next) => {
    // An order is added to `sent` before it has a fate, so one without a fate is still under way.
    if (sent.some(({ fate }) => !fate)) wrongs.push('two orders under way');
    // An order whose goods were not seen to leave the cart is compared by the present moment,
    // which no opening time exceeds, so it counts as a possible repeat.
    if (sent.filter((earlier) => isRepeated(earlier, next)).length > consentedTo)
      wrongs.push('an unasked second order');
    // Consent is used up by one order; the next one needs its own question.
    consentedTo = 0;
    sent.push(next);
  });

  function openCheckout() {
    const opened = createCheckout(store, readParams(), {
      isInFront: () => true,
      commitGuestForm: noop,
      showInvalidInfo: noop,
      backToCart: noop,
      // `statuses` keeps every outcome for `finish`, while `status` is replaced by each new one.
      openStatus(params) {
        statuses.push(params);
        status = params;
      },
    });
    // `open` starts the checkout and returns the function that closes it.
    return { ...opened, close: opened.open(), openedAt: ++moment };
  }
  // Two checkouts are open from the start, so `back` has somewhere to go even in the first round.
  let beneath: ReturnType<typeof openCheckout> | undefined = openCheckout();
  let checkout = openCheckout();
  await line.settle();

  /** A loader covers the screen while it loads or places the order. */
  const onScreen =
    <Args extends unknown[]>(act: (...args: Args) => unknown) =>
    (...args: Args) => {
      const { loading, waiting_for, placing } = checkout.getOrder().state;
      return loading || waiting_for || placing ? undefined : act(...args);
    };

  // Answers the first open payment sheet, or does nothing if there is none. The line is settled
  // before, so that a sheet on its way can appear, and after, so that the app has dealt with the
  // answer.
  async function decide(decision: 'approve' | 'cancel') {
    await line.settle();
    const [sheet] = openTestSheets;
    if (!sheet) return;
    // The order's id is read from the sheet's text as its first five digits in a row.
    const id = Number(/\d{5}/.exec(sheet.summary));
    if (decision === 'approve') {
      // Compared with false, as an order whose total was never questioned has no entry and may be
      // paid.
      if (newTotals.get(id)?.isAccepted === false) wrongs.push('a payment after a no');
      charged.push(id);
      declined.delete(id);
    } else declined.add(id);
    sheet.decide(decision);
    await line.settle();
  }

  // The names and arguments here define the `Step` type below. Each step reads `checkout` when it
  // runs, and so follows `reopen` and `back`.
  const steps = {
    delivery: onScreen((id: number) => checkout.setDeliveryType(id)),
    method: onScreen((key: string) => checkout.setPaymentMethod(key)),
    paymentType: onScreen((side: 'cod' | 'online') => checkout.switchPaymentType(side)),
    code: onScreen(() => checkout.switchPromoCode('BIRTHDAY15')),
    points: onScreen(() => checkout.switchUseOcPoints()),
    count: onScreen((count: number) => checkout.lines.changeCount({ towar_id: cap }, count)),
    gift: onScreen(() => store.dispatch(cartActions.setGift({ addr_to: 1, gift_note: 'For you' }))),
    giftCard: onScreen(async (amount: number) => {
      await Promise.all([checkout.giftCards.checkAndSaveCard(card.number, card.pin), line.settle()]);
      checkout.giftCards.saveAmount(card.number, amount);
    }),

    press: onScreen((fate: OrderFate, answer: boolean) => {
      const order = checkout.getOrder();
      const { totalPrice, wkuUsed } = order.getOrderInfo();
      const isShown = totalPrice > 0 && !order.state.order_summary_loading;
      // While no total is on screen this stays undefined. `finish` then expects the app to have
      // asked about the real total, with undefined as the amount seen.
      const seen = isShown ? subtractMoney(totalPrice, wkuUsed) : undefined;
      // `push` returns the new length, so the first press gets number 0.
      const press = presses.push({ seen, openedAt: checkout.openedAt }) - 1;
      // The invoice carries the press's number to the request.
      checkout.saveInvoiceData({ ...INVOICE, nip: String(press) });
      // Set before the order is placed, because the questions and the sending happen during it.
      [line.orderFate, saysYes] = [fate, answer];
      // Not awaited, so that later steps can happen while the order is under way.
      void checkout.placeOrder(noop);
    }),

    decide,
    async payAgain(decision: 'approve' | 'cancel') {
      const method = checkout.getOrder().findPayment(String(status?.payment_method_id));
      // Paying again needs a status screen, a payment method that the checkout still finds, and no
      // sheet already open.
      if (!status || !method || openTestSheets.length > 0) return;
      const shown = status;
      // Asked whether a payment that is still awaited was declined, the shopper tells the truth.
      if (!hasFailed(shown) && charged.includes(idOf(shown))) return;
      // The shopper has been told the amount, and now chooses to pay it.
      const newTotal = newTotals.get(idOf(shown));
      // Without this, an approval after an earlier no would be recorded as wrong by `decide`.
      if (newTotal) newTotal.isAccepted = true;
      let isOver = false;
      // Not awaited, because it can wait for a sheet that only the loop below answers. Awaiting it
      // here would hang.
      void store.dispatch(payAgain(shown, method)).then((report) => {
        if (report && !hasFailed(report)) status = { ...shown, ...report };
        isOver = true;
      });
      while (!isOver) await decide(decision);
    },
    /** What the status screen does with an order that is certain. */
    async clearCart() {
      if (!status) return;
      const { is_paid } = await store.dispatch(askServer(status));
      // An order that is neither paid nor paid on delivery keeps its goods in the cart.
      if (!is_paid && !isCashOnDelivery(status)) return;
      await store.dispatch(clearCartData(status));
      const left = await store.dispatch(cartActions.loadAll());
      const goods = Object.keys(status.order_data?.cart ?? {});
      // When the cart fails to load, the order is not marked as finished, as nobody saw the goods
      // leave. The ids are compared as text because Object.keys gives strings.
      if (left && !left.some(({ towar_id }) => goods.includes(String(towar_id))))
        finished.set(idOf(status), ++moment);
    },
    /** With these goods in the cart, and what else was left there. The checkout before stays open beneath. */
    async reopen(...goods: Id[]) {
      // At most two checkouts stay open, so the lower one closes before the current one takes its
      // place.
      beneath?.close();
      beneath = checkout;
      // Until the next order opens a status screen, `payAgain` and `clearCart` do nothing.
      status = undefined;
      for (const variantId of goods) await sandbox.seed('inCart', variantId);
      checkout = openCheckout();
      return line.settle();
    },
    // The older checkout keeps its own `openedAt`, so goods bought since then count as repeated if
    // it orders them.
    back() {
      if (!beneath) return;
      checkout.close();
      checkout = beneath;
      beneath = undefined;
    },

    async raisePrice() {
      // Tells `finish` that an order without an answer may differ from the amount seen.
      hasPriceRisen = true;
      await sandbox.seed('raisePrices', 100);
    },
    hold: line.hold,
    settle: line.settle,
    // Lets one turn of the timers pass without settling the line, so the next step comes while
    // requests may still be open.
    tick: () => new Promise((resolve) => setTimeout(resolve)),
    failOnce: (endpoint: string) => Object.assign(line, { failsOnce: endpoint }),
    slowOrders: () => Object.assign(line, { areOrdersSlow: true }),
    deliverOrders: line.deliverOrders,
    lateStatus: () => Object.assign(line, { isStatusLate: true }),
  };

  // Must run once, after the last step: it delivers held orders, cancels open sheets and closes
  // the checkouts before it judges anything.
  async function finish() {
    line.deliverOrders();
    // Runs at least once, since a sheet may appear only when `decide` settles the line.
    do await decide('cancel');
    while (openTestSheets.length > 0);
    checkout.close();
    beneath?.close();
    line.remove();

    for (const sentOrder of sent) {
      const { order, fate } = sentOrder;
      const seen = pressOf(sentOrder)?.seen;
      if (!order || order.total_with_prepaid === seen) continue;
      // Without an answer the app cannot know of a new price.
      if (hasPriceRisen && fate !== 'answered') continue;
      // If the shopper saw 100 and the store's total is 120, the app must have asked with exactly
      // 100 and 120. No question, or other amounts, gives the text '120 for 100'.
      if (!isEqual(newTotals.get(idOf({ order }))?.told, [seen, order.total_with_prepaid]))
        wrongs.push(`${order.total_with_prepaid} for ${seen}`);
    }
    // Two approvals of one order make a list of two but a set of one.
    if (new Set(charged).size < charged.length) wrongs.push('a second charge');

    const atStore = await sandbox.seed('orderPayments');
    const answered = sent.flatMap(({ fate, order }) => (fate === 'answered' ? [order?.id] : []));
    for (const params of statuses) {
      const state = { ...initialStatus, ...(await store.dispatch(askServer(params))) };
      const { method, payment } = atStore.find(({ id }) => id === params.order?.id) ?? {};
      // For cash on delivery the store must hold the order as such, and the shopper must not have
      // refused its total. For other payments a success on screen needs a paid order at the store.
      const isUnfounded = isCashOnDelivery(params)
        ? method !== 'cod' || newTotals.get(idOf(params))?.isAccepted === false
        : chooseView(params, state, 0).outcome === 'success' && payment !== 'paid';
      if (isUnfounded) wrongs.push('a success that the store did not give');
    }
    // Only the left side is sorted, so this counts on ids that rise in the order of sending.
    if (!isEqual(statuses.map(({ order }) => order?.id).sort(), answered))
      wrongs.push('not one outcome for each answered order');
    return wrongs;
  }

  return { steps, finish };
}

type Steps = Awaited<ReturnType<typeof startShopping>>['steps'];
/**
 * A union of tuples, one for each step, such as ['count', 2]. A misspelt step or a wrong argument
 * in the lists below fails to compile.
 */
type Step = { [Name in keyof Steps]: [Name, ...Parameters<Steps[Name]>] }[keyof Steps];

/**
 * Picks one of the given steps. A step listed twice is picked twice as often.
 */
const oneOf = (...steps: Step[]) => fc.constantFrom(...steps);

const choice = oneOf(
  ['delivery', 1],
  ['delivery', 2],
  ['paymentType', 'cod'],
  ['paymentType', 'online'],
  ['code'],
  ['points'],
  ['count', 2],
  ['gift'],
  ['giftCard', 150],
  ['giftCard', 1000],
);
const mishap = oneOf(
  ['hold'],
  ['tick'],
  ['settle'],
  ['slowOrders'],
  ['deliverOrders'],
  ['failOnce', 'orderSummary'],
  ['failOnce', 'deliveryType'],
);
/**
 * 'answered' stands twice among six, so a third of the orders get a normal answer.
 */
const fate = fc.constantFrom<OrderFate>(
  'answered',
  'answered',
  'refused',
  'dropped',
  'garbled',
  'server error',
);
/**
 * The boolean becomes `saysYes`, the answer to any question this press leads to.
 */
const press = fc.tuple(fate, fc.boolean()).map((args): Step => ['press', ...args]);
const decision = fc.constantFrom('approve' as const, 'cancel' as const);

/** Choices among mishaps, a press, a payment that may be tried again, and mostly a new checkout. */
const round = fc
  .tuple(
    oneOf(['method', 'tpay_blik'], ['method', 'tpay_blik'], ['paymentType', 'cod']),
    oneOf(['settle'], ['settle'], ['slowOrders'], ['lateStatus'], ['raisePrice']),
    fc.array(fc.oneof(choice, mishap), { maxLength: 3 }),
    // Most wait for the total.
    oneOf(['settle'], ['settle'], ['tick']),
    press,
    fc.tuple(decision, decision),
    oneOf(['clearCart'], ['failOnce', '/cart'], ['tick']),
    oneOf(['reopen', cap], ['reopen', cap, boots], ['back'], ['back'], ['tick']),
  )
  .map(([way, weather, before, pause, pressed, [first, second], after, last]): Step[] => [
    way,
    ['settle'],
    weather,
    ...before,
    pause,
    pressed,
    ['decide', first],
    ['payAgain', second],
    after,
    ['clearCart'],
    last,
  ]);

test('whatever the shopper and the line do, money moves only as the shopper saw and agreed', async () => {
  const shopping = fc.asyncProperty(fc.array(round, { minLength: 2, maxLength: 5 }), async (rounds) => {
    const { steps, finish } = await startShopping();
    // Steps run strictly one after another, on top of whatever a press left running.
    for (const [name, ...args] of rounds.flat()) await Reflect.apply(steps[name], undefined, args);
    expect(await finish()).toEqual([]);
  });
  // The fixed seed gives the same 40 sessions each time, so a failure can be repeated. It is
  // reported as found, without a search for a shorter one.
  await fc.assert(shopping, { numRuns: 40, seed: 1, endOnFailure: true });
}, 300_000);
