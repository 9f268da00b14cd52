/*
 * Shows three fixed tiles, each with an icon and a text, about returns, payments and ordering
 * without an account. They take no props and come as a fragment, so the parent's layout places
 * them.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

function Infographic({ icon, text }: { icon: string; text: string }) {
  // The local style follows the shared one so that its margins, padding and gap win.
  return (
    <View style={[css.cartV2.infographics.item, styles.tile]}>
      <Icon type="svg" name={icon} size={em(2)} />
      <OstrelText p3 left style={css.flex1}>
        {text}
      </OstrelText>
    </View>
  );
}

export function Infographics() {
  return (
    <>
      <Infographic icon="returns" text="cart.infographics.free_returns" />
      <Infographic icon="local-payment-methods" text="cart.infographics.local_payments" />
      <Infographic icon="order-without-register" text="cart.infographics.order_without_register" />
    </>
  );
}

/**
 * With no top margin, the space between tiles comes from the bottom margin alone and is not
 * counted twice.
 */
const styles = StyleSheet.create({
  tile: { marginTop: 0, marginBottom: em(1), paddingHorizontal: em(1.5), gap: em(1.5) },
});
