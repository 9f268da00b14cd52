/*
 * Checks that a payment method which becomes available after the list is on screen is added at the
 * end, even though the configured order puts it first. The channel cache is emptied before
 * rendering and filled later, and the method's ready notice makes the list look again.
 */
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, screen } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { constants } from '@/config/constants';
import { Payments } from '@/payments/Payments';
import { PaymentTpayBase } from '@/payments/tpay/PaymentTpayBase';
import { OrderPaymentMethodsList } from './OrderPaymentMethodsList';

setUpSandbox();

test('a method that comes late moves no other row', async () => {
  await apiInstance.init();
  // The cache is static and shared by the class, so it must be set before the list renders.
  PaymentTpayBase.channelsCache = [];
  const keys = ['tpay_blik', 'tpay_transfer', 'paypal'];
  renderWithStore(
    <OrderPaymentMethodsList
      countryId="PL"
      orderSummary={100}
      paymentMethods={{ enabled_methods: keys }}
      selectedId={null}
      onSelect={jest.fn()}
      onRetry={jest.fn()}
    />,
    { order: { payment_methods: { sort_order: keys } } },
  );
  const names = () =>
    screen.getAllByText(/BLIK|transfer|PayPal/).map(({ children }) => String(children[0]).trim());
  await screen.findByText('PayPal');
  expect(names()).toEqual(['Online bank transfer', 'PayPal']);

  PaymentTpayBase.channelsCache = [{ id: constants.TPAY_CHANNELS.BLIK.id }];
  // The notice sets React state, so act lets the new rows render before the names are read.
  act(() =>
    Payments.getAllMethods('PL')
      .find(({ id }) => id === 'tpay_blik')
      ?.setReady(),
  );
  expect(names()).toEqual(['Online bank transfer', 'PayPal', 'BLIK']);
});
