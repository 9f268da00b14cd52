/*
 * Drives the product page in a browser, from picking a size and colour to the bag, favourites,
 * stock notices and the pages of pre-owned, sold-out and withdrawn goods. A test puts server state
 * in place through `sandbox`, starts the app on a link, acts on the page, and then checks both
 * what is shown and which requests the sandbox recorded. Seeds and faults have to be set before
 * the load that should meet them. `window.phone`, reached through `page.evaluate`, plays the
 * device: push subscription, network, clipboard and opened addresses. The locator helpers at the
 * top are shared, and they treat whatever carries the test id `modal` as the current sheet.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { shopUrl } from '@sandbox/core/addresses';
import { test } from '../support/journey';

/**
 * The parameter type is taken from `sampleProduct` itself, so a sample name that does not exist
 * fails type checking. The link carries the group id, whereas the stock and notification requests
 * below are compared with a variant id, which stands for one size.
 */
const linkTo = (name: Parameters<typeof sampleProduct>[0]) =>
  `ostrel://open/product/${sampleProduct(name).groupId}`;
/**
 * A locator is looked up again on each use, so it can be created before any sheet is open and then
 * serve for one sheet after another.
 */
const sheetOf = (page: Page) => page.getByTestId('modal');
/**
 * Accepts the page or a locator, so one helper can search the whole screen or just the sheet. A
 * plain string matches any part of the name regardless of case: 'Shopping bag' also finds 'Add to
 * shopping bag'. That is why callers narrow the result with `first`, `last` or an anchored
 * pattern.
 */
const button = (within: Pick<Page, 'getByRole'>, name: string | RegExp) =>
  within.getByRole('button', { name });
/**
 * Hidden copies of the text are dropped, so they can neither satisfy an assertion nor make it
 * ambiguous.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
/**
 * Waits for the sheet to finish moving before a capture. Visibility alone would not do, since an
 * element outside the viewport still counts as visible; here 80% of the sheet's last button must
 * be inside it. The sheet therefore needs at least one button.
 */
const untilSlidIn = (page: Page) =>
  expect(sheetOf(page).getByRole('button').last()).toBeInViewport({ ratio: 0.8 });

test('a shopper picks a size and a colour, adds twice, and sees the sheet and the badge', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const sheet = sheetOf(page);
  await app.start({ link: linkTo('coat') });
  await expect(button(page, 'Size guide')).toBeVisible();
  await capture('product-page');
  await page.keyboard.press('Tab');
  await expect(button(page, 'Enlarge the picture')).toBeFocused();

  await button(page, 'Add to shopping bag').last().click();
  // A radio's name may continue after the size, as L does with 'Last item' in a later test, so the
  // pattern fixes just the leading word.
  await sheet.getByRole('radio', { name: /^M\b/ }).click();
  await sheet.getByRole('radio', { name: 'Black' }).click();
  // The colour is chosen after the size, so both are checked to show that the second choice did
  // not undo the first.
  await expect(sheet.getByRole('radio', { name: 'Black' })).toBeChecked();
  await expect(sheet.getByRole('radio', { name: /^M\b/ })).toBeChecked();
  await untilSlidIn(page);
  await capture('product-size-sheet');
  await button(sheet, 'Add to shopping bag').click();
  const { params } = await sandbox.waitForRequest('cart:post');
  // Extra fields in the request are ignored, but the array has to match in length, so this also
  // proves that a single product line was sent.
  expect(params).toMatchObject({ products: [{ towar_id: 2000112, count: 1 }] });
  await expect(button(page, 'Shopping bag').first()).toContainText('1');

  // One coat costs 6,800. The first total, 13,600, already includes the coat added before the
  // loop, and the next pass brings it to 20,400.
  for (const total of [/13,600/, /20,400/]) {
    await button(page, 'Add to shopping bag').last().click();
    await button(sheet, 'Add to shopping bag').click();
    await expect(sheet.getByText('Product was added to the cart!')).toBeVisible();
    await expect(sheet.getByText(total).last()).toBeVisible();
    await untilSlidIn(page);
    await capture('product-added');
    // The sheet has to be gone before the next pass, because its button has the same name as the
    // page's and the page-wide search would find both.
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden();
  }
  await expect(button(page, 'Shopping bag').first()).toContainText('2');
});

