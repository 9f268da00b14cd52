/*
 * Holds the looks a slide can take, as functions from its distance to an animated style. Each one
 * names the values at distances -1, 0 and 1 through over, and the interpolation fills in the rest,
 * so the styles follow a drag without a render. At distance 0 each motion shows the slide in
 * place, upright and at full size.
 */
import { SLIDE, type SlideMotion } from './Carousel';

type Distance = Parameters<SlideMotion>[0];

/** The values one place behind, at the active place and one ahead; beyond them the trend goes on. */
const over = (
  distance: Distance,
  outputRange: number[] | string[],
  extrapolate: 'extend' | 'clamp' = 'extend',
) => distance.interpolate({ inputRange: [-1, 0, 1], outputRange, extrapolate });

/**
 * Sets slides side by side: at distance 0.5 a slide is half its width to the right, and at 2 two
 * widths.
 */
const inRow = (distance: Distance) => ({ translateX: over(distance, [-SLIDE.width, 0, SLIDE.width]) });

/**
 * Scale and opacity are clamped, while the sideways shift goes on. With row(0.94, 0.7) a slide at
 * distance 2 stays at 0.94 and 0.7 instead of falling to 0.88 and 0.4.
 */
export const row =
  (scale: number, opacity = 1): SlideMotion =>
  (distance) => ({
    opacity: over(distance, [opacity, 1, opacity], 'clamp'),
    transform: [inRow(distance), { scale: over(distance, [scale, 1, scale], 'clamp') }],
  });

/**
 * Cards ahead peek out behind the active one. At distance 2 the trend gives a shift of 56, scale
 * 0.8 and opacity 0.5; a card left behind slides out by its width and fades.
 */
export const stack: SlideMotion = (distance) => ({
  opacity: over(distance, [0, 1, 0.75]),
  transform: [{ translateX: over(distance, [-SLIDE.width, 0, 28]) }, { scale: over(distance, [1, 1, 0.9]) }],
});

/**
 * The passed card flies out to the left, turning by -22 degrees, while the waiting ones sit lower
 * and smaller: at distance 2, 20 down at scale 0.92.
 */
export const tinder: SlideMotion = (distance) => ({
  opacity: over(distance, [0, 1, 0.9]),
  transform: [
    { translateX: over(distance, [-SLIDE.width * 1.2, 0, 0]) },
    { translateY: over(distance, [0, 0, 10]) },
    { rotate: over(distance, ['-22deg', '0deg', '0deg']) },
    { scale: over(distance, [1, 1, 0.96]) },
  ],
});

/**
 * The demo screen prints these keys in its captions, so a new entry shows up there by itself.
 */
export const CUSTOM_MOTIONS: Record<string, SlideMotion> = {
  'Photo album': (distance) => ({
    opacity: over(distance, [0, 1, 1]),
    transform: [
      { translateX: over(distance, [-SLIDE.width, 0, 0]) },
      { rotate: over(distance, ['-25deg', '0deg', '3deg']) },
    ],
  }),
  // The perspective entry gives rotateY its depth; without it the turning slide would merely look
  // narrower.
  Perspective: (distance) => ({
    transform: [
      { perspective: 800 },
      inRow(distance),
      { rotateY: over(distance, ['45deg', '0deg', '-45deg']) },
    ],
  }),
  'Left to right': (distance) => ({
    opacity: over(distance, [0, 1, 0]),
    transform: [{ translateX: over(distance, [SLIDE.width, 0, -SLIDE.width]) }],
  }),
  'From below': (distance) => ({
    opacity: over(distance, [0, 1, 0]),
    transform: [{ translateY: over(distance, [-SLIDE.height, 0, SLIDE.height]) }],
  }),
};
