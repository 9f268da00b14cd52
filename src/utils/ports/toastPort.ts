import { createPort } from './createPort';

/** Shows a text, translated when it is a key. */
export const toastPort = createPort<(text: string) => void>('toast');
