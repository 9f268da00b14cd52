/*
 * Shows a product's pictures, either as one still image or as a strip that pages sideways, and
 * limits how many are mounted. A timer and the scroll handler each remember a product id, and
 * comparing these with the current id decides how many pictures are drawn. When a swiped tile is
 * given another product, a layout effect returns the strip to its start.
 */
import { uniq } from 'es-toolkit';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { css } from '@/styles/css';
import { imageAssets } from '@/styles/imageAssets';
import { Image } from '@/ui/image/Image';
import { onTouchPress } from '@/ui/touch/onTouchPress';
import { pictureFrame } from './measures';
import type { ProductProps } from './types';
import { useSwipeHint } from './useSwipeHint';

type Props = Pick<ProductProps, 'data' | 'lay' | 'index' | 'multipleImages' | 'imageStyle' | 'onPress'>;

/** Long enough for a swipe to begin without a flash of press feedback. */
const PRESS_FEEDBACK_DELAY = 250;
/** A tile that has kept its product this long is being looked at, not scrolled past. */
const LINGER_MS = 750;

export function PictureStrip({ data, lay, index, multipleImages, imageStyle, onPress }: Props) {
  const strip = useRef<ScrollViewHandle>(null);
  // An id is kept instead of a flag, so the answer is right in the very render that brings a new
  // product: swiped on 1 and recycled to 2, wasSwiped is already false.
  const [swipedId, setSwipedId] = useState<Props['data']['id']>();
  const wasSwiped = swipedId === data.id;
  const [lingeredId, setLingeredId] = useState<Props['data']['id']>();
  // The hint is enabled just for the tile at index 0 with several pictures allowed, and the start
  // of a drag cancels it.
  const cancelHint = useSwipeHint(strip, lay, Boolean(multipleImages) && index === 0);

  // A recycled tile starts at the first picture of its new product.
  useLayoutEffect(() => {
    // A layout effect runs before the screen is painted, so the old offset is not seen under the
    // new product. Clearing the id matters too: otherwise a tile going from 1 to 2 and back to 1
    // would count as swiped while standing at its first picture.
    if (swipedId === undefined || wasSwiped) return;
    strip.current?.scrollTo({ x: 0, animated: false });
    setSwipedId(undefined);
  }, [swipedId, wasSwiped]);

  // The cleanup stops the timer when the product changes or the tile goes away, so a tile that
  // flies by never reaches the second picture.
  useEffect(() => {
    if (!multipleImages) return;
    const timer = setTimeout(() => setLingeredId(data.id), LINGER_MS);
    return () => clearTimeout(timer);
  }, [multipleImages, data.id]);

  const [main, all] = lay === 'full' ? [data.img_big, data.photos_big] : [data.img_medium, data.photos];
  // Repeated addresses are dropped. A missing or empty list falls back to the main picture and
  // then to data.img, so there is always one entry, though its address may be undefined.
  const pictures = multipleImages && all?.length ? uniq(all) : [main ?? data.img];
  const { width, height } = pictureFrame(lay);
  // An isLV product gets a square picture, with a sixth of the layout's image height as padding
  // above and below it.
  const size = { width, height: data.isLV ? width : height };
  const frame = {
    width,
    backgroundColor: data.gallery_bg,
    paddingVertical: data.isLV ? css.prod_list.prod[lay].img.height / 6 : 0,
  };

  // The recycling key joins the address with towar_id, so two products sharing an address still
  // have different keys.
  const picture = (uri?: string) => (
    <Image
      source={{ uri }}
      recyclingKey={`${uri}?${data.towar_id}`}
      placeholder={imageAssets.nophoto.src}
      placeholderContentFit="contain"
      defaultSource={imageAssets.nophoto.src}
      resizeMode="contain"
      style={[size, imageStyle]}
    />
  );

  if (!multipleImages) return <View style={frame}>{picture(pictures[0])}</View>;
  // A tile that flies by costs one picture. The second is made ready for a swipe, which brings the rest.
  const drawn = wasSwiped ? pictures : pictures.slice(0, lingeredId === data.id ? 2 : 1);
  // The content is as wide as the full list, not just the mounted part: with five pictures and two
  // drawn it spans five widths. Otherwise a swipe could not go past what is mounted, and the
  // scroll range would change as the rest arrive.
  return (
    <View style={frame}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
        style={size}
        contentContainerStyle={{ width: pictures.length * width }}
        onScrollBeginDrag={cancelHint}
        onScroll={({ nativeEvent }) => nativeEvent.contentOffset.x > 0 && setSwipedId(data.id)}
      >
        {drawn.map((uri, page) => (
          <Pressable
            key={page}
            accessible={false}
            tabIndex={-1}
            unstable_pressDelay={PRESS_FEEDBACK_DELAY}
            style={({ pressed }) => [size, pressed && { opacity: 0.75 }]}
            onPress={() => onTouchPress(onPress)}
          >
            {picture(uri)}
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}
