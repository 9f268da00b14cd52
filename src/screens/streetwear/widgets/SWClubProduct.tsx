/*
 * Chooses how a product is shown: as a single tile, as a looping swiper of tiles, or not at all.
 * In the swiper each picture is a `ProductTile` with its own press behaviour mostly switched off,
 * and the action button or sold-out label is drawn once, above the slides, so that it stays put
 * while they move.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelSwiper } from '@/components/brand/swiper/OstrelSwiper';
import { isDevMode } from '@/runtime/devMode';
import { ProductTile } from './ProductTile';
import type { SWClubProductProps } from './productProps';
import { SoldOutButton } from './SoldOutButton';
import { SWCStyles } from './SWCStyles';

/** Shows developers whether the swiper has been measured. */
const phaseColor = (isLaidOut: boolean) => (isLaidOut ? 'lightyellow' : 'orange');

/**
 * `soldout`, `style` and `paginationStyle` are taken out so that `tile`, which is spread into each
 * slide, does not carry them. Otherwise each slide would draw a sold-out label of its own.
 */
function SWClubProductSwiper({ images = [], soldout, style, paginationStyle, ...tile }: SWClubProductProps) {
  const { id, action, buttonTitle, height = SWCStyles.tile.height } = tile;
  const [isLaidOut, setLaidOut] = useState(false);
  // In developer mode the phase colour replaces the product's own background.
  const bgColor = isDevMode() ? phaseColor(isLaidOut) : tile.bgColor || SWCStyles.background;

  // The swiper's key joins the addresses, so a changed set of pictures mounts a fresh swiper. The
  // `noop` given to the slides stops a deep link from opening on a press, but a function in
  // `action` still runs, because the tile looks at that first.
  return (
    <View
      style={[SWCStyles.tile, { height, backgroundColor: bgColor }, style]}
      onLayout={() => setLaidOut(true)}
    >
      <OstrelSwiper
        key={images.join()}
        loop
        width={SWCStyles.tile.width}
        height={height}
        paginationStyle={paginationStyle ?? SWCStyles.pagination}
      >
        {images.map((image) => (
          <ProductTile
            key={image}
            {...tile}
            image={image}
            bgColor={bgColor}
            style={styles.slide}
            onPress={noop}
          />
        ))}
      </OstrelSwiper>
      <View style={[SWCStyles.swiper_button, styles.buttons]}>
        {typeof action === 'function' && buttonTitle && !soldout ? (
          <OstrelButton translated title={buttonTitle} onPress={() => action(id)} />
        ) : null}
        {soldout ? <SoldOutButton /> : null}
      </View>
    </View>
  );
}

/** A product's tile, or a swiper of tiles when it has several pictures. */
export function SWClubProduct(props: SWClubProductProps) {
  // A single `image` wins, even when `images` is filled too.
  if (props.image) return <ProductTile {...props} />;
  if (!props.images?.length) return null;
  // The sold-out label takes the place of the slides' own button.
  return <SWClubProductSwiper {...props} showBuyNow={props.showBuyNow && !props.soldout} />;
}

/**
 * `box-none` lets touches beside the buttons through to the swiper, so a swipe can start there.
 */
const styles = StyleSheet.create({ slide: { marginVertical: 0 }, buttons: { pointerEvents: 'box-none' } });
