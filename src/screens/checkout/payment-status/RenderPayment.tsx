import { useEffect } from 'react';
import { OstrelRadioOption, type OstrelRadioOptionProps } from '@/components/brand/choices/OstrelRadioOption';
import type { Payment } from '@/payments/Payment';
import { Payments } from '@/payments/Payments';
import { PaymentWrapper } from '@/payments/PaymentWrapper';

type Props = { id: string; doPayment: (method: Payment) => void };

/** The row of one payment method. It follows the method's record by itself. */
export function RenderPayment({ id, doPayment }: Props) {
  const method = Payments.getAllMethods().find((known) => known.id === id);
  useEffect(() => void method?.prepare(), [method]);
  if (!method) return null;

  // Not the method's own `render`, in which Adyen's methods draw no row.
  return (
    <PaymentWrapper<OstrelRadioOptionProps>
      owner={method}
      Component={OstrelRadioOption}
      props={{
        title: ({ name }) => name || '---',
        img: ({ img }) => img,
        bold: () => true,
        upper: () => true,
        translated: () => true,
        standAlone: () => true,
        onPress: () => () => doPayment(method),
      }}
    />
  );
}
