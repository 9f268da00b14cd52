import { StyleSheet, View } from 'react-native';
import type { FullProduct } from '@/api/records/product';
import { HeaderIconCart } from '@/components/brand/badges/HeaderIconWithBadge';
import { IconHitSlop } from '@/components/product/tile/IconHitSlop';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { spreadRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { HeartAndShare } from './HeartAndShare';

export function GalleryIcons({ product, top }: { product?: FullProduct; top: number }) {
  return (
    <View style={[styles.bar, { top: top + em(1) }]}>
      <IconHitSlop
        noSvg
        disableContainerStyle
        iconName="header.back"
        aria-label={_('actions.back')}
        onPress={() => NavigationService.back()}
      />
      <View style={styles.column}>
        <HeaderIconCart />
        {product && <HeartAndShare product={product} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...spreadRow,
    alignItems: 'flex-start',
    position: 'absolute',
    left: em(2),
    right: em(1),
    pointerEvents: 'box-none',
  },
  column: { alignItems: 'center', gap: em(1.75), minWidth: em(4) },
});
