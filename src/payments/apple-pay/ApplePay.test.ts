/*
 * Runs a complete request, one without networks and one whose second item has no label through the
 * check, and expects the verdict and the stored error to agree, with items counted from 0.
 */
import { payments } from '@/payments/table/payments';
import { ApplePay } from './ApplePay';

const item = { label: 'Ostrel', amount: '12.30' };

test.each([
  [{}, undefined],
  [{ supportedNetworks: [] }, '[APPLEPAY ERROR]: Invalid paymentRequest data'],
  [
    { paymentSummaryItems: [item, { amount: 1 }] },
    '[APPLEPAY ERROR]: Invalid paymentRequest.paymentSummaryItem[1]',
  ],
])('a request with %j gives the error %s', (changes, error) => {
  const helper = new ApplePay();
  const request = { ...payments.applepay_old.pre_config, paymentSummaryItems: [item], ...changes };
  expect(helper.verifyPaymentRequestData(request)).toBe(!error);
  expect(helper.getLastError()).toBe(error);
});
