import type { StoryProduct, StorySlide } from '@/api/wire/page';
import { os } from '@/platform/os/os';
import { palette } from '@/styles/palette';
import { em, screen } from '@/styles/units';
import { isRecord } from '@/utils/data/typeTests';

export type Slide = StorySlide & { colorTop: string; colorBottom: string; milliseconds: number };

const USUAL_SECONDS = 4;
const LONGEST_TAP_MS = 300;

const { white, black } = palette;
const COLORS = new Map<StorySlide['elementType'], [top: string, bottom: string]>([
  ['image-full-screen', [white, white]],
  ['video', [white, white]],
  ['image-half-screen', [white, black]],
  ['product', [black, black]],
]);

/** The slides that can be drawn, each with its colours and duration. */
export function playableSlides(stories: StorySlide[] | undefined, timeout: unknown): Slide[] {
  return (Array.isArray(stories) ? stories : []).flatMap((slide) => {
    const [top, bottom] = (isRecord(slide) && COLORS.get(slide.elementType)) || [];
    if (!top || !bottom) return [];
    const seconds = [slide.slideDuration, timeout].map(Number).find((given) => given > 0) ?? USUAL_SECONDS;
    return {
      ...slide,
      colorTop: slide.colorTop || top,
      colorBottom: slide.colorBottom || bottom,
      milliseconds: seconds * 1000,
    };
  });
}

/** How many slides a touch moves by. A hold, and a tap on the strip of the button and the bars, move by none. */
export function stepOfTouch({ x, y, duration }: { x: number; y: number; duration: number }) {
  const isTap = duration <= LONGEST_TAP_MS && y < screen.height - em(6) - os.insets.bottom;
  return isTap ? Math.sign(x - screen.width / 2) : 0;
}

/** The regular price, and the price to pay when that is a reduced one. */
export const pricesOf = ({ price = 0, oldPrice, discount = 0 }: StoryProduct) => ({
  regular: oldPrice || price,
  reduced: discount > 0 ? price : undefined,
});
