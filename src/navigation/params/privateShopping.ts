/*
 * Types the private shopping routes; the success details are all optional.
 */
import type { NoParams } from './common';

export type PrivateShoppingParams = {
  private_shopping: NoParams;
  private_shopping_success: { info?: unknown; date?: string; time?: string };
};
