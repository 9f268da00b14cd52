/*
 * Adds, edits and removes a member's addresses, with the sandbox as the server. Forms are filled
 * in by label, and the requests that the sandbox received show what was really sent and how often.
 * One test holds back the list of states, to see how the form copes when it arrives after the
 * typing has begun.
 */
import { expect } from '@playwright/test';
import { longPress } from '../support/gestures';
import { test } from '../support/journey';
import { button, fillIn, pickOption } from './steps';

test('a US address needs its state, and survives a refused save', async ({ app, page, sandbox, capture }) => {
  await app.start({ loggedIn: true, link: 'ostrel://navigate/addresses' });
  await button(page, /Add (a )?new address/i).click();
  // The postal code is too short on purpose, so that the save further down is refused.
  await fillIn(page, {
    'Address name': 'New York flat',
    Name: 'Anna',
    Surname: 'Wilk',
    'Email address': 'anna@ostrel.example',
    Street: 'Mercer Street',
    'House number': '72',
    'Postal code': '100',
    City: 'New York',
    'Phone number': '500100200',
  });
  await page.getByRole('combobox', { name: 'Country' }).click();
  await pickOption(page, 'United States');
  await button(page, /^Add$/i).click();
  // The form opens the selector that was left empty.
  await pickOption(page, 'New York');
  // Without a state nothing may be sent: the first press only opened the selector.
  expect(await sandbox.requests('userAddress:post')).toEqual([]);

  await button(page, /^Add$/i).click();
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(window.phone.shownToasts)))
    .toContain('postal code');
  await capture('account-address-form');
  // Only the postal code is typed again. That the save now succeeds shows that the form kept the
  // rest.
  await fillIn(page, { 'Postal code': '10012' });
  await button(page, /^Add$/i).click();

  await expect(page.getByRole('group', { name: 'New York flat' })).toContainText('New York, United States');
  await capture('account-addresses');
  // The last request is the accepted one, whatever the refused attempt sent before it.
  const sent = (await sandbox.requests('userAddress:post')).at(-1)?.params;
  expect(sent).toMatchObject({ country_id: 'US', us_state_id: '33', phone: '+48500100200' });
  expect(sent).not.toHaveProperty('friendly_name');
});

test('states that arrive late leave what was typed, and another country drops the state', async ({
  app,
  page,
  sandbox,
}) => {
  const country = page.getByRole('combobox', { name: 'Country' });
  // Found by its place, as its accessible name changes with the chosen state.
  const state = page.getByRole('combobox').last();
  // Held before the start, so the form opens and is typed into while the states are still missing.
  await sandbox.hold('usState:get');
  await app.start({ loggedIn: true, link: 'ostrel://navigate/addresses' });
  await button(page, /Add (a )?new address/i).click();
  await country.click();
  await pickOption(page, 'United States');
  await fillIn(page, { Street: 'Harbour Road' });

  await sandbox.release('usState:get');
  // The Canadian states are asked for once the others are stored.
  await expect
    .poll(async () => (await sandbox.requests('usState:get')).some(({ params }) => Number(params.isCanadian)))
    .toBe(true);
  await state.click();
  await pickOption(page, 'Alaska');
  await expect(state).toHaveAccessibleName(/Alaska/);
  // Without `exact`, any label that contains the word would match as well.
  await expect(page.getByRole('textbox', { name: 'Street', exact: true })).toHaveValue('Harbour Road');

  await country.click();
  await pickOption(page, 'Canada', { insteadOf: 'United States' });
  // A string has to match the whole name, so a leftover "Alaska" would fail here.
  await expect(state).toHaveAccessibleName('State or province');
});

test('addresses are edited, made the default and removed', async ({ app, page, sandbox, capture }) => {
  await app.start({ loggedIn: true, link: 'ostrel://navigate/addresses' });
  await page.getByRole('group', { name: 'Sopot' }).getByRole('button', { name: 'Edit' }).click();
  await fillIn(page, { Apartment: '3' });
  await button(page, 'Save').click();

  // The edited apartment is part of the new name, 7/3, so finding the group also proves that the
  // edit was saved. The long press starts the selection with this address already ticked.
  await longPress(page.getByRole('group', { name: 'Bursztynowa 7/3' }), () =>
    expect(page.getByRole('checkbox', { name: 'Sopot' })).toBeChecked(),
  );
  await capture('account-addresses-editing');
  await button(page, /Set as default/i).click();
  // With no checkbox left, the selection has ended by itself, and the top bar offers its edit
  // button again.
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  expect(await sandbox.requests('userAddressSetDefault:put:id')).toMatchObject([{ id: '502' }]);

  // The top bar's, by what it reads: each address has a pencil with the same label.
  await page.getByText('EDIT', { exact: true }).click();
  await button(page, /^Select all/i).click();
  await button(page, /Remove/i).click();
  await expect(button(page, /Add (a )?new address/i)).toBeVisible();
  // The pattern fits the pencils and the top bar's button alike, so an empty list must offer
  // neither.
  await expect(button(page, /^Edit$/i)).toHaveCount(0);
  // One request removes the whole selection, not one for each address.
  expect(await sandbox.requests('userAddress:delete')).toHaveLength(1);
});
