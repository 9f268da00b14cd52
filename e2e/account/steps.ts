import { expect, type Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

/** Types into the front screen's fields, by their labels. */
export async function fillIn(page: Page, values: Record<string, string>) {
  for (const [label, value] of Object.entries(values))
    await page.getByRole('textbox', { name: label, exact: true }).fill(value);
}

/** A long list moves to its chosen row soon after it opens; `insteadOf` names that row, to let it happen first. */
export async function pickOption(page: Page, option: string, { insteadOf }: { insteadOf?: string } = {}) {
  if (insteadOf) await expect(page.getByRole('radio', { name: insteadOf, checked: true })).toBeInViewport();
  // A long list draws its rows as it is scrolled.
  const row = page.getByRole('radio', { name: option });
  await expect(async () => {
    await page.getByRole('radio').last().scrollIntoViewIfNeeded();
    await expect(row).toBeAttached({ timeout: 200 });
  }).toPass({ intervals: [0] });
  await row.click();
  await expect(row).toBeHidden();
}

export async function logIn(page: Page, { email, password }: { email: string; password: string }) {
  await fillIn(page, { 'Email address': email, Password: password });
  await button(page, 'Log in').click();
}

export const answerAlert = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name }).click();
