import type { Page } from '@playwright/test';
import { productPhotoUrl } from '@sandbox/web/media';

/**
 * Answers every picture with a JPEG, as a store does. Each keeps its own address, so each is fetched and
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
  await page.route('**/media/{products,editorial,cut-outs}/**', (route) =>
    route.fulfill({ body, contentType: 'image/jpeg' }),
  );
}
