import { useEffect, useState } from 'react';
import { OstrelRadioOption, type OstrelRadioOptionProps } from '@/components/brand/choices/OstrelRadioOption';
import type { Payment } from '@/payments/Payment';
import { Payments } from '@/payments/Payments';

type Props = { id: string; doPayment: (method: Payment) => void };

/** The row of one payment method. It follows the method's record by itself. */
export function RenderPayment({ id, doPayment }: Props) {
  const [method, setMethod] = useState<Payment>();
  useEffect(() => setMethod(Payments.getMethods(undefined, true).find((known) => known.id === id)), [id]);

  return method?.render<OstrelRadioOptionProps>({
    Component: OstrelRadioOption,
    props: {
      title: ({ name }) => name || '---',
      img: ({ img }) => img,
      bold: () => true,
      upper: () => true,
      translated: () => true,
      standAlone: () => true,
      onPress: () => () => doPayment(method),
    },
  });
}
