/*
 * Holds the steps that several walks share, each finding its target by role and visible name, or
 * by a screen's test id.
 */
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { WORDS } from '../whole/road';
import type { Phone } from './host/phone';

export const words = WORDS.en;

/**
 * Takes the last match, since a name can occur more than once when screens or modals lie on top of
 * each other.
 */
export const press = ({ screen }: Phone, name: string | RegExp) =>
  screen.getByRole('button', { name }).last().click();

export const reach = ({ screen }: Phone, route: string) => screen.getByTestId(`screen-${route}`).waitFor();

export async function logIn(phone: Phone) {
  const { email, password } = sampleAccounts.member;
  await phone.screen.getByRole('textbox', { name: words.email }).fill(email);
  await phone.screen.getByRole('textbox', { name: words.password }).fill(password);
  await press(phone, /^Log in$/i);
}

/** From the checkout's top to its last button. */
export async function order(phone: Phone, method: string | RegExp, delivery: RegExp = words.courier) {
  for (const name of [delivery, method]) await phone.screen.getByRole('radio', { name }).click();
  // A click flips a switch, so this counts on every consent being off at first.
  for (const name of words.consents) await phone.screen.getByRole('switch', { name }).click();
  await press(phone, words.order);
}

export const seePaid = ({ screen }: Phone) => screen.getByRole('heading', { name: words.paid }).waitFor();
