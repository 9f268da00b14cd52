/*
 * Keeps test sheets in a list instead of drawing them, so that a test can find one and decide it.
 */
import { pull } from 'es-toolkit';
import type { Decision, TestSheet } from './testSheetTypes';

/** The sheets that wait for a decision. */
export const openTestSheets: (TestSheet & { decide: (decision: Decision) => void })[] = [];

export function showTestSheet(sheet: TestSheet, decide: (decision: Decision) => void) {
  const close = () => void pull(openTestSheets, [open]);
  const open = {
    ...sheet,
    decide(decision: Decision) {
      // The sheet leaves the list first, so the callback already finds it gone.
      close();
      decide(decision);
    },
  };
  openTestSheets.push(open);
  return close;
}