test('a product is opened and added with the keyboard, and the button is busy until the server answers', async ({
  app,
  page,
  sandbox,
}) => {
  await app.start({ link: 'ostrel://open/products/categories:378' });
  await page.getByRole('link', { name: /Aurelia/ }).press('Enter');
  await expect(button(page, 'Size guide')).toBeVisible();

  const add = button(page, 'Add to shopping bag').last();
  await add.press('Enter');
  const size = sheetOf(page).getByRole('radio', { name: /^M\b/ });
  await size.press('Space');
  await expect(size).toBeChecked();
  // The hold is placed before the key press. Otherwise the answer could arrive first and the busy
  // state would be over before it could be observed.
  await sandbox.hold('cart:post');
  await button(sheetOf(page), 'Add to shopping bag').press('Enter');
  await expect(sheetOf(page)).toBeHidden();
  await expect(add).toHaveAttribute('aria-busy', 'true');
  await sandbox.release('cart:post');
  await expect(sheetOf(page).getByText('Product was added to the cart!')).toBeVisible();
  await expect(add).toHaveAttribute('aria-busy', 'false');
});

test('the page answers about sizes, stores, looks and colours, and keeps a favourite', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const sheet = sheetOf(page);
  await app.start({ link: linkTo('coat') });
  await button(page, 'Size: XS').click();
  await sheet.getByRole('radio', { name: /^L\b/ }).click();
  // In this sheet picking a size is enough to close it; no confirming button is pressed.
  await expect(sheet).toBeHidden();
  await button(page, 'Size guide').first().click();
  await button(page, 'Compare sizes: EU').click();
  await sheet.getByRole('radio', { name: 'US' }).click();
  await expect(button(page, 'Compare sizes: US')).toBeVisible();
  await expect(sheet).toBeHidden();
  await capture('product-size-guide');
  await button(page, 'Close').click();

  await button(page, 'Availability in stores').click();
  await button(page, 'Check availability').click();
  await expect(shown(page, 'Ostrel Warsaw')).toBeVisible();
  // The id must be that of L, the size picked at the start of this test, and not of XS, with which
  // the page opened. It is recorded as a string, hence the conversion in the comparison.
  const [asked] = await sandbox.requests('productShopStock:get:id');
  expect(asked?.id).toBe(String(sampleProduct('coat', 'L').variantId));
  await expect(page.getByRole('heading', { name: 'Maison Averel' })).toBeVisible();
  await capture('product-sections');
  await button(page, 'See other looks').click();
  await page.getByRole('heading', { name: 'Need assistance?' }).scrollIntoViewIfNeeded();
  await expect(page.getByTestId('product-tile').filter({ visible: true })).toHaveCount(3);
  await capture('product-looks');

  await button(page, 'Color: Black').click();
  await expect(button(page, 'Color: Camel')).toBeAttached();
  await button(page, 'Add to favorites').first().click();
  await sheet.getByRole('radio', { name: /^S\b/ }).click();
  await button(sheet, 'Add to favorites').click();
  await expect(button(sheet, 'View my favorites')).toBeVisible();
  await untilSlidIn(page);
  await capture('product-favourite');
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await button(page, 'Remove from favorites').click();
  // The button disappearing would not prove that the server was told, so the delete request is
  // awaited as well.
  await sandbox.waitForRequest('favProduct:delete:id');
  await expect(button(page, 'Remove from favorites')).toBeHidden();
});

