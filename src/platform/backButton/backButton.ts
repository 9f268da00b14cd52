import type { BackButton } from './types';

const entries = new Set<{ handler: () => boolean }>();

export const backButton: BackButton = {
  subscribe(handler) {
    const entry = { handler };
    entries.add(entry);
    return () => void entries.delete(entry);
  },
};

/** Presses the button; false when nothing dealt with it. */
export const pressBack = () => [...entries].reverse().some(({ handler }) => handler());
