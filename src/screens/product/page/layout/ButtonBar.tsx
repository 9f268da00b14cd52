/*
 * Renders the purchase bar of the product page. Until a product is there a placeholder stands in;
 * then offerOf reduces the product to one kind of offer, and the bar shows an appointment button,
 * a store-only notice, or the cart button with quick pay before it where the offer allows. A count
 * of pending additions drives the cart button's loading state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FullProduct } from '@/api/records/productPage';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText } from '@/components/brand/text/OstrelText';
import type { QuickPayLoader } from '@/components/modals/productSelectorTypes';
import { QuickPaySlot } from '@/components/product/quick-pay/QuickPaySlot';
import { productToggleActions } from '@/components/product/toggles/productToggleActions';
import { getTranslatedOrNot } from '@/i18n/translate';
import { makeAnAppointment } from '@/screens/product/page/makeAnAppointment';
import { offerOf } from '@/screens/product/page/productRules';
import { css } from '@/styles/css';
import { topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { BAR_HEIGHT, BarPlaceholder } from './placeholders';

type Props = { product?: FullProduct; quickPayProps: QuickPayLoader };

const { wrapper, btn } = css.prod_show.cart_buttons;

/**
 * Required makes the product mandatory here, so ButtonBar has to choose the placeholder itself
 * while there is none.
 */
function Buttons({ product, quickPayProps }: Required<Props>) {
  const offer = offerOf(product);
  /** Additions that wait for the server: nothing keeps the shopper from the next one meanwhile. */
  const [waiting, setWaiting] = useState(0);
  const button = { fullWidth: true, squared: true, containerStyle: styles.button };

  const addToCart = () =>
    productToggleActions.switchToCart({
      prod: product,
      dontRemove: 'addNext',
      notToast: true,
      // Additions can overlap, so each change starts from the latest count. Two starts take it
      // from 0 to 2, and the first end leaves 1, which keeps the button loading until the second
      // ends too.
      onWaiting: (begins) => setWaiting((count) => count + (begins ? 1 : -1)),
      ext_params: { props: { quickPayProps } },
    });

  // This return has to stay below useState, because hooks must run in the same order on each
  // render.
  if (offer.kind === 'nothing') return null;
  return (
    <View style={styles.bar}>
      {offer.kind === 'appointment' && (
        <OstrelButton {...button} title="product.lv.make_an_appointment" onPress={makeAnAppointment} />
      )}
      {offer.kind === 'store_only' && (
        <OstrelText h3 role="heading" color={palette.wrong} style={css.flex1}>
          cart.item_error.not_online
        </OstrelText>
      )}
      {offer.kind === 'cart' && (
        <>
          {offer.quickPay && <QuickPaySlot {...quickPayProps} prod={product} style={styles.button} />}
          <OstrelButton
            {...button}
            halfPad
            translated
            title={getTranslatedOrNot(offer.title)}
            titleProps={{ numberOfLines: 1 }}
            disabled={offer.disabled}
            loading={waiting > 0}
            onPress={addToCart}
          />
        </>
      )}
    </View>
  );
}

export function ButtonBar({ product, quickPayProps }: Props) {
  // The inset is applied outside the choice below, so the placeholder and the real bar stand
  // equally far from the screen's edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ paddingBottom: bottom }}>
      {product ? <Buttons product={product} quickPayProps={quickPayProps} /> : <BarPlaceholder />}
    </View>
  );
}

/**
 * The bar starts from the same BAR_HEIGHT as BarPlaceholder, so the layout does not jump when one
 * replaces the other.
 */
const styles = StyleSheet.create({
  bar: { ...wrapper, ...topLine(palette.ultra_light2), flexBasis: BAR_HEIGHT, minHeight: BAR_HEIGHT },
  button: { ...btn.cart_wrapper, flexDirection: 'column', alignSelf: 'center' },
});
