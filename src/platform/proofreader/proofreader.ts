import type { Proofreader } from './types';

/** The keys that no table holds, by the text that stood in for each. */
export const missingTexts = new Map<string, string>();

export const proofreader: Proofreader = {
  noteMissingText: (key, standIn) => void missingTexts.set(standIn, key),
};
