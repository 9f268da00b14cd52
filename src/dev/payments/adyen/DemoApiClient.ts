/*
 * Builds the JSON bodies of the demo's requests to Adyen and sends them. Each body is spread
 * together from small parts, mostly drawn from the demo configuration, so the order of the spreads
 * decides which value wins when a key occurs twice. The POST requests go through makeRequest,
 * which parses the answer and throws for a status outside 200 to 299. Removing a stored card uses
 * call directly and reports a boolean instead.
 */
import { pick } from 'es-toolkit';
import { send } from '@/api/http/transport';
import { config } from '@/config/config';
import { ADYEN_SUCCESS_CODES } from '@/platform/adyen/types';
import type {
  Balance,
  Order,
  PaymentAction,
  PaymentAmount,
  PaymentMethodsResponse,
  SessionConfiguration,
} from '@/platform/adyenKit/types';
import { encodePathSegment, urlWithParams } from '@/utils/web/url';
import { CHANNEL, type DemoConfiguration, ENVIRONMENT } from './environment';

export type PaymentResult = { resultCode?: string; action?: PaymentAction; order?: Order };
type PaymentData = { paymentMethod: object; amount?: PaymentAmount };

/**
 * PresentToShopper is added to the shared codes because the shopper then holds a voucher or code
 * to pay with later, so the checkout itself has done its part.
 */
export const isSuccess = ({ resultCode = '' }: PaymentResult) =>
  [...ADYEN_SUCCESS_CODES, 'PresentToShopper'].includes(resultCode);

const REFERENCE = 'Ostrel checkout demo';
const referencePart = { channel: CHANNEL, reference: REFERENCE };

/**
 * The gross amount is summed here: 331 net and 69 tax give "400". taxPercentage is in hundredths
 * of a percent, so 2100 means 21%.
 */
const line = (number: number, description: string, quantity: number, net: number, tax: number) => ({
  quantity: String(quantity),
  amountExcludingTax: String(net),
  taxPercentage: '2100',
  description,
  id: `Item #${number}`,
  taxAmount: String(tax),
  amountIncludingTax: String(net + tax),
  productUrl: `https://shop.example/item-${number}`,
  imageUrl: `https://shop.example/item-${number}.jpg`,
});

const orderLinesPart = {
  lineItems: [line(1, 'Silk scarf', 1, 331, 69), line(2, 'Cashmere socks', 2, 248, 52)],
  recurringProcessingModel: 'CardOnFile',
  shopperInteraction: 'Ecommerce',
};

/**
 * The amount in the payment data wins over the configured one: with 1000 configured and 400 in the
 * data, 400 is sent.
 */
const amountPart = ({ amount, currency }: DemoConfiguration, data?: PaymentData) => ({
  amount: data?.amount ?? { value: amount, currency },
});
const shopperPart = (demo: DemoConfiguration) =>
  pick(demo, ['merchantAccount', 'countryCode', 'shopperReference', 'shopperLocale']);
/**
 * Without an order this is undefined, and spreading undefined adds no key to the body.
 */
const orderPart = (order?: Order) => order && { order: pick(order, ['orderData', 'pspReference']) };
const merchantPart = ({ merchantAccount }: DemoConfiguration) => ({ merchantAccount, reference: REFERENCE });

/** The provider gets its own key, and none of the shop's credentials. */
function call(method: 'POST' | 'DELETE', path: string, body?: object) {
  const headers = { 'Content-Type': 'application/json', 'X-API-Key': ENVIRONMENT.apiKey };
  // Without a body the field stays undefined, which is how the DELETE is sent.
  const request = { url: ENVIRONMENT.url + path, method, headers, body: body && JSON.stringify(body) };
  return send(request, config.api.timeout * 1000);
}

async function makeRequest<Answer>(path: string, body: object): Promise<Answer> {
  const { status, text } = await call('POST', path, body);
  // Parsed before the status is checked, because a refusal carries its message in the JSON too. A
  // body that is not JSON therefore rejects with the parser's error, whatever the status.
  const answer = JSON.parse(text);
  if (status >= 200 && status < 300) return answer;
  throw new Error(`Network Error ${status}:\n${' '.repeat(10)}${answer?.message ?? JSON.stringify(answer)}`);
}

/** Adyen's test checkout API, called straight from the device. */
export const DemoApiClient = {
  // The data is spread first, so the configured merchantAccount and the fixed reference replace
  // keys of the same name in it. amountPart comes later but reads data.amount itself, so the
  // payment's own amount survives.
  payments: (data: PaymentData, demo: DemoConfiguration, returnUrl: string) =>
    makeRequest<PaymentResult>('payments', {
      ...data,
      ...shopperPart(demo),
      ...amountPart(demo, data),
      ...referencePart,
      ...orderLinesPart,
      returnUrl,
    }),

  paymentDetails: (details: object) => makeRequest<PaymentResult>('payments/details', details),

  requestSession: (demo: DemoConfiguration, returnUrl: string) =>
    makeRequest<SessionConfiguration>('sessions', {
      ...shopperPart(demo),
      ...amountPart(demo),
      ...referencePart,
      ...orderLinesPart,
      returnUrl,
      showRemovePaymentMethodButton: true,
    }),

  paymentMethods: (demo: DemoConfiguration, order?: Order) =>
    makeRequest<PaymentMethodsResponse>('paymentMethods', {
      ...shopperPart(demo),
      ...amountPart(demo),
      ...referencePart,
      ...orderPart(order),
    }),

  async tryRemoveStoredCard(id: string, demo: DemoConfiguration) {
    try {
      const query = pick(demo, ['merchantAccount', 'shopperReference']);
      const path = urlWithParams(`storedPaymentMethods/${encodePathSegment(id)}`, query);
      // The await must stay inside the try: returning the bare promise would let a network failure
      // reject past the catch instead of giving false.
      return (await call('DELETE', path)).status === 204;
    } catch {
      return false;
    }
  },

  checkBalance: ({ paymentMethod }: PaymentData, demo: DemoConfiguration) =>
    makeRequest<Balance>('paymentMethods/balance', {
      paymentMethod,
      ...amountPart(demo),
      ...merchantPart(demo),
    }),

  requestOrder: (demo: DemoConfiguration) =>
    makeRequest<Order>('orders', { ...amountPart(demo), ...merchantPart(demo) }),

  cancelOrder: (order: Order | undefined, { merchantAccount }: DemoConfiguration) =>
    makeRequest<PaymentResult>('orders/cancel', { ...orderPart(order), merchantAccount }),
};
