/*
 * Plays story slides in a pager and keeps a timed progress bar in step with them. The pager
 * reports its position through onIndexChanged, and that index picks the current slide, which gives
 * the bar its colour and duration. A tap, through useStoryTouch, and the end of a slide's time
 * both go through move, which asks the pager to scroll; the index follows when the pager reports
 * back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager, type PagerHandle } from '@/components/brand/swiper/Pager';
import { useIsScreenShown } from '@/navigation/hooks';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { StoryCloseButton } from './StoryCloseButton';
import { StoryPagination } from './StoryPagination';
import { StorySlideContent } from './StorySlides';
import type { Slide } from './storyRules';
import { useStoryTouch } from './useStoryTouch';

/** Plays the slides in turn, and stays on the last. */
export function StoryViewer({ slides }: { slides: Slide[] }) {
  const pager = useRef<PagerHandle>(null);
  const [index, setIndex] = useState(0);
  // Keyed by slide position, so that a video loading elsewhere does not stop the current bar: with
  // { 1: true } and index 0 the time keeps running.
  const [loadingVideos, setLoadingVideos] = useState<Record<number, boolean>>({});
  const move = (step: number) => pager.current?.scrollTo(index + step, false);
  const { isHeld, slideHandlers, pagerHandlers } = useStoryTouch(move);
  // A slide's button opens its screen on top of the story.
  const isShown = useIsScreenShown();
  // A held touch and a covering screen stop both the slide's content and the bar. Loading is left
  // out, because it stops the bar alone.
  const paused = isHeld || !isShown;
  // Undefined for an empty list; then no pagination is drawn and the close button gets no colour.
  const current = slides[index];

  return (
    <View style={styles.screen}>
      <Pager
        ref={pager}
        showsPagination={false}
        containerStyle={css.flex1}
        onIndexChanged={setIndex}
        {...pagerHandlers}
      >
        {Array.from(slides.entries(), ([position, slide]) => (
          <View key={position} testID="story-slide" style={styles.slide} {...slideHandlers}>
            <StorySlideContent
              slide={slide}
              isCurrent={position === index}
              paused={paused}
              loading={Boolean(loadingVideos[position])}
              onLoadingChange={(loading) => setLoadingVideos((known) => ({ ...known, [position]: loading }))}
            />
          </View>
        ))}
      </Pager>
      {current && (
        <StoryPagination
          index={index}
          total={slides.length}
          color={current.colorBottom}
          milliseconds={current.milliseconds}
          paused={paused || Boolean(loadingVideos[index])}
          onTimeUp={() => move(1)}
        />
      )}
      <StoryCloseButton color={current?.colorTop} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  slide: { ...css.story.storyVariantWrapper, overflow: 'hidden' },
});
