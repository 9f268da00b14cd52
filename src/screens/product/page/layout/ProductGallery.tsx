/*
 * Shows a product's pictures, or a placeholder while there are none, and separately provides the
 * card that announces a product as not available. The gallery takes a ProductReference, so the
 * full product is not needed to draw it.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelGallery } from '@/components/brand/gallery/OstrelGallerySlider';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { hasTranslation } from '@/i18n/translate';
import type { ProductReference } from '@/navigation/params/product';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';
import { GalleryPlaceholder } from './placeholders';

export function ProductGallery({ product }: { product: ProductReference }) {
  const { images, towar_id, isLV, gallery_bg } = product;
  if (!images?.length) return <GalleryPlaceholder />;
  // Keying by towar_id remounts the gallery for another variant, so inner state does not carry
  // over from the previous one. Zoom is on from two images upwards.
  return (
    <OstrelGallery
      key={towar_id}
      images={images.map((uri) => ({ uri }))}
      hasZoom={images.length > 1}
      square={isLV}
      galleryBg={gallery_bg}
    />
  );
}

const OWN_WORDING = 'product.labels.product_not_available';

/**
 * The first wording is used only where it has a translation, and the general one otherwise. The
 * card ignores touches, so they reach what lies under it.
 */
export function SoldOutCard() {
  return (
    <View style={styles.card}>
      <OstrelText h2 upper role="heading">
        {hasTranslation(OWN_WORDING) ? OWN_WORDING : 'product.labels.not_available'}
      </OstrelText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: '42%',
    alignSelf: 'center',
    paddingVertical: em(1.25),
    paddingHorizontal: em(3),
    backgroundColor: alphaColor(palette.white, 0.9),
    pointerEvents: 'none',
  },
});
