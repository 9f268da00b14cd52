/*
 * Records each sheet instead of showing it, so that a test can read the entries and call choose
 * with an index.
 */
import type { ActionSheet, ActionSheetEntries } from './types';

export const shownActionSheets: (ActionSheetEntries & { choose: (index: number) => void })[] = [];

export const actionSheet: ActionSheet = {
  show: (entries, choose) => void shownActionSheets.push({ ...entries, choose }),
};
