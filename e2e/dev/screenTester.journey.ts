import { expect, type Request } from '@playwright/test';
import { test } from '../support/journey';

/** Longer than the journey may take, so that no screen is left before it has been drawn. */
const SECONDS_PER_SCREEN = 3600;

test('the screen tester visits every route, and none of them fails', async ({
  app,
  page,
  expectedErrors,
}) => {
  // Opened without parameters, a screen may ask the server for a record that does not exist.
  expectedErrors.push(/status of 40[04] .*\/api\/v2\//);
  test.setTimeout(480_000);
  const loading = new Set<Request>();
  page.on('request', (request) => {
    if (request.resourceType() === 'script' && request.frame() === page.mainFrame()) loading.add(request);
  });
  page.on('requestfinished', (request) => loading.delete(request));
  page.on('requestfailed', (request) => loading.delete(request));

  await app.start({ developer: true, loggedIn: true });
  await page.waitForFunction(() => Reflect.get(window, 'debugRegistry')?.nsHelper);
  await page.evaluate(
    (secs) => void Reflect.get(window, 'debugRegistry').nsHelper.runTestAllScreens(secs, 0),
    SECONDS_PER_SCREEN,
  );

  const bar = page.getByTestId('test-bar');
  const done = page.getByRole('heading', { name: 'test done' });
  const visited: string[] = [];
  const newRouteOnShow = async () =>
    (await done.count())
      ? 'done'
      : (await bar.allInnerTexts())
          .map((text) => text.match(/\w+/)?.[0])
          .find((name) => name && !visited.includes(name));

  for (;;) {
    let route: string | undefined;
    await expect(async () => {
      route = await newRouteOnShow();
      expect(route, `the screen after "${visited.at(-1)}"`).toBeDefined();
      expect(loading.size).toBe(0);
    }).toPass({ intervals: [50], timeout: 60_000 });
    if (!route || route === 'done') break;
    visited.push(route);
    // Two frames draw the screen whose code has just arrived. A dialog of its own may cover the bar.
    await page.evaluate(async () => {
      await new Promise(requestAnimationFrame);
      await new Promise(requestAnimationFrame);
    });
    await bar
      .filter({ has: page.getByText(new RegExp(`^${route}\\s*$`)) })
      .getByText('next')
      .evaluateAll((buttons: HTMLElement[]) => buttons[0]?.click());
  }

  // A screen that closes itself for want of parameters may be gone before it is counted.
  expect(visited).toEqual(expect.arrayContaining(['adyen_test', 'demo', 'psr_items', 'user', 'zoom']));
  expect(await page.evaluate(() => window.phone.crashLog.reports)).toEqual([]);
});
