import type { Locator } from '@playwright/test';

/**
 * Flicks to the end of the tile's list at 200 points a frame, which is 12,000 a second. Only frames in which the
 * list moved count: those spent waiting for its next page have nothing to draw.
 */
export function flickToEnd(tile: Locator) {
  return tile.evaluate(async (first) => {
    let list = first.parentElement;
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    const frames: number[] = [];
    let [last, framesAtEnd, mostTiles] = [await new Promise(requestAnimationFrame), 0, 0];
    // A list that has stood still for 120 frames has no further page coming.
    while (list && framesAtEnd < 120) {
      const before = list.scrollTop;
      list.scrollTop += 200;
      framesAtEnd = list.scrollTop === before ? framesAtEnd + 1 : 0;
      const now = await new Promise(requestAnimationFrame);
      if (framesAtEnd === 0) frames.push(now - last);
      mostTiles = Math.max(mostTiles, list.querySelectorAll('[data-testid=product-tile]').length);
      last = now;
    }
    return { frames, mostTiles };
  });
}
