/*
 * Journeys through the cart: changing, removing and restoring lines, moving them to the
 * favourites, and going on to checkout. Each test seeds its lines in the sandbox before the app
 * starts, then finds them on the page by product title through `rowOf`, on which `countOf` and
 * `choose` build. Totals are compared with sums that follow from the sample prices, so a changed
 * price or count in the samples changes the expected numbers here. Faults are set just before the
 * step that should meet them, and lifted or used up before the app is expected to recover.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { summary } from '../checkout/orderSteps';
import { longPress } from '../support/gestures';
import { test } from '../support/journey';

const CART = 'ostrel://navigate/cart';
const coat = sampleProduct('coat', 'M');
const cap = sampleProduct('cheap');
const boots = sampleProduct('sale');

type Sample = typeof coat;

/**
 * The name must match as a whole, apart from case and outer spaces, so `Edit` can't hit a longer
 * label. It is pasted into a pattern, which lets callers pass `\\W*` to allow a symbol in front of
 * the word.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^\\s*${name}\\s*$`, 'i') });
/**
 * Only the title is needed, so a line without a sample product, such as the gift card, can be
 * found too. Two sizes of one product share a title and need a further filter.
 */
const rowOf = (page: Page, { title }: Pick<Sample, 'title'>) => page.getByRole('group', { name: title });
const countOf = (page: Page, product: Sample) => rowOf(page, product).getByRole('textbox');
/**
 * Steps up from the label to its parent, which holds the amount as well.
 */
const toPay = (page: Page) => page.getByText('Amount to pay').locator('..');

async function choose(page: Page, product: Pick<Sample, 'title'>, option: string) {
  await rowOf(page, product).getByRole('button', { name: 'Choose an action' }).click();
  await page.getByRole('dialog').getByRole('button', { name: option }).click();
}

test('a line gets another count, size and colour, is removed and comes back', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', coat.variantId);
  await app.start({ link: CART });
  const row = rowOf(page, coat);

  await row.getByRole('button', { name: 'One piece more' }).click();
  // Two coats at 6800 make 13600. `\D?` accepts any single separator between the thousands, or
  // none.
  await expect(toPay(page)).toContainText(/13\D?600/);
  await countOf(page, coat).fill('1.5');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alertdialog')).toContainText('Please enter a valid quantity');
  await button(page, 'OK').click();
  // The refused 1.5 gives way to the last valid count, 2, and not to 1 or an empty field.
  await expect(countOf(page, coat)).toHaveValue('2');
  await countOf(page, coat).fill('3');
  await page.keyboard.press('Enter');
  await expect(toPay(page)).toContainText(/20\D?400/);

  await row.getByRole('button', { name: 'Choose an action' }).click();
  await button(page, 'Change size').hover();
  await capture('cart-options');
  await button(page, 'Change size').click();
  await page.getByRole('radio', { name: 'XL' }).click();
  await expect(row).toContainText(/Size:\s*XL/);

  await choose(page, coat, 'Change color');
  await page.getByRole('radio', { name: 'Black' }).click();
  await page.getByRole('radio', { name: 'XS' }).click();
  // The line is now told by its colour and size. A locator is evaluated anew on each use, so the
  // same one finds the line before the removal and again after the undo, still with its count of
  // 3.
  const black = page.getByRole('group').filter({ hasText: /Color:\s*BLACK\s*Size:\s*XS/ });
  await black.getByRole('button', { name: 'Choose an action' }).click();
  await button(page, 'Remove').click();
  await expect(page.getByText('Your shopping bag is empty')).toBeVisible();
  await button(page, 'Undo').click();
  await expect(black.getByRole('textbox')).toHaveValue('3');
});

test('a bulk move to the favourites is undone with its counts, and a failed removal changes nothing', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', coat.variantId, 3);
  await sandbox.seed('inCart', boots.variantId, 2);
  await app.start({ link: CART });

  // The long press opens the editing mode with the pressed line already ticked, which is what the
  // callback waits for.
  await longPress(rowOf(page, coat).getByRole('link'), () =>
    expect(page.getByRole('checkbox', { name: coat.title })).toBeChecked(),
  );
  await capture('cart-editing');
  await button(page, 'Select all').click();
  await button(page, '\\W*Move').click();
  await expect(page.getByText('Products moved to favorites')).toBeVisible();
  await button(page, 'Undo').click();
  // The counts differ, 3 and 2, so an undo that put back single pieces or mixed up the lines would
  // show.
  await expect(countOf(page, coat)).toHaveValue('3');
  await expect(countOf(page, boots)).toHaveValue('2');
  expect((await sandbox.requests('favProduct:post'))[0]?.params).toMatchObject({
    products: [{ size: 'M' }, { size: boots.size }],
  });
  // Undo has two halves: the lines return to the cart, and the favourites made by the move are
  // deleted on the server.
  await sandbox.waitForRequest('favProduct:delete');

  // One refusal only, met by the removal that follows.
  await sandbox.fault('cart:delete', { status: 422, times: 1 });
  await choose(page, coat, 'Remove');
  // The toast and the end of the progress bar mark the refusal as handled. Checked any earlier,
  // the missing Undo and the unchanged count could simply mean that the answer was still due.
  await expect.poll(() => page.evaluate(() => window.phone.shownToasts.length)).toBe(1);
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(button(page, 'Undo')).toBeHidden();
  await expect(countOf(page, coat)).toHaveValue('3');
});

