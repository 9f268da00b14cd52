/*
 * Shows the state of a payment as an icon or a spinner beside a heading. The flags alone choose
 * the picture; the text comes from the caller and is not checked against them.
 */
import { ActivityIndicator, View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';

/**
 * `success` wins if several are set, while `error` and `failed` look the same.
 */
type Props = { text: string; success?: boolean; error?: boolean; failed?: boolean };

const look = css.order.pay_status;
const { icon, colors } = css.order.payment_status;

/** The banner of a payment. Without a verdict it shows that the payment is under way. */
export function OrderPayStatus({ text, success, error, failed }: Props) {
  // The spinner carries a label of its own, since it has no text that a screen reader could read.
  // The heading may shrink, so a long text wraps beside the icon.
  return (
    <View style={look.container}>
      <View style={look.icon}>
        {success || error || failed ? (
          <Icon icon={success ? 'order.payment_status.success' : 'order.payment_status.failed'} />
        ) : (
          <ActivityIndicator
            accessible
            accessibilityLabel={_('app.loading')}
            size={icon.size}
            color={colors.unknown}
          />
        )}
      </View>
      <View style={[look.text, { flexShrink: 1 }]}>
        <OstrelText role="heading" h1 left>
          {text}
        </OstrelText>
      </View>
    </View>
  );
}
