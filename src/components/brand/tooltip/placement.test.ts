/*
 * Checks the placement steps as plain functions, without rendering: the first guess from the
 * anchor, then the two rounds of measuring.
 */
import { screen, vw } from '@/styles/units';
import { afterMeasuring, bubbleStyle, firstPlacement } from './placement';

const { width, height } = screen;
const placedAt = (x: number, y: number) => firstPlacement({ x, y, w: 20, h: 20 }, screen);

test('a bubble grows towards the middle, above its anchor except near the top', () => {
  expect(bubbleStyle(placedAt(10, height / 2))).toMatchObject({ left: 10, bottom: height / 2, opacity: 0 });
  // The anchor spans from `width - 30` to `width - 10`, which leaves 10 on the right; its lower
  // edge is 40 + 20 = 60.
  expect(bubbleStyle(placedAt(width - 30, 40))).toMatchObject({ right: 10, top: 60 });
});

test('a tall bubble is widened first, and moved below if it still reaches the top', () => {
  // Taller than wide and above the top edge, so it meets both conditions.
  const tall = { x: 10, y: -5, width: vw(50), height };
  const widened = afterMeasuring(placedAt(10, height / 2), tall);
  expect(bubbleStyle(widened)).toMatchObject({
    maxWidth: Math.floor(vw(75)),
    bottom: height / 2,
    opacity: 0,
  });
  // The second round does not widen again. It moves the bubble below the anchor, whose height of
  // 20 is added, and makes it visible.
  expect(bubbleStyle(afterMeasuring(widened, tall))).toMatchObject({ top: height / 2 + 20, opacity: 1 });
});
