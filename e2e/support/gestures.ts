import { expect, type Locator, type Page } from '@playwright/test';

export type Pointer = 'mouse' | 'touch';
export const POINTERS: Pointer[] = ['mouse', 'touch'];

const STEPS = 12;

/** Drags an element by a distance, with the mouse or a real touch. `from` is where along its width it is held. */
export async function drag(target: Locator, { x = 0, y = 0, from = 0.5 }, pointer: Pointer = 'mouse') {
  const page = target.page();
  const box = await boxOf(target);
  const at = (share: number) => ({
    x: box.x + box.width * from + x * share,
    y: box.y + box.height / 2 + y * share,
  });

  if (pointer === 'mouse') {
    await page.mouse.move(at(0).x, at(0).y);
    await page.mouse.down();
    await page.mouse.move(at(1).x, at(1).y, { steps: STEPS });
    return page.mouse.up();
  }
  await touch(page, (share) => [at(share)]);
}

/** Holds an element until the press has had its effect: a fixed time would be too short on a busy machine. */
export async function longPress(target: Locator, untilItShows: () => Promise<void>) {
  await target.hover();
  await target.page().mouse.down();
  await untilItShows();
  await target.page().mouse.up();
}

/** Spreads two fingers on the middle of an element to `scale` times their distance. */
export async function pinch(target: Locator, scale: number) {
  const box = await boxOf(target);
  await touch(target.page(), (share) =>
    [-1, 1].map((side) => ({
      x: box.x + box.width / 2 + side * 40 * (1 + (scale - 1) * share),
      y: box.y + box.height / 2,
    })),
  );
}

async function boxOf(target: Locator) {
  await target.hover();
  const box = await target.boundingBox();
  if (!box) throw new Error('The element is not on the screen');
  return box;
}

async function touch(page: Page, fingersAt: (share: number) => { x: number; y: number }[]) {
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingersAt(0) });
  for (let step = 1; step <= STEPS; step++) {
    await screen.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      touchPoints: fingersAt(step / STEPS),
    });
    // A busy browser would join the moves into one, which only begins a gesture.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await screen.detach();
}

/** A press takes effect a frame later. Until then a search would find the controls of the page that is leaving. */
export async function openTab(page: Page, name: string | RegExp) {
  const tab = page.getByRole('tab', { name });
  await tab.click();
  await expect(tab).toHaveAttribute('aria-selected', 'true');
}
