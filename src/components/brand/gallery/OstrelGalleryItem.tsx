/*
 * Draws one page of the gallery as a button around a picture. The button is drawn with its owner,
 * while the picture is memoised apart from it. A new `onPress` thus takes effect without drawing
 * the image again.
 */
import { isEqual } from 'es-toolkit';
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { _ } from '@/i18n/translate';
import { em, isAndroid } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { type GalleryImage, NO_PHOTO, sourceOf } from './images';
import { gallery_sizes } from './measures';

export type GalleryLook = { isSoldout?: boolean; square?: boolean; galleryBg?: string };

type PictureProps = GalleryLook & { item: GalleryImage };

const { slider_width, item_width, item_height } = gallery_sizes;

/**
 * Sources are compared by content, so an equal source in a new object causes no redraw.
 */
const Picture = memo(
  ({ item, isSoldout, square, galleryBg }: PictureProps) => (
    <Image
      source={sourceOf(item)}
      defaultSource={NO_PHOTO}
      resizeMode="cover"
      style={[
        styles.picture,
        square && styles.square,
        isSoldout && styles.soldOut,
        { backgroundColor: galleryBg },
      ]}
    />
  ),
  (before, now) => before.isSoldout === now.isSoldout && isEqual(sourceOf(before.item), sourceOf(now.item)),
);

/** One page of the gallery. Its picture is drawn again only for another image or sold-out flag. */
export function OstrelGalleryItem({ onPress, ...picture }: PictureProps & { onPress?: () => void }) {
  return (
    <Pressable role="button" aria-label={_('gallery.enlarge')} onPress={onPress} style={styles.frame}>
      <Picture {...picture} />
    </Pressable>
  );
}

/**
 * The frame must be as wide as a page of its row: the full slider on Android, where padding sets
 * the picture in, and `item_width` elsewhere. `square` comes after `picture` in the style list and
 * so replaces its full height.
 */
const styles = StyleSheet.create({
  frame: {
    height: item_height,
    justifyContent: 'center',
    overflow: 'hidden',
    ...(isAndroid
      ? { width: slider_width, paddingHorizontal: em() }
      : { width: item_width, borderRadius: em(0.5) }),
  },
  picture: { width: '100%', height: '100%' },
  square: { height: item_width },
  soldOut: { opacity: 0.5 },
});
