/*
 * Serves the simulated payment providers: it turns the test sheet's callback into a promise,
 * writes amounts with their currency, and posts JSON to the sandbox.
 */
import { os } from '@/platform/os/os';
import { fromMinor, moneyText } from '@/utils/numbers/money';
import { showTestSheet } from './testSheet';
import type { Decision, TestSheet } from './testSheetTypes';

/**
 * The sheet's closing function is dropped here, so only a decision settles the promise.
 */
export const askTestSheet = (sheet: TestSheet) =>
  new Promise<Decision>((resolve) => showTestSheet(sheet, resolve));

export const minorAmountText = (minor: number, currency: string) =>
  `${moneyText(fromMinor(minor))} ${currency}`;

/** What a provider's SDK would send to its own servers goes to the sandbox. */
export async function callProvider<Answer>(path: string, body: object): Promise<Answer> {
  const response = await fetch(os.sandboxOrigin + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  // A fetch resolves even for a 404 or 500, so such answers are turned into errors here.
  if (!response.ok) throw new Error(`The test provider answered ${response.status}`);
  return response.json();
}
