import { expect, type Request } from '@playwright/test';
import { test } from '../support/journey';

test('the screen tester visits every route, and none of them fails', async ({
  app,
  page,
  expectedErrors,
}) => {
  // Opened without parameters, a screen may ask the server for a record that does not exist.
  expectedErrors.push(/status of 40[04] .*\/api\/v2\//);
  test.setTimeout(300_000);
  const loading = new Set<Request>();
  page.on('request', (request) => request.resourceType() === 'script' && loading.add(request));
  page.on('requestfinished', (request) => loading.delete(request));
  page.on('requestfailed', (request) => loading.delete(request));

  await app.start({ developer: true, loggedIn: true });
  await app.open('ostrel://navigate/test_all_screens');
  await page.getByRole('button', { name: 'Run tests now!' }).click();

  const bar = page.getByTestId('test-bar');
  const done = page.getByRole('heading', { name: 'test done' });
  const visited: string[] = [];
  const routeOnShow = async () =>
    (await done.count()) ? 'done' : (await bar.allInnerTexts())[0]?.match(/\w+/)?.[0];

  for (;;) {
    const previous = visited.at(-1);
    let route: string | undefined;
    await expect(async () => {
      route = await routeOnShow();
      expect(route, `the screen after "${previous}"`).not.toBe(previous);
      expect(route, `the screen after "${previous}"`).toBeDefined();
      expect(loading.size).toBe(0);
    }).toPass({ intervals: [50], timeout: 20_000 });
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

  expect(visited).toEqual(expect.arrayContaining(['user', 'login', 'orders', 'demo', 'zoom']));
  expect(await page.evaluate(() => window.phone.crashLog.reports)).toEqual([]);
});
