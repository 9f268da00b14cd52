/*
 * Draws pictures as a row of square tiles, and can open them in a full-screen gallery. Tiles and
 * gallery are built from the same list in the same order, so a tile's index is also the gallery's.
 * A press on a tile and a call through the ref both end in `openImage`. Without pictures, the
 * children stand in a plain view instead of a scrolling one, with the same row style.
 */
import { type PropsWithChildren, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  OstrelGalleryZoom,
  type OstrelGalleryZoomHandle,
} from '@/components/brand/gallery/OstrelGalleryZoom';
import { _ } from '@/i18n/translate';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { css } from '@/styles/css';
import { square } from '@/styles/fragments';
import { Image } from '@/ui/image/Image';
import { FSLoading } from '@/ui/loading/FSLoading';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

/**
 * Does nothing without `withZoom`, as there is then no gallery to open.
 */
export type ImageViewerHandle = { openImage(index: number): void };

export type TileLook = {
  /** The side of the square tiles; else the height in `imgStyle`. */
  imgHeight?: number;
  /**
   * Applied after the square's size, so a width or height set here wins for the picture.
   */
  imgStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
};

type Props = PropsWithChildren<TileLook> & {
  ref?: Ref<ImageViewerHandle>;
  /** `extraContent` is drawn over the tile. */
  images?: readonly { uri: string; extraContent?: ReactNode }[];
  /**
   * Makes the tiles pressable and adds the gallery.
   */
  withZoom?: boolean;
  loading?: boolean;
};

const { wrapper, img } = css.image_viewer;

/**
 * The explicit height comes first, even when it is 0, then a numeric height from the style, then
 * the standard. A style height of '50%' is passed over, since the result must serve as a number:
 * with a standard of 80 it gives 80.
 */
export function tileSide({ imgHeight, imgStyle }: TileLook, standard: number) {
  const styled = StyleSheet.flatten(imgStyle)?.height;
  return imgHeight ?? (typeof styled === 'number' ? styled : standard);
}

/** A scrolling row of square pictures, followed by its children. */
export function ImageViewer({ ref, images = [], withZoom, loading, children, ...look }: Props) {
  const zoom = useRef<OstrelGalleryZoomHandle>(null);
  const openImage = (index: number) => zoom.current?.openAtIndex(index);
  useImperativeHandle(ref, () => ({ openImage }));

  const side = tileSide(look, img.image.height);
  // Flattened into one object because the background colour is also needed by itself: the scroll
  // view gets it too, so the colour does not end with a short row.
  const rowStyle = StyleSheet.flatten<ViewStyle>([wrapper, look.style]);
  // Takes up a tile's height, so the row does not collapse while it has no pictures.
  const spacer = <View style={{ height: side }} />;

  // The address serves as the key, so it must be unique in the list. Extra content lies beside the
  // touchable, not in it; pressing a remove button there does not open the gallery.
  const tiles = images.map(({ uri, extraContent }, index) => {
    const picture = <Image source={{ uri }} style={[img.image, square(side), look.imgStyle]} />;
    // Spoken in both forms: as a button's name with zoom, otherwise as the name of an image.
    const label = _('gallery.picture', [index + 1, images.length]);
    return (
      <View key={uri} style={img.wrapper}>
        {withZoom ? (
          <TouchableNiceBase aria-label={label} onPress={() => openImage(index)}>
            {picture}
          </TouchableNiceBase>
        ) : (
          <View accessible role="img" aria-label={label}>
            {picture}
          </View>
        )}
        {extraContent}
      </View>
    );
  });

  return (
    <View>
      {tiles.length ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ backgroundColor: rowStyle.backgroundColor }}
          contentContainerStyle={rowStyle}
        >
          {spacer}
          {tiles}
          {children}
        </ScrollView>
      ) : (
        <View style={rowStyle}>
          {spacer}
          {children}
        </View>
      )}
      {withZoom && <OstrelGalleryZoom ref={zoom} images={images.map(({ uri }) => ({ uri }))} />}
      {loading && <FSLoading style={styles.cover} />}
    </View>
  );
}

/**
 * Spreads the loading mark over the full width of the viewer.
 */
const styles = StyleSheet.create({ cover: { width: '100%' } });
