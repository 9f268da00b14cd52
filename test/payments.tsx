import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { CheckoutData, CreatedOrder } from '@/api/records/payment';
import { linkOpeners } from '@/links/linkOpeners';
import { linksPort } from '@/navigation/ports';
import { AdyenCheckoutWrapper } from '@/payments/adyen/AdyenCheckoutWrapper';
import type { Outcome, PaymentValue } from '@/payments/attempt';
import type { Payment } from '@/payments/Payment';
import { fake_order_data } from '@/payments/testCheckout';
import { openTestSheets } from '@/platform/browser/testSheet.fake';
import type { Decision } from '@/platform/browser/testSheetTypes';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';
import { os } from '@/platform/os/os';
import { WebViewScreen } from '@/screens/web/web-view/WebViewScreen';
import { originOf } from '@/utils/web/origin';
import { TestModalHost } from './modals';
import { startNavigation } from './navigation';
import { renderWithStore } from './renderWithStore';

/** The address as the app knows it, whichever host the sandbox wrote into it. */
const onSandbox = (url: string) => os.sandboxOrigin + url.slice(originOf(url)?.length);

export const checkoutOf = (order: CreatedOrder): CheckoutData => ({
  ...fake_order_data,
  title: `Order number ${order.id}`,
  amount: order.total_with_prepaid,
  currency_id: order.currency,
  order_data: { ...order, payUrl: order.payUrl && onSandbox(order.payUrl) },
});

/** Everything on which a payment may show itself: the web view, Adyen's host and the dialogs. */
export async function renderPaymentHosts() {
  linksPort.provide(linkOpeners);
  await startNavigation({ webview_modal: WebViewScreen });
  renderWithStore(
    <>
      <NavigatorRoot />
      <AdyenCheckoutWrapper />
      <TestModalHost />
    </>,
  );
}

/** Starts a checkout, and answers the list that its reports go to. */
export function startCheckout(method: Payment, checkout: CheckoutData) {
  const reports: [Outcome, PaymentValue][] = [];
  const record = (outcome: Outcome) => (value: PaymentValue) => void reports.push([outcome, value]);
  act(() => method.initCheckout(checkout, record('success'), record('cancel'), record('failed')));
  return reports;
}

export async function decideOnSheet(decision: Decision) {
  await waitFor(() => expect(openTestSheets).toHaveLength(1));
  await act(async () => openTestSheets[0]?.decide(decision));
}

export async function pressBarButton(name: RegExp) {
  fireEvent.press(await screen.findByRole('button', { name }));
}

export async function loadInWebView(url: string) {
  const view = await screen.findByTestId('web-view');
  const { onLoadStart, onLoad } = view.props;
  await act(async () => onLoadStart({ url }));
  await act(async () => onLoad({ url }));
}

/** Submits the pay page that the web view was given, and loads the page that it leads to. */
export async function decideOnPage(decision: Decision) {
  const view = await screen.findByTestId('web-view');
  if (decision === 'cancel') return pressBarButton(/close/i);
  const { url } = await fetch(view.props.source.uri, { method: 'POST', body: JSON.stringify({ decision }) });
  await loadInWebView(onSandbox(url));
}
