/*
 * Draws a product as a pressable picture with an optional caption and a button near the bottom
 * edge, and decides where a press leads. The tile and its buy-now button share one handler,
 * whereas the sold-out label goes straight to the product's own screen.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { ClubImage } from './ClubImage';
import type { SWClubProductProps } from './productProps';
import { SoldOutButton } from './SoldOutButton';
import { SWCStyles } from './SWCStyles';

/** A product with one picture. */
export function ProductTile(props: SWClubProductProps) {
  const { id, name, slug, image, soldout, action, onPress, bgColor, height = SWCStyles.tile.height } = props;
  const openProduct = () => NavigationService.navigate('streetwear_club_product', { id, name, slug });

  // The order of the cases matters. A function in `action` wins over `onPress`, which wins over
  // the sold-out case, and a deep link comes last. So a sold-out product with a deep link opens
  // its product screen, not the link, and a do-nothing `onPress` switches off both.
  function press() {
    if (typeof action === 'function') action(id);
    else if (onPress) onPress(id);
    else if (soldout) openProduct();
    else if (action) NavigationService.openDeepLink(action);
  }

  // The caller's style stands last and can override the height and background set here. The swiper
  // relies on this to take the margins off its slides. An empty `bgColor` falls back to the shared
  // background.
  return (
    <TouchableNice
      role="link"
      aria-label={name}
      activeOpacity={1}
      style={[SWCStyles.tile, { height, backgroundColor: bgColor || SWCStyles.background }, props.style]}
      onPress={press}
    >
      <ClubImage uri={image} style={[StyleSheet.absoluteFill, SWCStyles.product_image, props.imageStyle]} />
      {props.displayName && (
        <OstrelTextTranslated p1 upper style={SWCStyles.caption}>
          {name}
        </OstrelTextTranslated>
      )}
      <View style={SWCStyles.tile_button}>
        {soldout ? (
          <SoldOutButton onPress={openProduct} />
        ) : (
          props.showBuyNow && (
            <OstrelButton
              variant="white"
              title="actions.buy_now"
              buttonStyle={styles.clear}
              onPress={press}
            />
          )
        )}
      </View>
    </TouchableNice>
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