test('a change made elsewhere arrives by the poll, and the cart outlasts a restart', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ link: CART });
  await expect(page.getByText('Amount left for free shipping').locator('..')).toContainText('660');
  await capture('cart');

  await sandbox.seed('inCart', boots.variantId, 2);
  // Nothing on the page is touched after the second seed, so the line can come only with the app's
  // next poll; the longer limit leaves time for it.
  await expect(countOf(page, boots)).toHaveValue('2', { timeout: 15_000 });
  await expect(page.getByText('Amount left for free shipping')).toBeHidden();

  // Without `times` the fault lasts until it is cleared, so the load after the restart fails too
  // and must offer a retry, not an empty cart.
  await sandbox.fault('cart:get', { status: 422 });
  await app.restart();
  await app.open(CART);
  await expect(button(page, 'Retry')).toBeVisible();
  await sandbox.clearFaults();
  await button(page, 'Retry').click();
  await expect(countOf(page, boots)).toHaveValue('2');
  await expect(rowOf(page, cap)).toBeVisible();
});

test('new, sold-out and pre-owned lines and a gift card each keep their place', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const soldOut = sampleProduct('soldOut');
  const preOwned = sampleProduct('preOwned');
  for (const { variantId } of [boots, soldOut, preOwned]) await sandbox.seed('inCart', variantId);
  // The gift card is handed over as stored app state, while the products are seeded in the
  // sandbox.
  await app.start({
    link: CART,
    loggedIn: 'customer',
    stored: { wku: { cards_in_cart: [{ amount: 1000, wku_id: 'wku_1.wku' }], last_card_info: {} } },
  });

  // Boots at 2800 and the card at 1000 make 3800. The sold-out and the pre-owned line have tabs of
  // their own and don't count here; without the card 2800 is left.
  await expect(toPay(page)).toContainText(/3\D?800/);
  await expect(page.getByRole('link', { name: 'Promotion rules' })).toBeVisible();
  await capture('cart-mixed');
  await choose(page, { title: 'Virtual gift card' }, 'Remove');
  await expect(toPay(page)).toContainText(/2\D?800/);

  await page.getByRole('tab', { name: 'Unavailable' }).click();
  await expect(rowOf(page, soldOut)).toContainText('This product is sold out');
  await expect(toPay(page)).toBeHidden();

  await page.getByRole('tab', { name: 'Pre-Owned' }).click();
  await expect(toPay(page)).toContainText(/1\D?700/);
  await choose(page, preOwned, 'Remove');
  // The tab goes with its last line and returns with the undo.
  await expect(page.getByRole('tab', { name: 'Pre-Owned' })).toBeHidden();
  await button(page, 'Undo').click();
  await expect(rowOf(page, preOwned)).toBeVisible();
  // The undo adds the line by a new request, the last one recorded, and it has to carry the
  // pre-owned line's flag again.
  expect((await sandbox.requests('cart:post')).at(-1)?.params).toMatchObject({ is_psr: 1 });
});

test('duties are calculated before checkout, and again after a change', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', coat.variantId);
  await app.start({ link: CART, country: 'US' });

  await button(page, 'Calculate duties and taxes').click();
  // One coat costs 1700 here, and duties of 204 bring it to 1904.
  await expect(toPay(page)).toContainText(/1\D?904/);
  await expect(button(page, 'Proceed to checkout')).toBeVisible();
  await expect(button(page, 'Add gift wrapping')).toBeHidden();
  await capture('cart-duties');

  await page.getByRole('button', { name: 'One piece more' }).click();
  // Another count makes the calculated duties void: the button is back, and the total is the bare
  // 2 × 1700 = 3400.
  await expect(button(page, 'Calculate duties and taxes')).toBeVisible();
  await expect(toPay(page)).toContainText(/3\D?400/);

  // The second calculation is made for a ticked selection in the editing mode and gives 2 × 1904 =
  // 3808.
  await button(page, 'Edit').click();
  await page.getByRole('checkbox', { name: coat.title }).click();
  await button(page, 'Calculate duties and taxes').click();
  await expect(toPay(page)).toContainText(/3\D?808/);
});

