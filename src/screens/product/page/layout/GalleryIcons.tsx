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

export function GalleryIcons({ product, top }: { product?: FullProduct; top: number }) {
  return (
    <View style={[styles.column, { top: top + em(1) }]}>
      <HeaderIconCart />
      {product && <HeartAndShare product={product} />}
    </View>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', left: em(2), zIndex: 10 },
  column: { position: 'absolute', right: em(1), alignItems: 'center', gap: em(1.75), minWidth: em(4) },
});
