import { Base64 } from 'js-base64';
import { abortWhenLate, send } from '@/api/http/transport';
import type { CardFormValues } from '@/api/records/payment';
import { config } from '@/config/config';
import type { ProviderSettings } from '@/payments/table/types';
import { isString } from '@/utils/data/typeTests';
import { parseUriQuery } from '@/utils/web/url';

type CardAnswer = { error?: unknown; data?: { redirectUrl?: string } };

const AWAITS_3DS = 201;

const timeoutMs = () => config.api.timeout * 1000;

/** The pay address redirects to one that carries the provider's transaction token. */
export async function findTransactionToken(payUrl: string): Promise<{ token?: string; failure?: string }> {
  const controller = new AbortController();
  const timer = abortWhenLate(controller, timeoutMs());
  const { ok, url, status, statusText } = await fetch(payUrl, {
    method: 'HEAD',
    // Android fails on an answer that is marked as compressed and, as here, has no body to unpack.
    headers: { 'Accept-Encoding': 'identity' },
    signal: controller.signal,
  }).finally(() => clearInterval(timer));
  if (!ok) return { failure: statusText || `HTTP ${status}` };
  const { token } = parseUriQuery(url.split('#')[0] ?? '');
  return isString(token) && token ? { token } : { failure: 'Invalid payment data' };
}

/** Card data goes to the provider and nowhere else: nothing here may be logged or kept. */
export async function postCard(
  { merchantId, apiKey, apiUrl = '' }: ProviderSettings,
  transactionToken: string,
  card: CardFormValues,
) {
  const body = JSON.stringify({
    transactionToken,
    cardNumber: card.number.replace(/\D/g, ''),
    cardDate: card.month + card.year,
    cvv: card.cvv,
    clientName: card.owner,
  });
  const headers = {
    Authorization: `Basic ${Base64.encode(`${merchantId}:${apiKey}`)}`,
    'Content-Type': 'application/json',
  };
  const { status, text } = await send({ url: apiUrl, method: 'POST', headers, body }, timeoutMs());
  const { error, data }: CardAnswer = JSON.parse(text);
  const accepted = !error && Boolean(data);
  return {
    accepted,
    /** A plain no. A server that broke down may have charged the card all the same. */
    refused: Boolean(error) && status < 500,
    redirectUrl: accepted && status === AWAITS_3DS ? data?.redirectUrl : undefined,
  };
}
