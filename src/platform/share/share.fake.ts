/*
 * Records what was shared and reports success, since push returns the new length.
 */
import type { ShareContent, ShareSheet } from './types';

export const sharedContents: ShareContent[] = [];

export const share: ShareSheet = async (content) => ({ shared: sharedContents.push(content) > 0 });
