import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _, translateList } from '@/i18n/translate';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import type { Payment } from '@/payments/Payment';
import { isRecord } from '@/utils/data/typeTests';
import { navToDetails } from './orderLinks';
import { RetryOffer } from './RetryOffer';
import { canPayAgain, type StatusState } from './statusRules';

type Props = { params: PaymentStatusParams; state: StatusState; doPayment: (method: Payment) => void };

export function FailedView({ params, state, doPayment }: Props) {
  const offersRetry = canPayAgain(params, state);
  const lines = translateList('order.payment_failed.lines').map((line) =>
    isRecord(line) ? String(line.txt ?? '') : '',
  );
  const invitation = lines.pop();

  return (
    <View>
      <OstrelTextTranslated
        left
        p1
        mb2
        linkStyle={{ textDecorationLine: 'none' }}
        onPress={() => navToDetails(params)}
      >
        {_('order.payment_failed.line1', [String(params.order?.id)])}
      </OstrelTextTranslated>
      {lines.filter(Boolean).map((line) => (
        <OstrelTextTranslated key={line} left p1 mb2>
          {line}
        </OstrelTextTranslated>
      ))}
      {offersRetry && (
        <>
          <OstrelTextTranslated left p1 mb2 bold>
            {invitation}
          </OstrelTextTranslated>
          <RetryOffer params={params} doPayment={doPayment} />
        </>
      )}
    </View>
  );
}
