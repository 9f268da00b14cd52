import type { Locator } from '@playwright/test';

export type Pointer = 'mouse' | 'touch';
export const POINTERS: Pointer[] = ['mouse', 'touch'];

const STEPS = 12;

/** Drags from the middle of an element by a distance, with the mouse or with a real touch. */
export async function drag(target: Locator, { x = 0, y = 0 }, pointer: Pointer = 'mouse') {
  const page = target.page();
  await target.hover();
  const box = await target.boundingBox();
  if (!box) throw new Error('The element to drag is not on the screen');
  const at = (share: number) => ({
    x: box.x + box.width / 2 + x * share,
    y: box.y + box.height / 2 + y * share,
  });

  if (pointer === 'mouse') {
    await page.mouse.down();
    await page.mouse.move(at(1).x, at(1).y, { steps: STEPS });
    return page.mouse.up();
  }
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [at(0)] });
  for (let step = 1; step <= STEPS; step++) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [at(step / STEPS)] });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await screen.detach();
}
