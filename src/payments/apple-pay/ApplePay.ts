/*
 * Screens a payment request, passes it to the device's sheet and wraps the answer in the record
 * that goes to the server. The judging gives either a fault text or nothing. The class keeps that
 * text, and a refused request rejects with the plain string, not with an Error.
 */
import { Base64 } from 'js-base64';
import { applePay } from '@/platform/applePay/applePay';
import type { ApplePayRequest } from '@/platform/applePay/types';
import { isRecord, isString } from '@/utils/data/typeTests';

const INVALID = '[APPLEPAY ERROR]: Invalid paymentRequest';
const UNKNOWN = 'N/A';

const isFilled = (list: unknown): list is unknown[] => Array.isArray(list) && list.length > 0;
/**
 * parseFloat reads a leading number, so '12.30 PLN' passes, while 'PLN 12.30' or a missing amount
 * gives NaN and fails.
 */
const isItem = (item: unknown) =>
  isRecord(item) && isString(item.label) && Number.isFinite(Number.parseFloat(String(item.amount)));

function faultOf(request: unknown) {
  if (!isRecord(request)) return `${INVALID} data`;
  const { merchantIdentifier, countryCode, currencyCode, supportedNetworks, paymentSummaryItems } = request;
  const hasTexts = [merchantIdentifier, countryCode, currencyCode].every(isString);
  if (!hasTexts || !isFilled(supportedNetworks) || !isFilled(paymentSummaryItems)) return `${INVALID} data`;
  const index = paymentSummaryItems.findIndex((item) => !isItem(item));
  return index < 0 ? undefined : `${INVALID}.paymentSummaryItem[${index}]`;
}

/** Checks a payment request before the device sees it. */
export class ApplePay {
  private lastError?: string;

  getLastError() {
    return this.lastError;
  }

  verifyPaymentRequestData(request: unknown): request is ApplePayRequest {
    const fault = faultOf(request);
    // A valid request leaves an earlier fault in place, so the returned verdict alone speaks for
    // this one.
    this.lastError = fault ?? this.lastError;
    return !fault;
  }

  async requestPayment(request: Partial<ApplePayRequest>) {
    if (!this.verifyPaymentRequestData(request)) throw this.lastError;
    return {
      paymentData: Base64.encode(await applePay.requestPayment(request)),
      paymentMethodNetwork: UNKNOWN,
      paymentMethodDisplayName: UNKNOWN,
      paymentMethodTypeCard: UNKNOWN,
      transactionIdentifier: UNKNOWN,
    };
  }
}
