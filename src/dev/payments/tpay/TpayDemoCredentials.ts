import { entryOf } from '@/payments/table/payments';

/** The provider's sandbox account. Where it is not set up these stay empty: the production ones never stand in. */
export function TpayDemoCredentials() {
  const { clientId, clientSecret, certificatePinningHash } = entryOf('test_tpay_all').config ?? {};
  return {
    client_id: clientId ?? '',
    client_secret: clientSecret ?? '',
    certificate_pinning_hash: certificatePinningHash || 'public key hash',
  };
}
