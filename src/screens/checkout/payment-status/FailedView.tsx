/*
 * Explains a failed payment and, where the rules allow, offers to pay again. The text comes from a
 * translated list whose last entry is the invitation to retry, and pressing the line with the
 * order's number leads to its details. A chosen method goes back to the screen through doPayment.
 */
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { constants } from '@/config/constants';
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
  // An entry without a `txt` becomes an empty string, which keeps its place in the list until the
  // filter below.
  const lines = translateList('order.payment_failed.lines').map((line) =>
    isRecord(line) ? String(line.txt ?? '') : '',
  );
  // Taken off before the explanation is built, and also when no retry is offered, so the
  // invitation does not appear among the reasons.
  const invitation = lines.pop();
  // The store delivers such an order all the same, also when the shopper has turned its total down.
  const isCod = params.payment_method_id === constants.PAYMENT_COD.NAME;
  // Cash on delivery replaces the whole list with one line. Each line also serves as its React
  // key, so the translated lines must differ from one another.
  const explanation = isCod ? [_('order.payment_failed.cod')] : lines.filter(Boolean);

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
      {explanation.map((line) => (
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
