import { CONSTANTS } from '@/config/constants';
import { Payment } from '@/payments/Payment';

/** Only says whether gift cards may be used: an order that they cover starts no payment. */
export class PaymentPrepaidCard extends Payment {
  constructor() {
    super(CONSTANTS.PAYMENT_WKU.NAME);
  }

  protected proceedCheckout() {
    throw new Error('Gift cards are charged when the order is placed');
  }
}
