import { clamp } from 'es-toolkit';

type Effects = {
  /** The offset at which the designers begin. */
  offset: number;
  scrollTo(y: number): void;
  showTopBar(show: boolean): void;
};

/** A scroll that was only just snapped ends with a momentum event of its own. */
const MOMENTUM_PAUSE = 250;

/** Keeps the home screen resting on the banners or on the designers, with the top bar over the latter. */
export function createSnapping({ offset, scrollTo, showTopBar }: Effects) {
  let lastPercent = 0;
  let lastDy = 0;
  let lastMomentumEnd = Number.NEGATIVE_INFINITY;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const getPercentScroll = (y: number) => clamp(Math.round((y / offset) * 10_000) / 100, 0, 100);

  function handleScrollEnd(y: number) {
    const percent = getPercentScroll(y);
    if (percent === 100) return;
    const toDesigners = percent > 90 || (percent >= 10 && lastDy > 0);
    scrollTo(toDesigners ? offset : 0);
  }

  return {
    handleScrollEnd,

    handleScroll(y: number, dy: number) {
      lastDy = dy || lastDy;
      const percent = Math.round(getPercentScroll(y));
      if (percent < lastPercent && percent < 10) showTopBar(false);
      if (percent > lastPercent && percent > 90) showTopBar(true);
      lastPercent = percent;
    },

    handleScrollMomentumEnd(y: number) {
      if (Date.now() - lastMomentumEnd < MOMENTUM_PAUSE) return;
      lastMomentumEnd = Date.now();
      const percent = getPercentScroll(y);
      if (percent > 5 && percent < 95) timer = setTimeout(() => handleScrollEnd(y));
    },

    stop: () => clearTimeout(timer),
  };
}
