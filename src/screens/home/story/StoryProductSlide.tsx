/*
 * Lays out a story slide for a product: a card with the picture, the names and the prices, and the
 * slide's own texts and button below it. Whether one price or two are shown is settled by
 * pricesOf, and the rest of the styling follows from its answer.
 */
import { StyleSheet, View } from 'react-native';
import type { StoryProduct } from '@/api/wire/page';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { pictureSource } from '@/components/home/media';
import { OmnibusPrice } from '@/components/product/price/OmnibusPrice';
import { getFormattedPrice } from '@/i18n/prices';
import { css } from '@/styles/css';
import { sizedText, textSize } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { StoryInfoSection } from './StoryInfoSection';
import { pricesOf, type Slide } from './storyRules';

const look = css.story.storyVariant2;

function Prices({ product }: { product: StoryProduct }) {
  // A product with price 960, oldPrice 1200 and discount 20 gives 1200 struck through and 960 in
  // red under it. One with price 1200 and discount 0 gives just 1200.
  const { regular, reduced } = pricesOf(product);
  // Compared with undefined and not tested for truth, so a reduced price of 0 would still be shown
  // as a price.
  const isReduced = reduced !== undefined;
  return (
    <View>
      <OstrelTextTranslated
        right
        pad0
        inactive={isReduced}
        style={isReduced ? styles.struck : textSize('smaller')}
      >
        {getFormattedPrice(regular, product.currency)}
      </OstrelTextTranslated>
      {isReduced && (
        <OstrelTextTranslated right pad0 fs14 color={palette.red_red}>
          {getFormattedPrice(reduced, product.currency)}
        </OstrelTextTranslated>
      )}
    </View>
  );
}

export function StoryProductSlide({ slide }: { slide: Slide }) {
  // The product can be missing. The card then holds the picture alone, without alternative text,
  // and the info section is still drawn.
  const { product } = slide;
  return (
    <>
      <View style={styles.card}>
        <Image
          source={pictureSource(slide.src)}
          alt={product?.title}
          resizeMode="contain"
          style={css.flex1}
        />
        {product ? (
          <>
            <View style={styles.row}>
              <View style={css.flex1}>
                <OstrelTextTranslated left pad0 fs14>
                  {product.designer}
                </OstrelTextTranslated>
                <OstrelTextTranslated left pad0 fs14 grey>
                  {product.title}
                </OstrelTextTranslated>
              </View>
              <Prices product={product} />
            </View>
            <OmnibusPrice product={product} containerStyle={styles.lowestPrice} />
          </>
        ) : null}
      </View>
      <StoryInfoSection slide={slide} />
    </>
  );
}

/**
 * The shared styles are spread first, so the values written after them win. The card's flex lets
 * it take the height that the info section leaves, and the picture inside shrinks to fit without
 * being cropped.
 */
const styles = StyleSheet.create({
  card: { ...look.productWrapper, flex: 1, alignItems: 'stretch' },
  row: { ...look.productText, gap: em(1), paddingTop: em(0.75) },
  struck: { ...sizedText(em(1)), textDecorationLine: 'line-through' },
  lowestPrice: { justifyContent: 'flex-end', marginTop: em(0.25) },
});
