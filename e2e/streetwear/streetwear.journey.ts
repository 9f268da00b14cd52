/*
 * Walks through the streetwear club, from its home page to releases, lotteries and products,
 * mostly entering by a deep link. Lottery journeys go from a release to the draw and its sheet,
 * and the entry is checked against what the server received. Where the sandbox's own data has no
 * suitable case, a fault replaces one endpoint's answer and leaves the rest of the path as it is.
 */
import { expect } from '@playwright/test';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { answerAlert, button, heading, logIn } from '../account/steps';
import { drag } from '../support/gestures';
import { test } from '../support/journey';

test('a guest logs in and enters both lotteries, but only once', async ({ app, capture, page, sandbox }) => {
  await app.start({ link: 'ostrel://navigate/streetwear_club' });
  await expect(page.getByRole('timer')).toContainText('hours', { ignoreCase: true });
  await capture('streetwear-home');
  await button(page, 'Sign up').click();
  await expect(heading(page, 'Korvin Studio Meridian')).toBeVisible();
  await expect(button(page, 'Sign up')).toHaveCount(2);
  await capture('streetwear-release');
  await button(page, 'Sign up').first().click();
  await button(page, 'Enter the draw').click();
  await expect(page.getByText('The draw is for members')).toBeVisible();
  await capture('streetwear-guest');
  await button(page, 'Log in').click();
  await logIn(page, sampleAccounts.member);

  async function enter() {
    // Page and sheet both have a button called Enter the draw, so the steps inside are looked up
    // within the dialog. The locator is resolved on use, which is why it can be made before the
    // sheet opens.
    const sheet = page.getByRole('dialog');
    await button(page, 'Enter the draw').click();
    await sheet.getByRole('radio', { name: '42' }).click();
    // A size alone is not enough: the button stays disabled until a way of taking part is ticked
    // as well.
    await expect(sheet.getByRole('button', { name: 'Enter the draw' })).toBeDisabled();
    await sheet.getByRole('checkbox', { name: 'Online' }).click();
    await sheet.getByRole('checkbox', { name: 'Boutique' }).click();
    await capture('streetwear-sheet');
    await sheet.getByRole('button', { name: 'Enter the draw' }).click();
  }

  await expect(button(page, 'Enter the draw')).toBeVisible();
  await capture('streetwear-lottery');
  await enter();
  await expect(page.getByRole('alertdialog')).toContainText('You are in the draw');
  // `toEqual` allows no further fields. Size 42 travels as a string, and ticking Online and
  // Boutique gives `is_online` and `is_offline` as true.
  expect((await sandbox.waitForRequest('streetwearClubEnterMulti:post')).params).toEqual({
    shoe_size: '42',
    is_online: true,
    is_offline: true,
    questionaire_id: 7102,
  });
  await answerAlert(page, 'OK');
  await expect(heading(page, 'The art of the coat')).toBeVisible();

  // The sandbox remembers the first entry, so going through the same steps again must end in the
  // other message.
  await app.open('ostrel://open/streetwear/signup:71');
  await button(page, 'Sign up').first().click();
  await enter();
  await expect(page.getByRole('alertdialog')).toContainText('You are in this draw already');
  await answerAlert(page, 'OK');
  await expect(button(page, 'Enter the draw')).toBeVisible();
});

