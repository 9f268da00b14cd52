import { noop } from 'es-toolkit';
import type { Clipboard } from './types';

let copied = '';

/** A browser may refuse its clipboard; what the app copied can then still be pasted inside the app. */
export const clipboard: Clipboard = {
  async setString(text) {
    copied = text;
    await globalThis.navigator?.clipboard?.writeText(text).catch(noop);
  },
  getString: async () => (await globalThis.navigator?.clipboard?.readText().catch(noop)) ?? copied,
};

export const lastCopied = () => copied;
