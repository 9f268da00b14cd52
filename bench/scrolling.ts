import type { Locator, Page } from '@playwright/test';
import { productPhotoUrl } from '@sandbox/web/media';

/** Flicks to the end of the tile's list at 200 points a frame, which is 12,000 a second. */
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
      frames.push(now - last);
      mostTiles = Math.max(mostTiles, list.querySelectorAll('[data-testid=product-tile]').length);
      last = now;
    }
    return { frames: frames.slice(0, -framesAtEnd), mostTiles };
  });
}

/**
 * Answers every product picture with a JPEG, as a store does. Each keeps its own address, so each is fetched and
 * decoded. The sandbox's own are SVG, for each of which a browser builds a whole document on the main thread.
 */
export async function servePhotographs(page: Page) {
  const studio = await page.context().newPage();
  await studio.setViewportSize({ width: 600, height: 900 });
  await studio.goto(new URL(productPhotoUrl({ kind: 'coat', colour: '#b5844f', seed: 1, view: 0 })).pathname);
  await studio
    .locator('svg')
    .evaluate((drawing) => drawing.setAttribute('style', 'width: 100%; height: 100%'));
  const body = await studio.screenshot({ type: 'jpeg' });
  await studio.close();
  await page.route('**/media/products/**', (route) => route.fulfill({ body, contentType: 'image/jpeg' }));
}