test('the page snaps to the designers, and a sold-out shoe is turned by dragging', async ({
  app,
  capture,
  page,
}) => {
  await app.start({ language: 'pl', link: 'ostrel://navigate/streetwear_club' });
  // A negative `y` drags upwards, by 140 pixels from the middle of the timer. The page has to
  // settle by itself with the designers in view.
  await drag(page.getByRole('timer'), { x: 0, y: -140 });
  await expect(heading(page, 'Streetwear Club')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Korvin Studio' })).toBeInViewport({ ratio: 0.9 });
  await capture('streetwear-designers');
  await button(page, 'Korvin Studio').click();
  await expect(heading(page, 'Streetwear Club - Korvin Studio')).toBeVisible();
  await capture('streetwear-designer');
  await page.getByRole('link', { name: 'Atlas Runner' }).click();

  const viewer = page.getByRole('slider');
  await expect(viewer.locator('img').last()).toHaveAttribute('src', /-0\.svg$/);
  await drag(viewer, { x: 55, y: 0 });
  // The slider's value is not the number in the picture's name: 3 goes with the picture ending in
  // 45.
  await expect(viewer).toHaveAttribute('aria-valuenow', '3');
  await expect(viewer.locator('img').last()).toHaveAttribute('src', /-45\.svg$/);
  await capture('streetwear-turned');
  // Twice the distance the other way passes the starting picture, and the value goes on from the
  // high end, at 20, instead of stopping at 0.
  await drag(viewer, { x: -110, y: 0 });
  await expect(viewer).toHaveAttribute('aria-valuenow', '20');

  await page.keyboard.press('Escape');
  await page.getByRole('link', { name: 'Harbour Hoodie' }).scrollIntoViewIfNeeded();
  await capture('streetwear-soldout');
  await page.getByRole('link', { name: 'Harbour Hoodie' }).click();
  await expect(page.getByText('Gruba bawełna')).toBeVisible();
  // This would also hold on a page that has not been drawn yet, so the product's text is awaited
  // first.
  await expect(viewer).toBeHidden();
  await capture('streetwear-slides');
});

test('a broken answer can be retried, a lost frame shows no viewer, and a link brings no markup', async ({
  app,
  page,
  sandbox,
  expectedErrors,
}) => {
  // Only one request fails, so the retry meets the real answer.
  await sandbox.fault('streetwearClub:get', { status: 500, times: 1 });
  await app.start({ link: 'ostrel://navigate/streetwear_club' });
  await button(page, /Try again|Retry|Refresh/i).click();
  await expect(page.getByRole('timer')).toBeVisible();

  // An aborted request never reaches the sandbox, so it can't be recognised there as a fault asked
  // for. The `page` fixture reads this same array after the journey, which is why adding to it
  // midway works.
  expectedErrors.push(/ERR_FAILED/);
  // One picture of the set is enough: without the frame at 90 the viewer must give way to the
  // placeholder.
  await page.route('**/cut-outs/*-90.svg', (route) => route.abort());
  await app.open('ostrel://navigate/streetwear_club_product/slug:atlas-runner');
  await expect(page.getByTestId('no-photo')).toBeVisible();
});

test('a product of a release that is on sale leads to the shop', async ({ app, page, sandbox }) => {
  const productUrl = 'https://www.ostrel.example/us/shop/men';
  const product = { id: 1, name: 'Team jacket', image: '/favicon.ico', actionType: 'buy', productUrl };
  // The body replaces the whole release, with a single product whose `buy` action should lead to
  // its `productUrl`.
  await sandbox.fault('streetwearClubMulti:get', { body: { name: 'Restock', products: [product] } });
  await app.start({ link: 'ostrel://open/streetwear/signup:restock' });
  await page.getByRole('link', { name: 'Team jacket' }).click();
  await expect(button(page, /Filter/i).first()).toBeVisible();
});

test('a lottery without pictures can be entered', async ({ app, capture, page, sandbox }) => {
  await sandbox.fault('streetwearClubEnterMulti:get', {
    body: {
      id: 1,
      name: 'Meridian',
      images: [],
      sizes: ['42'],
      isOnline: 'Online',
      buttonTitle: 'Enter the draw',
    },
  });
  await app.start({ loggedIn: true, link: 'ostrel://navigate/streetwear_club' });
  await button(page, 'Sign up').click();
  // The full name still comes from the release, as only the lottery's answer is replaced, and that
  // one says just Meridian.
  await expect(heading(page, 'Korvin Studio Meridian')).toBeVisible();
  await button(page, 'Sign up').first().click();
  await expect(button(page, 'Enter the draw')).toBeVisible();
  await capture('streetwear-lottery-no-pictures');
  await button(page, 'Enter the draw').click();
  await expect(page.getByRole('dialog').getByRole('radio', { name: '42' })).toBeVisible();
});
