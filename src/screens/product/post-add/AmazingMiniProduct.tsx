import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { TextBadge } from '@/components/brand/badges/TextBadge';
import { OstrelBackgroundSelector } from '@/components/brand/buttons/OstrelBackgroundSelector';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelSwiper } from '@/components/brand/swiper/OstrelSwiper';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import type { SelectorComponentProps } from '@/components/modals/customSelector';
import { CartItem } from '@/components/order/cart-row/CartItem';
import { getFormattedPrice } from '@/i18n/prices';
import { hasTranslation } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { selectHasResale } from '@/store/main/selectors';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { type Id, sameId } from '@/utils/data/ids';
import { AmazingModalWrapper } from './AmazingModalWrapper';
import { getCartSummary, recordOfLine } from './sheetLines';
import { useCartProducts } from './useCartProducts';

type Props = SelectorComponentProps<FullProduct, [fromPsr: boolean]> & { lastCartItem?: Id | null };

const PRE_OWNED = 1;
const SIDES = [
  { title: 'cart.tab_bar.cart_new', textProps: { upper: false } },
  { title: 'cart.tab_bar.cart_pre_owned', textProps: { color: palette.success } },
];
const OWN_WORDING = 'product.actions.go_to_cart2';

/** The whole cart, a line to a page, starting on the line just added. */
export function AmazingMiniProduct({ prod, lastCartItem, onPress, onDismiss }: Props) {
  const cart = useAppSelector((state) => state.cart.items);
  const psrCart = useAppSelector((state) => state.psr.cart.items);
  const hasPreOwned = useAppSelector(selectHasResale);
  const loaded = useCartProducts(hasPreOwned);
  const [side, setSide] = useState(prod.is_psr ? PRE_OWNED : 0);
  const [rowIsBusy, setRowIsBusy] = useState(false);
  useDebugName('mini_cart', loaded);

  const isPsr = hasPreOwned && (side === PRE_OWNED || cart.length === 0);
  const lines = isPsr ? psrCart : cart;
  const products = isPsr ? loaded.psrProducts : loaded.products;
  const added = lines.findIndex(({ towar_id }) => sameId(towar_id, lastCartItem || prod.towar_id));

  return (
    <AmazingModalWrapper title="product.actions.success.addtocart" onDismiss={onDismiss}>
      {hasPreOwned && cart.length > 0 && psrCart.length > 0 && (
        <OstrelBackgroundSelector
          skin="tab_view"
          data={SIDES}
          index={side}
          onPress={setSide}
          renderBadge={(index) => index === PRE_OWNED && <TextBadge label="psr.label.badge" />}
        />
      )}
      <OstrelSwiper
        key={String(isPsr)}
        bounces
        maxDots={10}
        dotStyle={styles.dot}
        showsPagination={lines.length > 1}
        width={vw(100)}
        index={Math.max(added, 0)}
        style={styles.swiper}
      >
        {lines.map((line) => (
          <View key={line.towar_id} style={[styles.page, lines.length > 1 && styles.aboveDots]}>
            <CartItem
              data={recordOfLine(line, products ?? [], prod)}
              cartCounts={[line]}
              available
              withoutActions
              withoutNotifications
              style={css.amazing.item}
              updateWaiting={(key) => setRowIsBusy(Boolean(key))}
            />
          </View>
        ))}
      </OstrelSwiper>
      <View style={styles.sum}>
        <OstrelText h2 upper>
          cart.to_pay
        </OstrelText>
        {loaded.loading || rowIsBusy ? (
          <View>
            <Loading />
          </View>
        ) : (
          <OstrelTextTranslated h2>
            {products ? String(getFormattedPrice(getCartSummary(lines, products), prod.currency)) : '-'}
          </OstrelTextTranslated>
        )}
      </View>
      <OstrelButton
        fullWidth
        squared
        title={hasTranslation(OWN_WORDING) ? OWN_WORDING : 'product.actions.go_to_cart'}
        onPress={() => onPress(isPsr)}
      />
    </AmazingModalWrapper>
  );
}

const { height: sliderHeight, ...slider } = css.amazing.slider;

const styles = StyleSheet.create({
  // A row grows with its prices and notes, so the slider's height is only its least.
  swiper: { ...slider, minHeight: sliderHeight },
  // The dots alone tell why the sum is more than the line in view, so the faint ones must show too.
  dot: { ...css.swiper.dot, backgroundColor: palette.grey },
  page: { paddingHorizontal: em(1) },
  aboveDots: { paddingBottom: em(1.5) },
  sum: { ...css.amazing.footer, height: em(2.5) },
});
