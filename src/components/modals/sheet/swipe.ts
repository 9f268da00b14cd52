export type SwipeLimits = {
  /** Points, or a percentage of the height up to "95%". */
  swipeThreshold?: number | string;
  /** Points per second. */
  swipeOutVelocity?: number;
};

type Release = { offset: number; height: number /** Points per millisecond. */; velocity: number };

function thresholdFor(given: number | string, height: number) {
  if (typeof given === 'number') return given;
  const percent = Number(/^(\d+)%$/.exec(given)?.[1]);
  if (height === 0) return 50;
  return percent <= 95 ? (height * percent) / 100 : height / 2;
}

/** Whether a released sheet goes away: it was flung, or dragged far enough. */
export function isSwipedOut(
  { offset, height, velocity }: Release,
  { swipeThreshold = '50%', swipeOutVelocity = 999 }: SwipeLimits = {},
) {
  return velocity * 1000 > swipeOutVelocity || offset > thresholdFor(swipeThreshold, height);
}
