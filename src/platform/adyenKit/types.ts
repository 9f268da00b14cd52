import type {
  AdyenActionComponent,
  AdyenCheckoutProps,
  AdyenComponent,
  Card,
  Configuration,
  Order,
  PaymentAction,
  PaymentDetailsData,
  PaymentMethodsResponse,
} from '@adyen/react-native';
import type { ComponentType } from 'react';

export type {
  Balance,
  PartialPaymentConfiguration,
  PaymentAmount,
  SessionConfiguration,
  StoredPaymentMethod,
} from '@adyen/react-native';
export type {
  AdyenActionComponent,
  AdyenComponent,
  Configuration,
  Order,
  PaymentAction,
  PaymentMethodsResponse,
};

export type CheckoutHostProps = AdyenCheckoutProps;

export type Checkout = {
  /** Absent until the host knows them. */
  paymentMethods?: PaymentMethodsResponse;
  /** "dropin", or the type of a payment method. */
  start(type: string): void;
};

/** The whole of Adyen's SDK, of which the shop's own payments (`platform/adyen`) need one flow. */
export type AdyenKit = {
  CheckoutHost: ComponentType<CheckoutHostProps>;
  /** Inside a host. */
  useCheckout(): Checkout;
  encryptCard(card: Card, publicKey: string): Promise<Card>;
  /** Carries out a payment's further step outside any host. */
  action: {
    threeDS2SdkVersion: string;
    handle(action: PaymentAction, configuration: Configuration): Promise<PaymentDetailsData>;
    hide(success: boolean): void;
  };
  dropIn: {
    getReturnURL(): Promise<string>;
    /** Goes on with these methods: for the rest of an order, or for the whole amount without one. */
    providePaymentMethods(methods: PaymentMethodsResponse, order: Order | undefined): void;
  };
};
