/*
 * Walks through the account tab as a member, a guest and a member of staff: profile, country,
 * language, department and FAQ. Goods and failures are set in the sandbox before the app starts,
 * and the screens are then worked by role and label. The outcome is read from the screen and,
 * where it matters, from the requests that the sandbox received or the tags of the phone's push
 * service.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { localPrice } from '@sandbox/data/countries';
import { test } from '../support/journey';
import { answerAlert, button, fillIn, heading, pickOption } from './steps';

test('a member sees her programmes, edits her profile and asks for its deletion', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ loggedIn: true });
  await app.tab('user');
  await expect(button(page, 'My products')).toBeVisible();
  await expect(button(page, 'My benefits')).toBeVisible();
  await capture('account-member');

  await button(page, 'Edit').click();
  await fillIn(page, { Surname: 'Wilk-Lis' });
  await capture('account-profile');
  await button(page, 'Save').click();
  await answerAlert(page, 'OK');
  await expect(heading(page, 'Anna Wilk-Lis')).toBeVisible();
  // The array must match in length, so exactly one save was sent. Only the surname was typed: the
  // other fields have to go along unchanged.
  expect(await sandbox.requests('userData:put')).toMatchObject([
    { params: { phone: '+48500100200', sex_id: '2', country_id: 'PL' } },
  ]);

  // Opened again, the form must show the saved surname and not the one it first loaded.
  await button(page, 'Edit').click();
  await expect(page.getByRole('textbox', { name: 'Surname' })).toHaveValue('Wilk-Lis');
  await button(page, 'Delete account').click();
  // The first alert asks and this answers it. The text below belongs to a second one.
  await answerAlert(page, 'OK');
  await expect(page.getByRole('alertdialog')).toContainText('will be deleted within 14 days');
});

test('a profile saved with a new country is confirmed over the new tabs, which count no resale goods', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const cart = button(page, /^Shopping bag/);
  await sandbox.seed('inCart', sampleProduct('preOwned').variantId);
  await app.start({ loggedIn: true });
  await expect(cart).toHaveText(/1/);
  await app.tab('user');
  await button(page, 'Edit').click();
  await fillIn(page, { Surname: 'Wilk-Lis' });
  await page.getByRole('combobox').click();
  await pickOption(page, 'Portugal', { insteadOf: 'Poland' });
  await button(page, 'Save').click();

  // The open alert can hide the tabs from the accessibility tree, where `getByRole` would then
  // pass them over. They are checked before the alert is answered, since it has to appear over
  // tabs that are already new.
  await expect(page.getByRole('tab', { name: 'Home', includeHidden: true })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect(page.getByRole('alertdialog')).toContainText('successfully saved');
  await capture('account-profile-saved');
  await answerAlert(page, 'OK');
  await expect(button(page, 'Portugal - EUR')).toBeVisible();
  await app.tab('home');
  // One resale piece was put in the bag, so a count that leaves it out has no 1 to show.
  await expect(cart).not.toHaveText(/1/);
});

test('a profile without countries to choose from is retried', async ({ app, page, sandbox, capture }) => {
  // Set before the start, so the countries fail whenever the app first asks for them.
  await sandbox.fault('country:get', { status: 500 });
  await app.start({ loggedIn: true });
  await app.tab('user');
  await button(page, 'Edit').click();
  // Looked up within the form's own screen, as another mounted screen could have a retry button
  // too.
  const retry = page.getByTestId('screen-user_edit').getByRole('button', { name: /try again|retry/i });
  await expect(retry).toBeInViewport();
  await capture('account-profile-failed');

  // The fault lasts until it is cleared, and a retry before that would fail again.
  await sandbox.clearFaults();
  await retry.click();
  await expect(page.getByRole('combobox', { name: 'Country, Poland' })).toBeVisible();
});

test('a change of country changes the prices', async ({ app, page, sandbox, capture }) => {
  const bag = sampleProduct('bag');
  await sandbox.seed('inCart', bag.variantId);
  await app.start();
  await app.tab('user');
  await button(page, 'Poland - PLN').click();
  await expect(page.getByRole('radio', { name: 'Austria' })).toBeVisible();
  await capture('account-countries');
  // The currency's code finds a country too, in small letters as well.
  await page.getByRole('searchbox').fill('gbp');
  // A list of one pattern also demands exactly one radio, which lets the next line click without a
  // name.
  await expect(page.getByRole('radio')).toHaveText([/United Kingdom - GBP/]);
  await page.getByRole('radio').click();
  await answerAlert(page, 'OK');

  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
  await app.tab('user');
  await expect(button(page, 'United Kingdom - GBP')).toBeVisible();
  await expect(button(page, 'Sell a product')).toBeHidden();
  await app.open('ostrel://navigate/cart');
  // The expected price is worked out from the sandbox's own rates and grouped in the English way,
  // so 1234 would read "£ 1,234".
  await expect(page.getByRole('group', { name: bag.title })).toContainText(
    `£ ${localPrice(bag.price, 'GBP').toLocaleString('en')}`,
  );
});

test('the language and the department change only after a yes', async ({ app, page, capture }) => {
  await app.start({ loggedIn: 'staff' });
  await app.tab('user');
  // This alert comes up as staff open the tab, and has to be gone before anything under it is
  // used.
  await answerAlert(page, 'Not now');
  await expect(button(page, 'Testowa SG')).toBeVisible();
  await capture('account-staff');
  await page.getByRole('radio', { name: 'DE' }).click();
  // After a refusal the old language must still be the checked one.
  await answerAlert(page, 'Cancel');
  await expect(page.getByRole('radio', { name: 'EN' })).toBeChecked();

  await page.getByRole('radio', { name: 'PL' }).click();
  await answerAlert(page, 'OK');
  // The labels are Polish from here on, so the account tab is found by the start of its Polish
  // name.
  await page.getByRole('tab', { name: /^Ja/ }).click();
  await expect(button(page, 'Polska - PLN')).toBeVisible();
  await page.getByRole('radio', { name: 'PL' }).scrollIntoViewIfNeeded();
  await capture('account-preferences-pl');
  // The department is picked by its place, the last tab of the first list, which holds in either
  // language.
  await page.getByRole('tablist').first().getByRole('tab').last().click();
  await answerAlert(page, 'OK');
  // The tag is set some time after the yes, so it is polled for.
  await expect
    .poll(() => page.evaluate(() => window.phone.push.getTags()))
    .toMatchObject({ main_cat: 'kids' });
});

test('the FAQ is searched through its answers, and its links scroll to their sections', async ({
  app,
  page,
  capture,
}) => {
  await app.start({ link: 'ostrel://navigate/feedback' });
  await expect(page.getByRole('textbox')).toBeVisible();
  await capture('account-feedback');
  await button(page, 'FAQ').click();
  await button(page, 'How can I pay?').click();
  // A ratio of 1 wants the whole answer in view, so opening a question must not leave it cut off
  // at the edge.
  await expect(page.getByText('we also take BLIK, transfers')).toBeInViewport({ ratio: 1 });
  await capture('account-faq');
  await page.getByRole('link', { name: 'Ostrel Club' }).click();
  await expect(button(page, 'What does the club give me?')).toBeInViewport();

  // The word stands in an answer and not in the section's title, and its capitals must not matter.
  // Only the one section's link may remain.
  await page.getByRole('searchbox').fill('LOCKER');
  await expect(page.getByRole('link')).toHaveText([/Delivery/]);
  await page.getByRole('searchbox').fill('zeppelin');
  await expect(heading(page, 'No results')).toBeVisible();
  // During a search, Back ends the search and stays on the FAQ: all six section links return.
  await button(page, 'Back').click();
  await expect(page.getByRole('link')).toHaveCount(6);

  await button(page, 'How do I return a piece?').click();
  await page.getByRole('link', { name: 'terms and conditions' }).click();
  await expect(page.getByRole('searchbox')).toBeHidden();
});
