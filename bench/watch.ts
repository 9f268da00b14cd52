import type { Page } from '@playwright/test';

/** Runs in the page before the app does. */
function watchStart() {
  const until = async (holds: () => unknown) => {
    while (!holds()) await new Promise(requestAnimationFrame);
    return performance.now();
  };
  const isShown = (image: HTMLImageElement) => {
    const { top, left } = image.getBoundingClientRect();
    const isOnScreen =
      top < innerHeight && left < innerWidth && image.checkVisibility({ opacityProperty: true });
    return image.src.includes('/media/') && image.complete && image.naturalWidth > 0 && isOnScreen;
  };
  async function moments() {
    const tabs = await until(() => document.querySelector('[role=tablist]'));
    await until(() => [...document.images].some(isShown));
    // The frame that holds the picture has been painted when the next one begins.
    await new Promise(requestAnimationFrame);
    return { tabs, picture: performance.now() };
  }
  if (window === top) Object.assign(window, { startMoments: moments() });
}

/** Answers the function that tells when the latest start showed its tabs and its first picture. */
export async function watchStarts(page: Page) {
  await page.addInitScript(watchStart);
  return (): Promise<{ tabs: number; picture: number }> =>
    page.evaluate(() => Reflect.get(window, 'startMoments'));
}

function timeTaps() {
  const tapWaits: Promise<number>[] = [];
  Object.assign(window, { tapWaits });
  // The app runs a press on the next frame, so its result is painted with the frame after that.
  const painted = () =>
    new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(done))));
  const time = ({ timeStamp }: Event) => tapWaits.push(painted().then(() => performance.now() - timeStamp));
  addEventListener('click', time, true);
}

/**
 * Answers the function that waits for the latest tap's paint, and tells how long each tap since the start took.
 * Call it after every tap: Playwright searches for elements on the page's own thread, and would delay the paint.
 */
export async function watchTaps(page: Page) {
  await page.addInitScript(timeTaps);
  return () => page.evaluate(() => Promise.all<number>(Reflect.get(window, 'tapWaits')));
}

/** From the press to the first frame in which an element of the selector holds the text, by the page's own clock. */
export async function timePress(page: Page, press: () => Promise<void>, selector: string, text: string) {
  const watch = await page.evaluateHandle(
    ([selector, text]) => {
      const isThere = () =>
        [...document.querySelectorAll(selector)].some(({ textContent }) => textContent?.includes(text));
      async function time() {
        const { timeStamp } = await new Promise<Event>((pressed) =>
          addEventListener('click', pressed, { capture: true, once: true }),
        );
        while (!isThere()) await new Promise(requestAnimationFrame);
        return performance.now() - timeStamp;
      }
      return { wait: time() };
    },
    [selector, text] as const,
  );
  await press();
  return watch.evaluate(({ wait }) => wait);
}
