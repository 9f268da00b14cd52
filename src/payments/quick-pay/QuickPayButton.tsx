import { StyleSheet } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import type { QuickPayButtonProps } from '@/components/product/quick-pay/QuickPaySlot';
import { _ } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { paddings } from '@/styles/spacing';
import { em, getFullWidthWithPad, vw } from '@/styles/units';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { QuickPayButtonLogo } from './QuickPayButtonLogo';
import { startPurchase } from './quickPurchase';
import { useQuickMethod } from './useQuickMethod';

/** A purchase in one tap, past the cart and the order screen. It takes no room for a shopper who cannot use it. */
export function QuickPayButton(props: QuickPayButtonProps) {
  const { prod, disabled, beforePay, style } = props;
  const method = useQuickMethod(prod);
  useDebugName('quick', { prod, method: method?.id });

  const start = () => void (method && startPurchase(props, method));

  return (
    <AnimatedView
      duration={150}
      style={method ? [style, styles.shown, disabled && styles.disabled] : styles.absent}
    >
      {method && (
        <TouchableNice
          aria-label={_('quick_pay.buy_with', [method.getName()])}
          disabled={disabled}
          style={styles.button}
          onPress={() => (beforePay ? beforePay(start) : start())}
        >
          <QuickPayButtonLogo />
          {method.render()}
        </TouchableNice>
      )}
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  // The logo has the colour of a brand button's text, so it needs that button's ground.
  button: {
    ...css.prod_show.cart_buttons.googlepay.touch,
    height: 'auto',
    flexGrow: 1,
    minHeight: em(3.7),
    ...paddings(0),
    backgroundColor: css.button.btn.backgroundColor,
  },
  // The longer title of the button beside it needs the rest of the row.
  shown: { maxWidth: Math.min(vw(34), getFullWidthWithPad() - em(17.5)) },
  disabled: { opacity: 0.5 },
  absent: { display: 'none' },
});
