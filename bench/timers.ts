import type { Page } from '@playwright/test';

const WATCH_MS = 2000;

/** Runs in the page before the app does, and keeps count of what has been scheduled and has not ended. */
function keepCount(watchMs: number) {
  const pending = new Set<string>();
  const pause = window.setTimeout.bind(window);
  const schedulers = [
    ['setTimeout', 'clearTimeout', 'timer'],
    ['setInterval', 'clearInterval', 'timer'],
    ['requestAnimationFrame', 'cancelAnimationFrame', 'frame'],
  ] as const;

  for (const [start, stop, kind] of schedulers) {
    const [schedule, cancel] = [Reflect.get(window, start), Reflect.get(window, stop)];
    Object.assign(window, {
      [start](callback: (...args: unknown[]) => void, ...rest: unknown[]) {
        const run = (...args: unknown[]) => {
          if (start !== 'setInterval') pending.delete(`${kind} ${id}`);
          callback(...args);
        };
        const id: number = Reflect.apply(schedule, window, [run, ...rest]);
        pending.add(`${kind} ${id}`);
        return id;
      },
      [stop](id: number) {
        pending.delete(`${kind} ${id}`);
        Reflect.apply(cancel, window, [id]);
      },
    });
  }

  Object.assign(window, {
    async fewestPending() {
      let fewest = pending.size;
      for (const end = performance.now() + watchMs; performance.now() < end; ) {
        await new Promise((resume) => pause(resume, 20));
        fewest = Math.min(fewest, pending.size);
      }
      return fewest;
    },
  });
}

/**
 * Answers the function that counts the page's timeouts, intervals and animation frames. It takes the lowest
 * count of two seconds: a passing animation drops out of it, while a loop that renews itself does not.
 */
export async function watchTimers(page: Page) {
  await page.addInitScript(keepCount, WATCH_MS);
  return (): Promise<number> => page.evaluate(() => Reflect.get(window, 'fewestPending')());
}