test('a guest asks to be told about a sold-out size', async ({ app, page, sandbox, capture }) => {
  await app.start({ link: linkTo('soldOutSize') });
  await button(page, 'Size: XS').click();
  await expect(sheetOf(page).getByRole('radio', { name: /^L\b/ })).toContainText('Last item');
  await untilSlidIn(page);
  await capture('product-sold-out-size');
  await button(page, 'Notify when available: S').click();

  await page.getByRole('checkbox', { name: 'Email notification' }).click();
  await page.getByRole('textbox').fill('ola@');
  await expect(button(page, 'Cancel')).toBeVisible();
  await page.getByRole('textbox').fill('ola@mail.example');
  await capture('product-notify');

  const push = page.getByRole('checkbox', { name: 'PUSH notification' });
  // With the device unsubscribed, ticking the box brings up a sheet, and cancelling it must leave
  // the box unticked. Once subscribed, the same click goes straight through to Done.
  await page.evaluate(() => window.phone.push.setSubscribed(false));
  await push.click();
  await button(sheetOf(page), 'Cancel').click();
  await expect(push).not.toBeChecked();
  await page.evaluate(() => window.phone.push.setSubscribed(true));
  await push.click();
  await button(page, 'Done').click();
  await button(sheetOf(page), 'OK').click();
  await expect(button(page, 'Size: XS')).toBeVisible();
  const [request] = await sandbox.requests('stockNotification:post');
  expect(request?.params).toMatchObject({
    email: 'ola@mail.example',
    towar_id: sampleProduct('soldOutSize', 'S').variantId,
  });
  // The events are flattened into one string so that a single pattern can check their order: the
  // product view first, then the notification request with both channels. Polling allows for
  // events that are logged late.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(window.phone.marketing.events)))
    .toMatch(/view_item.*avail_notification.*"mobile_push","email"/);
});

test('pre-owned, outside-brand, sold-out and withdrawn products have pages of their own', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // The sale product is opened last, but its state is seeded before the app starts, so no earlier
  // load can have seen it as available.
  await sandbox.seed('productPage', sampleProduct('sale').variantId, { unavailable: true });
  await app.start({ link: `ostrel://open/product_sh/is_sh:1/id:${sampleProduct('preOwned').groupId}` });
  await expect(button(page, 'Condition')).toBeVisible();
  // No size is picked for a pre-owned piece: the page's own button adds it and the sheet with the
  // total follows.
  await button(page, 'Add to shopping bag').click();
  await expect(sheetOf(page).getByText(/1.700/).last()).toBeVisible();
  expect((await sandbox.waitForRequest('cart:post')).params.is_psr).toBeTruthy();

  await app.open(linkTo('partnerBrand'));
  await button(page, 'Make an appointment').click();
  await expect(button(page, 'Add to favorites')).toBeHidden();
  await untilSlidIn(page);
  await capture('product-outside-brand');
  await button(sheetOf(page), 'Call').click();
  // The device records the address instead of dialling. Joining the list lets a part of the text
  // be matched without knowing the number.
  await expect.poll(() => page.evaluate(() => window.phone.openedUrls.join())).toContain('tel:');

  await app.open(linkTo('soldOut'));
  await expect(page.getByRole('heading', { name: 'Unavailable' })).toBeVisible();
  await expect(button(page, 'Notify when available')).toBeVisible();
  await capture('product-sold-out');

  await app.open(linkTo('sale'));
  await expect(shown(page, 'This product is currently unavailable')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Similar products' })).toBeVisible();
  await capture('product-unavailable');
});

test('a size with its own price reloads the page, and a failed load recovers with the connection', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // The price is set for size 40 alone. The page opens on 36, so 2,950 can appear only after the
  // size is changed.
  await sandbox.seed('productPage', sampleProduct('sale', '40').variantId, { price: 2950 });
  await sandbox.fault('product:get:id', { status: 500 });
  await app.start({ link: linkTo('sale'), language: 'pl' });
  await expect(page.getByRole('heading', { name: /nie znale/i })).toBeVisible();
  // Lifting the fault does not by itself reload the page. It must come before the connection
  // returns, or the load that follows would fail again.
  await sandbox.clearFaults();
  await page.evaluate(() => window.phone.network.setConnected(false));
  // Waiting here makes sure the page has noticed the lost connection before it is restored; two
  // switches in quick succession might otherwise go unseen.
  await expect(page.getByRole('heading', { name: /nie znale/i })).toBeHidden();
  await page.evaluate(() => window.phone.network.setConnected(true));

  await button(page, 'Rozmiar: 36').click();
  await sheetOf(page).getByRole('radio', { name: '40' }).click();
  await expect(shown(page, /2.?950/)).toBeAttached();
  await expect(button(page, 'Rozmiar: 40')).toBeAttached();
  await expect(sheetOf(page)).toBeHidden();
  await capture('product-polish');
});