test('in Polish: a count above the stock stops checkout until it is lowered', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // Three pieces are seeded and one is in stock. The first press leaves 2, still too many, so
  // checkout is answered by an alert; the second leaves 1, and the line is marked as the last
  // piece.
  await sandbox.seed('inCart', sampleProduct('soldOutSize', 'L').variantId, 3);
  await app.start({ link: CART, language: 'pl' });

  const fewer = page.getByRole('button', { name: 'O jedną sztukę mniej' });
  await fewer.click();
  await expect(page.getByRole('textbox')).toHaveValue('2');
  await capture('cart-polish');
  await page.getByRole('button', { name: /przejdź/i }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Marlene');
  await button(page, 'OK').click();
  await fewer.click();
  await expect(page.getByRole('group')).toContainText(/ostatnia sztuka/i);

  await page.getByRole('button', { name: /jak to działa/i }).click();
  await expect(page.getByRole('heading', { name: 'O pakowaniu na prezent' })).toBeVisible();
});

test('a guest who checks out is asked to log in first', async ({ app, page, sandbox }) => {
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ link: CART });
  await button(page, 'Proceed to checkout').click();
  await expect(page.getByRole('button', { name: /log in/i }).first()).toBeVisible();
});

test('a member orders the selection, and a line changed to a size that is there already joins it', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', coat.variantId, 2);
  await sandbox.seed('inCart', sampleProduct('coat', 'L').variantId);
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ link: CART, loggedIn: 'customer' });

  await button(page, 'Edit').click();
  await button(page, 'Select all').click();
  // Everything is ticked and the cap taken out again, which leaves two coats in M and one in L: 3
  // × 6800 = 20400.
  await page.getByRole('checkbox', { name: cap.title }).click();
  await button(page, '\\W*Shop now').click();
  await expect(summary(page)).toContainText(/20\D?400/);
  await expect(rowOf(page, cap)).toBeHidden();

  const medium = rowOf(page, coat).filter({ hasText: /Size:\s*M/ });
  await medium.getByRole('button', { name: 'Choose an action' }).click();
  await button(page, 'Change size').click();
  // The anchored pattern picks L alone; a plain `L` would match XL as well.
  await page.getByRole('dialog').getByRole('radio', { name: /^L\b/ }).click();
  await expect(medium).toBeHidden();
  // `countOf` needs exactly one matching field, so this fails if two coat lines remain. The joined
  // line holds 2 + 1 = 3, and the total stays the same.
  await expect(countOf(page, coat)).toHaveValue('3');
  await expect(summary(page)).toContainText(/20\D?400/);
  await capture('cart-order-rows');
});

test('a sold-out line leads to similar products', async ({ app, page, sandbox }) => {
  const soldOut = sampleProduct('soldOut');
  await sandbox.seed('inCart', soldOut.variantId);
  await app.start({ link: CART });
  await choose(page, soldOut, 'Find similar');
  await expect(rowOf(page, soldOut)).toBeHidden();
  await expect(page.getByRole('button', { name: /filter/i }).first()).toBeVisible();
});

// The same expectations run twice, the second time with the sandbox answering in other forms. That
// is switched on before the start, so the first replies are already affected.
for (const otherForms of [false, true]) {
  test(`a line shows its delay, its labels and the shop's notice${otherForms ? ', in other forms' : ''}`, async ({
    app,
    page,
    sandbox,
    capture,
  }) => {
    const [finalSale, runway] = [sampleProduct('finalSale'), sampleProduct('runway')];
    for (const { variantId } of [finalSale, runway, boots]) await sandbox.seed('inCart', variantId);
    if (otherForms) await sandbox.answerInOtherForms();
    await app.start({ link: CART });

    await expect(rowOf(page, finalSale)).toContainText(/This piece cannot be exchanged.*Final sale -50%/);
    // Only the shape of the date is checked, not its value.
    await expect(rowOf(page, runway)).toContainText(
      /on its way to our warehouse.*PREMIERE: \d\d\.\d\d\.\d{4}/,
    );
    await expect(rowOf(page, boots)).toContainText('-30%');
    await capture('cart-labels');
  });
}
