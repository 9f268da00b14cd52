/*
 * Holds the shop's name and the entry fields that do not depend on a provider. Provider tables
 * spread these first, then add a position and settings.
 */
import { CONSTANTS } from '@/config/constants';
import { marks } from './marks';

export const SHOP_NAME = 'Ostrel';

const kind = ({ ID, NAME }: { ID: number | null; NAME: string }) => ({ db_code_id: ID, name: NAME });

// What a way of paying has in common, whichever provider serves it.

export const applePayEntry = {
  ...kind(CONSTANTS.PAYMENT_APPLEPAY),
  ord: 1,
  img: marks.applepay,
  platform: 'ios',
} as const;

/**
 * `as const` keeps the platform a literal type; widened to `string`, it would not fit
 * `PaymentEntry`.
 */
export const googlePayEntry = {
  ...kind(CONSTANTS.PAYMENT_GOOGLEPAY),
  ord: 1,
  img: marks.googlepay,
  platform: 'android',
} as const;

export const blikEntry = { ...kind(CONSTANTS.PAYMENT_BLIK), img: marks.blik };
export const cardsEntry = { ...kind(CONSTANTS.PAYMENT_CARDS), img: marks.cards };
export const payPoEntry = { ...kind(CONSTANTS.PAYMENT_PAYPO), img: marks.paypo };
