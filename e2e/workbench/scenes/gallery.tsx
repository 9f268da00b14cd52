/*
 * Shows a product-like page whose header image is a gallery of three pictures. The header's
 * maximum height comes from the gallery's own measures, so the two agree.
 */
import { noop, range } from 'es-toolkit';
import { Text, View } from 'react-native';
import { gallery_sizes } from '@/components/brand/gallery/measures';
import { OstrelGallery } from '@/components/brand/gallery/OstrelGallerySlider';
import { ScrollViewWithHeaderImage } from '@/components/brand/header-image/ScrollViewWithHeaderImage';

/**
 * The page's origin makes each address absolute.
 */
const IMAGES = ['coat', 'shoes', 'bag'].map((name) => ({
  uri: `${location.origin}/media/editorial/${name}.svg?w=600&h=900`,
}));

export default function GalleryScene() {
  // Twenty padded lines give the page content to scroll under the header.
  return (
    <ScrollViewWithHeaderImage
      headerTitle="Wool coat"
      headerTitleTranslated
      onBack={noop}
      headerMaxHeight={gallery_sizes.item_height}
      imageContentAsImage
      inImageContent={<OstrelGallery images={IMAGES} />}
    >
      {range(20).map((line) => (
        <View key={line} style={{ padding: 24 }}>
          <Text>Detail {line}</Text>
        </View>
      ))}
    </ScrollViewWithHeaderImage>
  );
}
