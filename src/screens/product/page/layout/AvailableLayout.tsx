/*
 * Lays out a product page with the gallery in a tall header and the content below it. The scroll
 * position is reported to the parent and returns as `scrolledDown`, which takes away the plain
 * header and the gallery's back arrow once the top bar is due.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { gallery_sizes } from '@/components/brand/gallery/measures';
import { ScreenViewScrollImg } from '@/components/brand/header-image/ScrollViewWithHeaderImage';
import type { ProductReference } from '@/navigation/params/product';
import { os } from '@/platform/os/os';
import { isSoldout } from '@/screens/product/page/productRules';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { GalleryBack, GalleryIcons } from './GalleryIcons';
import { ProductGallery, SoldOutCard } from './ProductGallery';
import { TitleBlock } from './TitleBlock';

type Props = PropsWithChildren<{
  record: ProductReference;
  product?: FullProduct;
  scrolledDown: boolean;
  onScrolledDown: (scrolledDown: boolean) => void;
}>;

/**
 * Worked out when the module is loaded, so the insets have to be known by then. The gallery, its
 * icons and the arrow share this offset.
 */
const TOP_OFFSET = os.insets.top + em(1);
const DOTS_ROOM = em(3);
/**
 * Slightly less than the gallery's height: for an item 500 high, the switch comes at an offset of
 * 495.
 */
const TOP_BAR_FROM = 0.99 * gallery_sizes.item_height;

/** The gallery, and the page that slides over it. */
export function AvailableLayout({ record, product, scrolledDown, onScrolledDown, children }: Props) {
  // The record fills the gallery and the title until the product is there; being sold out is
  // judged on the loaded product alone.
  const shown = product ?? record;
  return (
    <ScreenViewScrollImg
      // The plain header bridges the way from the gallery's icons to the top bar.
      Headers={scrolledDown ? [] : [{ headerContainerStyle: { paddingTop: os.insets.top } }]}
      headerTitle={shown.title}
      headerTitleTranslated
      // One arrow serves the gallery and, above it, the header that fades in.
      actionButton={!scrolledDown && <GalleryBack top={TOP_OFFSET} />}
      headerMinHeight={os.insets.top + css.app_header.outer2.height}
      headerMaxHeight={TOP_OFFSET + gallery_sizes.item_height + DOTS_ROOM}
      bgColor={palette.white}
      contentBg={palette.white}
      onScroll={({ nativeEvent }) => onScrolledDown(nativeEvent.contentOffset.y >= TOP_BAR_FROM)}
      inImageContent={
        <View style={{ paddingTop: TOP_OFFSET }}>
          <ProductGallery product={shown} />
          {product && isSoldout(product) && <SoldOutCard />}
          <GalleryIcons product={product} top={TOP_OFFSET} />
        </View>
      }
    >
      <TitleBlock record={record} product={product} />
      {children}
    </ScreenViewScrollImg>
  );
}
