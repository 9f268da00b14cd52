/*
 * Renders a product on a transparent ground, either flat or turned. For an angle that is not a
 * multiple of 360, the side view is stored once in the defs and `turned` stamps it 25 times, from
 * the far slice to the near one, over a single shadow.
 */
import { drawProduct } from './drawings';
import type { ProductKind } from './kinds';
import { SHARED_DEFS, times } from './pen';

type CutOut = { kind: ProductKind; colour: string; seed: number; angle: number };

const SLICES = 25;
const HALF_DEPTH = 52;

/** Stacks the side view into a rounded solid, and looks at that from the angle. */
function turned(angle: number, foot: number) {
  const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  // Past a quarter turn the product is seen mirrored. Flipping the offset as well keeps the last
  // painted slice the nearest.
  const facing = cos < 0 ? -1 : 1;
  return times(SLICES, (slice) => {
    const depth = (2 * slice) / (SLICES - 1) - 1;
    // The outermost slices shrink to 0.9, while halfway out they still have 0.994, which rounds
    // just the edges.
    const size = 1 - 0.1 * depth ** 4;
    // The minimum width of 0.12 keeps the slices visible when seen edge-on at 90 degrees.
    const [x, width] = [depth * HALF_DEPTH * sin * facing, facing * Math.max(Math.abs(cos), 0.12)];
    // Shrinking would lift the foot off the ground, so the slice is lowered by the loss: foot 100
    // at size 0.9 moves down 10.
    return `<use href="#side" transform="translate(${x.toFixed(1)} ${foot * (1 - size)}) scale(${width * size} ${size})"/>`;
  });
}

/** A product on no background, turned by an angle in degrees. */
export function cutOut({ kind, colour, seed, angle }: CutOut) {
  const { markup, foot } = drawProduct(kind, colour, seed);
  const isLow = foot < 100;
  const [width, height] = isLow ? [480, 270] : [480, 560];
  // The shadow is cut out here because it would otherwise be stamped with every slice.
  const side = markup.replace(/<ellipse [^>]*#shadow[^>]*>/, '');
  const body =
    angle % 360
      ? `<ellipse cy="${foot}" rx="185" ry="13" fill="url(#shadow)"/>${turned(angle, foot)}`
      : markup;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * width}" height="${2 * height}" viewBox="${-width / 2} ${-height / 2} ${width} ${height}"><defs>${SHARED_DEFS}${angle % 360 ? `<g id="side">${side}</g>` : ''}</defs>${body}</svg>`;
}
