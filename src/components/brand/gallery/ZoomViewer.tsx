/*
 * Pages sideways through full-screen images and lets them be zoomed. `page` is a running number
 * that may fall below 0 or pass the count, and `imageAtPage` turns it into an image. A page lies
 * at its number times the screen width, and `offset` shifts the whole row the other way. Dragging
 * changes `offset` on the UI thread; on release the nearest page is chosen and React learns of it
 * through `arriveAt`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { _ } from '@/i18n/translate';
import { fullSize } from '@/styles/fragments';
import { screen } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { type GalleryImage, imageAtPage, NO_PHOTO, sourceOf } from './images';
import { useZoom } from './useZoom';

type Props = {
  images: readonly GalleryImage[];
  startIndex: number;
  onChange: (index: number) => void;
  galleryBg?: string;
};

const { width } = screen;
/** How many seconds of its speed a released page is credited with. */
const TOSS = 0.2;

/** Pages through images without end: the page number runs on, and only its two neighbours are drawn. */
export function ZoomViewer({ images, startIndex, onChange, galleryBg }: Props) {
  // `startIndex` counts on mounting alone. An owner may therefore feed the index from `onChange`
  // back in without moving the row.
  const [page, setPage] = useState(startIndex);
  const offset = useSharedValue(-startIndex * width);
  const zoom = useZoom();
  const count = images.length;

  function arriveAt(next: number) {
    setPage(next);
    onChange(imageAtPage(next, count));
  }

  // Off while an image is zoomed. Failing after 16 points up or down leaves vertical swipes to a
  // gesture around the viewer.
  const paging = Gesture.Pan()
    .enabled(count > 1 && !zoom.isZoomed)
    .maxPointers(1)
    .activeOffsetX([-10, 10])
    .failOffsetY([-16, 16])
    .onChange(({ changeX }) => offset.set(offset.get() + changeX))
    .onEnd(({ velocityX }) => {
      // With a width of 400, page 2 rests at -800. Released at -920 with a speed of -500, it
      // counts as -1020, or 2.55 pages, and goes to 3. The clamp holds a faster toss to one page,
      // as no further one is drawn.
      const next = clamp(Math.round(-(offset.get() + velocityX * TOSS) / width), page - 1, page + 1);
      offset.set(withTiming(-next * width, { easing: Easing.out(Easing.cubic) }));
      // Called while the row still glides; the target is already drawn as a neighbour, so no gap
      // shows.
      if (next !== page) scheduleOnRN(arriveAt, next);
    });

  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  // The first gesture to activate cancels the other, so one touch does not both page and zoom.
  return (
    <GestureDetector gesture={Gesture.Race(paging, zoom.gesture)}>
      <View
        accessible
        collapsable={false}
        role="img"
        aria-label={_('gallery.picture', [imageAtPage(page, count) + 1, count])}
        style={styles.viewer}
      >
        <Animated.View style={[styles.row, motion]}>
          {(count > 1 ? [page - 1, page, page + 1] : [page]).map((place) => (
            <View key={place} style={[styles.page, { left: place * width }]}>
              <Animated.View style={[fullSize, zoom.style]}>
                <Image
                  source={sourceOf(images[imageAtPage(place, count)])}
                  defaultSource={NO_PHOTO}
                  styleFailed={styles.failed}
                  resizeMode="contain"
                  style={[fullSize, { backgroundColor: galleryBg }]}
                />
              </Animated.View>
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/**
 * Each page cuts off its overflow, which keeps an enlarged image out of its neighbours.
 */
const styles = StyleSheet.create({
  viewer: { flex: 1, overflow: 'hidden', backgroundColor: '#fff' },
  row: { flex: 1, pointerEvents: 'none' },
  page: { position: 'absolute', top: 0, bottom: 0, width, overflow: 'hidden' },
  failed: { backgroundColor: 'transparent' },
});
