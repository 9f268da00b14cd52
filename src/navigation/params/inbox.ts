/*
 * Declares the notifications route, which has no parameters of its own.
 */
import type { NoParams } from './common';

export type InboxParams = {
  notifications: NoParams;
};
