/*
 * Shows the entries of otherColors as tappable thumbnails under a heading, and hands the id of the
 * tapped one to the caller. Up to four are centred in a plain row, while five or more go into a
 * horizontal scroller.
 */
import { StyleSheet, View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { _ } from '@/i18n/translate';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { otherColors } from '@/screens/product/page/productRules';
import { row } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { em, img_ratio, vw } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import type { Id } from '@/utils/data/ids';
import { BlockHeading, PAGE_PADDING } from './BlockHeading';

const SCROLLS_FROM = 5;
/**
 * The width inside the page padding is divided into 4.5 slots, and each slot gives up em(1) for
 * the gap. Four thumbnails with their three gaps take four slots less one gap, so they fit the row
 * that cannot scroll.
 */
const WIDTH = (vw(100) - 2 * PAGE_PADDING) / 4.5 - em(1);

export function ColorsBlock({
  product,
  onPress,
}: {
  product: FullProduct;
  onPress: (variantId: Id) => void;
}) {
  const thumbnails = otherColors(product).map(({ id, name, thumbnail }) => (
    <TouchableNice key={id} aria-label={`${_('product.labels.color')}: ${name}`} onPress={() => onPress(id)}>
      <Image
        source={{ uri: thumbnail }}
        defaultSource={imageAssets.nophoto.src}
        resizeMode="contain"
        style={[styles.thumbnail, { backgroundColor: product.gallery_bg }]}
      />
    </TouchableNice>
  ));
  // With no other colours the heading is left out too.
  if (thumbnails.length === 0) return null;

  return (
    <>
      <BlockHeading title="product.labels.colors" />
      {thumbnails.length < SCROLLS_FROM ? (
        <View style={[styles.row, styles.centred]}>{thumbnails}</View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {thumbnails}
        </ScrollView>
      )}
    </>
  );
}

/**
 * The gap must equal the em(1) that WIDTH subtracts, or the slots no longer add up.
 */
const styles = StyleSheet.create({
  row: { ...row, gap: em(1), paddingHorizontal: PAGE_PADDING },
  centred: { justifyContent: 'center' },
  thumbnail: { width: WIDTH, height: WIDTH * img_ratio },
});
