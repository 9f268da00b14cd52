/** The turn, in degrees, of a drag: `rotationRatio` of the width is half a circle. */
export const turnOf = (distance: number, width: number, rotationRatio: number) =>
  (180 * distance) / (rotationRatio * width);

/** The frame that shows any angle, a negative one too. */
export function frameAt(rotation: number, frames: number) {
  const angle = rotation - 360 * Math.floor(rotation / 360);
  return Math.min(Math.floor(angle / (360 / frames)), frames - 1);
}