test('the sheets after an addition lead to the pre-owned cart and favourites', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const sheet = sheetOf(page);
  const preOwned = sampleProduct('preOwned');
  const preOwnedTab = page.getByRole('tab', { name: 'Pre-owned' });
  // The coat gives the New tab a sum of its own, 6,800, to set against 1,700 for the pre-owned
  // piece.
  await sandbox.seed('inCart', sampleProduct('coat').variantId);
  await app.start({ link: `ostrel://open/product_sh/is_sh:1/id:${preOwned.groupId}` });

  await button(page, 'Add to shopping bag').click();
  // The amount is not part of the label's own text, so the check reads the parent element that
  // holds both.
  const sum = sheet.getByText('Amount to pay').locator('..');
  await expect(sum).toContainText('1,700');
  await untilSlidIn(page);
  await capture('product-added-pre-owned');
  await sheet.getByRole('tab', { name: /^New/ }).click();
  await expect(sum).toContainText('6,800');
  await sheet.getByRole('tab', { name: 'Pre-owned' }).click();
  await button(sheet, 'Shopping bag').click();
  // `preOwnedTab` searches the whole page and would also match the tab inside the sheet, so the
  // sheet must be hidden before the next check.
  await expect(sheet).toBeHidden();
  await expect(preOwnedTab).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('group', { name: preOwned.title })).toBeVisible();
  await button(page, 'Close').click();

  await button(page, 'Add to favorites').first().click();
  await button(sheet, 'View my favorites').click();
  await expect(preOwnedTab).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('link', { name: preOwned.title })).toBeVisible();
});

test('abroad, a shared pre-owned piece is refused, and neither list counts it', async ({
  app,
  page,
  capture,
}) => {
  const refusal = shown(page, 'Pre-owned pieces are sold in Poland only.');
  await app.start({ link: shopUrl(`/pl/sh/blazer-${sampleProduct('preOwned').groupId}`), country: 'DE' });
  for (const name of ['Add to shopping bag', 'Add to favorites']) {
    await button(page, name).first().click();
    await expect(refusal).toBeVisible();
    // The last word of the button names the picture: 'Add to shopping bag' gives `bag` and 'Add to
    // favorites' gives `favorites`.
    await capture(`product-refused-abroad-${name.split(' ').at(-1)}`);
    // Both passes expect the same message. Unless the first one has gone, the second pass could
    // succeed on it without a refusal of its own.
    await expect(refusal).toBeHidden();
  }
  // The exact name leaves no room for a count beside the word, which is how the favourites are
  // shown to be empty.
  await expect(page.getByRole('tab', { name: 'Favorites', exact: true })).toBeVisible();
  await expect(button(page, 'Shopping bag').first()).not.toContainText('1');
  await button(page, 'Shopping bag').first().click();
  await expect(page.getByText('Your shopping bag is empty')).toBeVisible();
});

test('a shared address opens its product, whose bag and back arrow work under the fading header', async ({
  app,
  page,
}) => {
  const screen = page.getByTestId('screen-product_show');
  await app.start({ link: linkTo('coat') });
  await button(page, 'Share').click();
  await button(page, /copy/i).click();
  await expect.poll(() => page.evaluate(() => window.phone.lastCopied())).toContain('/pl/p/');

  const placeOfBag = () => button(page, /^Shopping bag/).boundingBox();
  const place = await placeOfBag();
  // Wheel events go to whatever lies under the pointer, so it is moved over the page content
  // first.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 400);
  await expect(button(page, 'Size guide')).toBeInViewport();
  // The bar follows the page a frame later.
  await expect.poll(placeOfBag).toEqual(place);
  // Pressed where it is: a click on the element would scroll the header away first.
  await page.mouse.click((place?.x ?? 0) + 12, (place?.y ?? 0) + 12);
  await expect(page.getByText('Your shopping bag is empty')).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, /^Back$/).click();
  // The old screen has to be gone, or the check after reopening the copied address could pass on
  // it.
  await expect(screen).toHaveCount(0);

  await app.open(String(await page.evaluate(() => window.phone.lastCopied())));
  await expect(screen).toContainText(sampleProduct('coat').title);
});
