/*
 * Defines the ways of paying by Tpay, each by the kinds that its screen should offer. The base
 * class uses that answer twice: to configure the SDK, and to compare the order's total with the
 * channels' limits. A class overrides more only where its kind needs a certificate hash, a payer's
 * address or no check of the amount.
 */
import type { UserAddress } from '@/api/records/account';
import type { TpayKinds } from '@/platform/tpay/types';
import { PaymentTpayBase } from './PaymentTpayBase';

/**
 * Lists that are not given become empty rather than absent, since getChannelMatchers spreads all
 * three.
 */
const only = (kinds: Partial<TpayKinds>): TpayKinds => ({
  methods: [],
  wallets: [],
  installments: [],
  ...kinds,
});

/** Every way of paying on one screen, where the SDK itself leaves out those that refuse the amount. */
export class PaymentTpayAll extends PaymentTpayBase {
  /**
   * Cards drop out without a certificate hash, because getTpayConfiguration would throw and take
   * the other ways of paying down with them.
   */
  getTpayPaymentMethods(): TpayKinds {
    return {
      methods: this.settings.certificatePinningHash ? ['blik', 'transfer', 'card'] : ['blik', 'transfer'],
      wallets: ['googlePay', 'applePay'],
      installments: ['payPo', 'ratyPekao'],
    };
  }

  /**
   * The check demands that every kind takes the amount, so one installment plan with a high
   * minimum would hide the whole screen.
   */
  protected override shouldValidateTpayChannels() {
    return false;
  }
}

export class PaymentTpayCards extends PaymentTpayBase {
  getTpayPaymentMethods = () => only({ methods: ['card'] });

  /**
   * Hides the method up front, where the checkout would otherwise fail on the missing hash.
   */
  override isConfigured() {
    return super.isConfigured() && Boolean(this.settings.certificatePinningHash);
  }
}

export class PaymentTpayPayPo extends PaymentTpayBase {
  getTpayPaymentMethods = () => only({ installments: ['payPo'] });

  protected override getPayerAddress({ addr: [street], city, zip_code, country_id }: UserAddress) {
    // A country alone does not make an address. Any one of the other three does, and the missing
    // city or code is then sent empty.
    if (!street && !city && !zip_code) return null;
    return {
      address: street,
      city: city || '',
      countryCode: country_id?.toUpperCase() || 'PL',
      postalCode: zip_code || '',
    };
  }
}

export class PaymentTpayApplePay extends PaymentTpayBase {
  getTpayPaymentMethods = () => only({ wallets: ['applePay'] });
}

export class PaymentTpayBlik extends PaymentTpayBase {
  getTpayPaymentMethods = () => only({ methods: ['blik'] });
}

export class PaymentTpayGooglePay extends PaymentTpayBase {
  getTpayPaymentMethods = () => only({ wallets: ['googlePay'] });
}

export class PaymentTpayRatyPekao extends PaymentTpayBase {
  getTpayPaymentMethods = () => only({ installments: ['ratyPekao'] });
}

export class PaymentTpayTransfer extends PaymentTpayBase {
  getTpayPaymentMethods = () => only({ methods: ['transfer'] });
}
