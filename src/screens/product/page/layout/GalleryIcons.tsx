/*
 * Places the controls that float over the gallery: the back button at the left, and at the right a
 * column with the cart and the product's own icons. Both are positioned absolutely and add em(1)
 * to the top offset given by the caller, which keeps them level.
 */
import { StyleSheet, View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { HeaderIconCart } from '@/components/brand/badges/HeaderIconWithBadge';
import { IconHitSlop } from '@/components/product/tile/IconHitSlop';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { em } from '@/styles/units';
import { HeartAndShare } from './HeartAndShare';

export const GalleryBack = ({ top }: { top: number }) => (
  <View style={[styles.back, { top: top + em(1) }]}>
    <IconHitSlop
      noSvg
      disableContainerStyle
      iconName="header.back"
      aria-label={_('actions.back')}
      onPress={() => NavigationService.back()}
    />
  </View>
);

/**
 * The cart does not depend on the product, so it is there from the start, and the heart and share
 * icons join it once the product is known.
 */
export function GalleryIcons({ product, top }: { product?: FullProduct; top: number }) {
  return (
    <View style={[styles.column, { top: top + em(1) }]}>
      <View style={styles.cart}>
        <HeaderIconCart withPad />
      </View>
      {product && <HeartAndShare product={product} />}
    </View>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', left: em(2), zIndex: 10 },
  // Evens out the icon's own margins, so that it stands over the heart.
  cart: { marginTop: -em(0.5), marginLeft: em(0.5) },
  column: { position: 'absolute', right: em(1), alignItems: 'center', gap: em(1.75), minWidth: em(4) },
});
