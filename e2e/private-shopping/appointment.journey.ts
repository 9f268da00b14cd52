/*
 * Walks through booking a private shopping appointment, from choosing a day and time to the
 * request that the sandbox receives, and checks how the calendar pages. The first test seeds the
 * free days and fixes the date, then changes the seed midway so that a chosen time is lost. The
 * second pages the calendar by its button in Polish.
 */
import { expect } from '@playwright/test';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { button, heading } from '../account/steps';
import { drag } from '../support/gestures';
import { test } from '../support/journey';

const link = 'ostrel://navigate/private_shopping';

test('an appointment is booked for January from December', async ({ app, page, sandbox, capture }) => {
  // With today set to 10 December, only 20 December and 15 January can be chosen: the 2nd is past,
  // the 19th is not listed and the 21st has no times.
  const dates = {
    '2030-12-02': ['11:00'],
    '2030-12-20': ['11:00'],
    '2030-12-21': [],
    '2031-01-15': ['14:00', '17:00'],
  };
  await sandbox.seed('appointmentDays', dates);
  // Months count from 0, so 11 is December.
  await page.clock.setSystemTime(new Date(2030, 11, 10, 12));
  await app.start({ loggedIn: true, link });
  // A name given as text matches any part of the label, so the comma matters: `, 2 December` does
  // not also find 12 or 22 December.
  const day = (name: string) => page.getByRole('radio', { name: `, ${name}` });
  const chosen = (text: string) =>
    expect(page.getByRole('status').filter({ hasText: /^\d/ })).toHaveText(text);

  await expect(day('20 December')).toBeEnabled();
  for (const name of ['2 December', '19 December', '21 December']) await expect(day(name)).toBeDisabled();
  await expect(button(page, 'Previous month')).toBeDisabled();
  await button(page, '11:00').click();
  await day('20 December').click();
  await chosen('20.12.2030, 11:00');
  // On to what follows the calendar, not into the next month.
  await day('20 December').press('Tab');
  await expect(button(page, 'More information')).toBeFocused();

  await drag(page.getByRole('radiogroup'), { x: -260, y: 0 });
  await expect(heading(page, 'January 2031')).toBeVisible();
  await expect(button(page, 'Next month')).toBeDisabled();
  await day('15 January').click();
  // The 11:00 picked before is not offered on this day, so the time falls away, and booking stays
  // disabled until another is chosen.
  await chosen('15.01.2031');
  await page.keyboard.press('ArrowLeft');
  await expect(heading(page, 'December 2030')).toBeVisible();
  // The focus has gone with the month of the chosen day.
  await page.keyboard.press('ArrowRight');
  await expect(heading(page, 'January 2031')).toBeVisible();
  await expect(button(page, 'Book an appointment')).toBeDisabled();
  await button(page, '17:00').click();

  // Takes 17:00 away after it was picked, so the first attempt to book must fail and 14:00 is
  // left.
  await sandbox.seed('appointmentDays', { '2031-01-15': ['14:00'] });
  await button(page, 'Book an appointment').click();
  await expect(page.getByRole('alert')).toContainText('has just been taken');
  await button(page, '14:00').click();
  await chosen('15.01.2031, 14:00');
  await capture('appointment');
  await button(page, 'Book an appointment').click();
  await expect(heading(page, /reservation has been submitted/)).toBeVisible();
  await capture('appointment-booked');
  const { email, firstName, lastName } = sampleAccounts.member;
  // `at(-1)` looks at the last request alone, whatever the refused attempt sent before it.
  expect((await sandbox.requests('privateShoppingForm:post')).at(-1)?.params).toEqual({
    appointmentDate: '2031-01-15',
    appointmentTime: '14:00',
    email,
    firstName,
    lastName,
  });

  await button(page, /shop/i).click();
  await expect(page.getByRole('tab', { name: 'Shop' })).toHaveAttribute('aria-selected', 'true');

  await app.open(link);
  await button(page, 'Next month').click();
  // The booking used up the day's only remaining time.
  await expect(day('15 January')).toBeDisabled();
});

test('the calendar pages by its arrows, in Polish', async ({ app, page, capture }) => {
  await app.start({ language: 'pl', link });
  await button(page, 'Następny miesiąc').click();
  // The last day must be wholly in view, which shows that the page has come to rest on a month.
  await expect(page.getByRole('radiogroup').getByRole('radio').last()).toBeInViewport({ ratio: 1 });
  // No date is fixed in this test, so it takes the first free Tuesday or Wednesday between the
  // 10th and the 29th.
  await page
    .getByRole('radio', { name: /^(wtorek|środa), [12]\d /, disabled: false })
    .first()
    .click();
  await expect(page.getByRole('radio', { checked: true })).toBeInViewport();
  await capture('appointment-pl');
});
