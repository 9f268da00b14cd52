/*
 * Measures how much longer three steps take when the sandbox delays its answers.
 * `measureExtraWait` makes a test of each step and runs it in rounds, once per line, each time in
 * a new browser context. The step prepares, switches the line and answers its own time, and the
 * difference of the two medians is printed beside the budget.
 */
import type { Browser, Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import type { SandboxControl } from '@sandbox/control/client';
import { API_PATH } from '@sandbox/core/addresses';
import { button } from '../e2e/account/steps';
import { agree, choose, placeOrder } from '../e2e/checkout/orderSteps';
import { type App, createApp } from '../e2e/support/app';
import { pinDevice, test } from '../e2e/support/journey';
import { median, ROUNDS, report } from './report';
import { timePress, watchStarts } from './watch';

const LATE_MS = 300;

type Device = { app: App; page: Page; sandbox: SandboxControl };
/** Prepares on the fast line, calls `switchLine`, and gives the time that its step then takes. */
type Step = (device: Device, switchLine: () => Promise<unknown>) => Promise<number>;

async function onNewDevice(browser: Browser, baseURL: string | undefined, step: Step, delay: number) {
  const context = await browser.newContext();
  const [page, sandbox] = [await context.newPage(), await pinDevice(context, baseURL)];
  // The fast line sets a delay too, of 0, so both runs go through the same calls.
  const wait = await step({ app: createApp(page, sandbox, 'PL'), page, sandbox }, () =>
    sandbox.fault('*', { delay }),
  );
  await context.close();
  return wait;
}

/** The two lines take turns, so that whatever else the machine does weighs on both alike. */
function measureExtraWait(what: string, budget: number, step: Step) {
  test(`slow line: ${what}`, async ({ browser, baseURL }) => {
    const fast: number[] = [];
    const slow: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      fast.push(await onNewDevice(browser, baseURL, step, 0));
      slow.push(await onNewDevice(browser, baseURL, step, LATE_MS));
    }
    // Medians of 700 ms and 1,300 ms give an extra wait of 600 ms.
    report(`Slow line, extra wait: ${what}`, Math.round(median(slow) - median(fast)), budget, 'ms');
    console.log(`  over ${Math.round(median(fast))} ms on the fast line`);
  });
}

async function fillCart({ app, page, sandbox }: Device) {
  await sandbox.seed('inCart', sampleProduct('cheap').variantId);
  await app.start({ loggedIn: true, link: 'ostrel://open/cart' });
  await checkOut(page).waitFor();
  // Requests still under way would otherwise mix with those of the timed step.
  await page.waitForLoadState('networkidle');
}

const checkOut = (page: Page) => button(page, 'Proceed to checkout');

measureExtraWait("a member's start to home picture", 300, async ({ app, page }, switchLine) => {
  const startMoments = await watchStarts(page);
  await app.start({ loggedIn: true, intro: true });
  await page.waitForLoadState('networkidle');
  await switchLine();
  // The first start ran on the fast line and filled the device's storage. Only this second one is
  // timed, and `startMoments` tells of the latest.
  await app.restart();
  const { picture } = await startMoments();
  // Until its first request a start cannot depend on the line, and its time would only add noise.
  const firstRequest = await page.evaluate(
    (path) => performance.getEntriesByType('resource').find(({ name }) => name.includes(path))?.startTime,
    API_PATH,
  );
  // Both times count from the same page load: a picture at 1,400 and a request at 350 give 1,050
  // ms.
  return picture - Number(firstRequest);
});

// Three delayed answers in a row cost 900 ms and fit the budget. A fourth would not.
measureExtraWait('cart to payment methods', 1000, async (device, switchLine) => {
  await fillCart(device);
  await switchLine();
  return timePress(device.page, () => checkOut(device.page).click(), '[role=radio]', 'BLIK');
});

measureExtraWait('order button to payment sheet', 350, async (device, switchLine) => {
  const { page } = device;
  await fillCart(device);
  await checkOut(page).click();
  await choose(page, /^Courier/);
  await choose(page, /BLIK/);
  await agree(page);
  // Delivery, payment and consent are settled on the fast line, so only the order itself is
  // slowed. Two delays in a row, 600 ms, would exceed the budget.
  await switchLine();
  return timePress(page, () => placeOrder(page), '[role=alertdialog]', 'Test payment');
});
