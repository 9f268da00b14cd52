/*
 * Declares the gift-card routes, none with parameters of its own.
 */
import type { NoParams } from './common';

export type GiftCardsParams = {
  wku: NoParams;
  wku_check_balance: NoParams;
  wku_remind_pin: NoParams;
  wku_remind_pin_success: NoParams;
};
