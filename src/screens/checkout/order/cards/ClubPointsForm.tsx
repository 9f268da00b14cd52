/*
 * Shows the shopper's points with their worth in money and one button that switches their use on
 * or off. The figures come from the quote in the order's state, and the button calls the checkout,
 * which changes that state. The amount field is for reading, as it is disabled.
 */
import { View } from 'react-native';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { CardHeading, cardStyles } from './CardHeading';
import type { SectionProps } from './types';

export function ClubPointsForm({ order, checkout }: SectionProps) {
  const { quote, use_oc_points } = order.state;
  // Before a quote arrives this is undefined; Number(undefined) is NaN, which is not above 0, so
  // the form stays hidden unless points are already in use.
  const points = quote?.points;
  // Points that are in use can always be given back.
  if (order.params.isPsrCart || !(Number(points?.points) > 0 || use_oc_points)) return null;
  const amount = getFormattedPrice(points?.amount ?? 0, quote?.answer.currency);

  // The form's key joins the amount and the switch, so a change of either mounts a new form that
  // starts from the new amount.
  return (
    <View role="group" aria-label={_('order.oc.title')} style={cardStyles.divided}>
      <CardHeading title="order.oc.title" tooltip="order.oc.tooltip" />
      <View style={cardStyles.body}>
        <OstrelTextTranslated p3 left>
          {_('order.oc.line1', [getFormattedPrice(points?.points ?? 0, points?.wallet_currency || 'pts')])}
        </OstrelTextTranslated>
        <OstrelText p3 left>
          order.oc.line2
        </OstrelText>
        <Form
          key={`${amount}:${use_oc_points}`}
          inputs={{
            amount: { value: amount, disabled: true, editable: false, placeholder: 'order.oc.line2' },
          }}
          groupForSubmit="amount"
          buttonTitle={use_oc_points ? 'order.oc.cancel' : 'order.oc.confirm'}
          submitProps={{ variant: 'white', upper: false }}
          onSubmit={checkout.switchUseOcPoints}
        />
      </View>
    </View>
  );
}
