/*
 * Drives the app through links of many kinds and checks where each one ends: a content page, a
 * filtered list, the web view, the system or a dialog. A test starts the app with a link or opens
 * one later, then compares what the page shows with what the sandbox was asked or what
 * `window.phone` recorded. Sandbox faults are set before the step that sends the request, as they
 * change the answer to it. Counts of requests and lists of opened addresses are compared whole, so
 * an extra one fails the test.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { drag } from '../support/gestures';
import { test } from '../support/journey';

test('a link that arrives during loading opens a content page once, after the tabs', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ link: 'https://www.ostrel.example/us/sites/about-us', waitForTabs: false });
  await expect(page.getByText('A house of designers')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'About us' })).toBeVisible();
  await capture('content-page');

  await page.getByRole('button', { name: 'Back' }).click();
  // One press of Back has to leave no copy of the text. Had the link been handled twice, a second
  // page would still be in the document.
  await expect(page.getByText('A house of designers')).toHaveCount(0);
  // Catches a second load that left nothing to see on the screen.
  expect(await sandbox.requests('site:get')).toHaveLength(1);
});

test('a content page that was read once opens from the device after a restart', async ({
  app,
  page,
  sandbox,
}) => {
  const address = 'https://www.ostrel.example/pl/sites/second-hand-regulations';
  await app.start();
  await app.open(address);
  await expect(page.getByText('Selling with us')).toBeVisible();
  // The text can be on the screen before it is in storage. Without this wait the restart could
  // come too early and the page would have to be fetched again.
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('persist:root')))
    .toContain('Selling with us');

  await app.restart();
  await app.open(address);
  await expect(page.getByText('Selling with us')).toBeVisible();
  // The count covers both openings, so a fetch after the restart would make it 2.
  expect(await sandbox.requests('site:get')).toHaveLength(1);
});

test('a filtered shop address opens the list with the same filters', async ({ app, page, sandbox }) => {
  const coat = sampleProduct('coat');
  const fields = {
    [`proj[${coat.designerId}]`]: 'on',
    [`cat[${coat.categoryId}]`]: 'on',
    'price[from]': 100,
  };
  // Numbers the fields as a serialised form does. The third one becomes
  // `params[2][name]=price[from]&params[2][value]=100`.
  const form = Object.entries(fields).map(
    ([name, value], index) => `params[${index}][name]=${name}&params[${index}][value]=${value}`,
  );
  await app.start({ link: `https://www.ostrel.example/pl/sklep/kobiety?${form.join('&')}&sort=price_desc` });

  await expect(page.getByTestId('product-tile').filter({ hasText: coat.title }).first()).toBeVisible();
  // Other product requests may be in the log, and one that matches is enough. The number 100 went
  // through a query, so it is compared as the text '100'.
  expect((await sandbox.requests('product:get')).map(({ params }) => params)).toContainEqual(
    expect.objectContaining({
      designer: [String(coat.designerId)],
      category: [String(coat.categoryId)],
      priceFrom: '100',
      sort: 'price_desc',
    }),
  );
});

test('a content page’s links open in the system or in the app, and a script is no link', async ({
  app,
  page,
  sandbox,
}) => {
  const links = {
    Call: 'tel:+48500100100',
    Press: 'https://press.example/ostrel',
    Script: 'javascript:alert(1)',
    Terms: '/pl/sites/regulamin',
    Help: 'ostrel://navigate/faq',
  };
  const anchors = Object.entries(links).map(([name, href]) => `<p><a href="${href}">${name}</a></p>`);
  // Only the first answer is replaced. The page behind Terms has to come with the sandbox's own
  // content, or its "3. Returns" would not be found.
  await sandbox.fault('site:get', { body: { site: { content: anchors.join('') } }, times: 1 });
  await app.start({ link: 'ostrel://open/site/privacy_policy' });
  const pages = page.getByTestId('screen-website_modal');
  // The list must match in full and in order, so this also proves that Script is not offered as a
  // link.
  await expect(pages.getByRole('link')).toHaveText(['Call', 'Press', 'Terms', 'Help']);

  await page.getByRole('link', { name: 'Call' }).click();
  await page.getByRole('link', { name: 'Press' }).click();
  await expect.poll(() => page.evaluate(() => window.phone.openedUrls)).toEqual([links.Call, links.Press]);

  await page.getByRole('link', { name: 'Terms' }).click();
  // The new page has the same test id as the one it was opened from, hence the last match.
  await expect(pages.last()).toContainText('3. Returns');
  await page.getByRole('button', { name: 'Back' }).last().click();
  // Help exists only in the replaced answer, which is used up by now, so the first page must have
  // kept its content while Terms was open.
  await pages.getByRole('link', { name: 'Help' }).click();
  await expect(page.getByTestId('screen-faq')).toBeVisible();
});

test('an empty content page is asked for once, a pull loads it again, and its e-mail link opens', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.fault('site:get', { body: { site: { title: 'Privacy', content: '' } }, times: 1 });
  await app.start({ link: 'ostrel://open/site/privacy_policy' });
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await capture('content-page-failed');

  // Drags the message 250 pixels down by touch, which is the pull that loads the page again.
  await drag(page.getByRole('alert'), { y: 250 }, 'touch');
  await page.getByRole('link', { name: 'care@ostrel.example' }).first().click();
  await expect
    .poll(() => page.evaluate(() => window.phone.openedUrls))
    .toEqual(['mailto:care@ostrel.example']);
  // One request from the start and one from the pull. If the app repeated the request by itself
  // after the empty answer, there would be more.
  expect(await sandbox.requests('site:get')).toHaveLength(2);
});

test('a shop page without a screen shows in the web view, which keeps to the shop', async ({
  app,
  page,
  baseURL,
  capture,
}) => {
  await app.start({ link: `${baseURL}/us/blog/the-camel-coat`, waitForTabs: false });
  const web = page.frameLocator('iframe');
  // Locators of the page do not look into frames, so this heading is the app's own title above the
  // web view.
  await expect(page.getByRole('heading', { name: 'The camel coat' })).toBeVisible();
  await capture('web-view');

  // Nothing is awaited after this click. The next one finds its link only if the press link has
  // not led the frame away from the article.
  await web.getByText('As seen in the press').click();
  await web.getByText('Visit the boutique').click();
  await expect(page.getByRole('heading', { name: 'Our boutique' })).toBeVisible();

  // The first Back returns to the article inside the web view, and only the second closes it.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'The camel coat' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a page can ask for another page of the shop, and for no foreign one', async ({
  app,
  page,
  baseURL,
}) => {
  await app.start({ link: `${baseURL}/app/messages`, waitForTabs: false });
  const web = page.frameLocator('iframe');
  await expect(page.getByRole('heading', { name: 'Page messages' })).toBeVisible();
  // The order matters: the foreign page comes before the boutique, so a frame that had followed it
  // would lack the last button. The boutique comes last because it replaces the page that holds
  // the buttons.
  for (const name of [
    'Warn',
    'Report an error',
    'Post plain text',
    'Go to a foreign page',
    'Go to the boutique',
  ]) {
    await web.getByRole('button', { name }).click();
  }
  await expect(web.getByText('Ostrel Warsaw')).toBeVisible();
});

test('a second page comes to the front of an open web view', async ({ app, page, baseURL }) => {
  await app.start({ link: `${baseURL}/us/blog/the-camel-coat`, waitForTabs: false });
  await expect(page.getByRole('heading', { name: 'The camel coat' })).toBeVisible();
  await app.open(`${baseURL}/us/sites/about-us`);
  await expect(page.getByText('A house of designers')).toBeVisible();

  await app.open(`${baseURL}/us/boutiques`);
  // The content page has to be gone and not merely covered, so absence from the document is what
  // is checked.
  await expect(page.getByText('A house of designers')).toHaveCount(0);
  await expect(page.frameLocator('iframe').getByText('Ostrel Warsaw')).toBeVisible();

  await app.open('ostrel://navigate/cart');
  await expect(page.getByText('Your shopping bag is empty')).toBeVisible();
  await app.open(`${baseURL}/us/blog/the-camel-coat`);
  await expect(page.getByRole('heading', { name: 'The camel coat' })).toBeVisible();
});

test('a page that fails to load can be tried again', async ({ app, page, sandbox, baseURL }) => {
  await sandbox.fault('/us/boutiques', { status: 500 });
  await app.start({ link: `${baseURL}/us/boutiques`, waitForTabs: false });
  const retry = page.getByRole('button', { name: /try again|retry/i });
  await expect(retry).toBeVisible();
  // The fault has no limit of times, so every load fails until it is cleared, and the retry must
  // come after that.
  await sandbox.clearFaults();
  await retry.click();
  await expect(page.frameLocator('iframe').getByText('Ostrel Warsaw')).toBeVisible();
});

test('a full web page goes to the browser; a foreign host and a test route open nothing', async ({
  app,
  page,
  baseURL,
}) => {
  await app.start();
  await app.open('https://press.example/us/sites/about-us');
  await app.open('ostrel://navigate/webview_modal/a:b?url=https://press.example/');
  await app.open('ostrel://navigate/demo');
  await app.open(`${baseURL}/newsletter/activate/abc`);

  // Four links were opened and one address is expected, so the first three reached no browser. The
  // address that did has gained the `utm_source` parameter.
  await expect
    .poll(() => page.evaluate(() => window.phone.openedUrls))
    .toEqual([`${baseURL}/newsletter/activate/abc?utm_source=ostrel-app`]);
  // No screen with a way back may have opened inside the app either.
  await expect(page.getByRole('button', { name: /^(Back|Close)$/ })).toHaveCount(0);
});

test('another app may only offer a text to copy, under our own title', async ({ app, page, capture }) => {
  await app.start();
  await app.open('ostrel://url/ostrel://action/copy:PL6110:auto');
  await expect(page.getByRole('alertdialog', { name: 'Copy' })).toContainText('PL6110');
  // Showing the offer must not copy anything yet; that waits for the press of a button.
  expect(await page.evaluate(() => window.phone.lastCopied())).toBeFalsy();

  // The escapes `%3C` and `%2F%3E` stand for `<` and `/>`, so the text to copy is
  // `<URL@terms:Claim/>`. The parts after it must not show in the dialog.
  await app.open('ostrel://action/copy_text::%3CURL@terms:Claim%2F%3E::Refund=Yes::::reversed');
  // The first offer was not dismissed. A locator that matches two dialogs fails the checks below,
  // so the new offer must have taken its place.
  const dialog = page.getByRole('alertdialog', { name: 'Copy' });
  await expect(dialog).toContainText('URL@terms:Claim');
  await expect(dialog).not.toContainText(/Refund|Yes/);
  // The whole button must be in view, so that the user can always see how to refuse.
  await expect(dialog.getByRole('button', { name: 'Cancel' })).toBeInViewport({ ratio: 1 });
  await capture('copy-offer');
  await dialog.getByRole('button', { name: 'Copy' }).click();
  await expect.poll(() => page.evaluate(() => window.phone.lastCopied())).toBe('<URL@terms:Claim/>');
});
