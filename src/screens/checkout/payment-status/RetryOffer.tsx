import { OstrelText } from '@/components/brand/text/OstrelText';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import type { Payment } from '@/payments/Payment';
import { RenderPayment } from './RenderPayment';

type Props = { params: PaymentStatusParams; doPayment: (method: Payment) => void };

/** The way of paying that the shopper chose, to be started again. */
export const RetryOffer = ({ params, doPayment }: Props) => (
  <>
    <OstrelText role="heading" left h2>
      order.retry_payment
    </OstrelText>
    <RenderPayment id={String(params.payment_method_id)} doPayment={doPayment} />
  </>
);
