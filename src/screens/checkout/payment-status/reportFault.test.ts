/*
 * Feeds `reportFault` params full of personal data and searches the stored crash reports for it.
 */
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { crashLog } from '@/platform/crashReporter/crashReporter';
import { reportFault } from './reportFault';

test("a crash report names the order, but not the guest's address or the gift cards", () => {
  const address = { street: 'Aksamitna', city: 'Zakopane' };
  const params = {
    order: { id: 48190, address },
    order_data: { user_address: address, prepaid_cards: [{ number: '6006491' }] },
    checkout_data: { address },
  } as unknown as PaymentStatusParams;
  // The address also sits inside `order`, so passing on the whole order instead of its id would
  // fail here too.
  reportFault(new Error('Unknown order status'), params);

  const sent = JSON.stringify(crashLog.reports);
  expect(sent).toContain('48190');
  expect(sent).not.toMatch(/Aksamitna|Zakopane|6006491/);
});
