/*
 * Collects the bundled payment pictures under short names, from which the payment table's entries
 * take their images.
 */
import applepay from '@assets/pictures/apple-pay.png';
import adyen from '@assets/pictures/payments/adyen.png';
import blik from '@assets/pictures/payments/blik.png';
import cash from '@assets/pictures/payments/cash.png';
import googlepay from '@assets/pictures/payments/google-pay.png';
import instalments from '@assets/pictures/payments/instalments.png';
import mastercard from '@assets/pictures/payments/mastercard.png';
import paypal from '@assets/pictures/payments/paypal.png';
import paypo from '@assets/pictures/payments/paypo.png';
import tpay from '@assets/pictures/payments/tpay.png';
import transfer from '@assets/pictures/payments/transfer.png';
import visa from '@assets/pictures/payments/visa.png';

/**
 * `cards` holds two pictures where the others hold one; code that draws a mark must accept both
 * forms, as `PaymentImage` allows.
 */
export const marks = {
  adyen,
  applepay,
  blik,
  cards: [visa, mastercard],
  cash,
  googlepay,
  instalments,
  paypal,
  paypo,
  tpay,
  transfer,
};
