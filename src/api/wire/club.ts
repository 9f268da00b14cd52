/*
 * Readers for the loyalty wallet, its history and its benefits. `shape` copies each record, puts
 * the named fields through their readers and keeps the unnamed ones as they came. A field that
 * cannot be read becomes undefined without spoiling its record, except a benefit's id.
 */
import { date, flag, id, listOf, named, needed, numeric, type Read, recordOf, shape, text } from './readers';

export const level = shape({ id, name: text, desc: text, start_value: numeric });
export type WireClubLevel = Read<typeof level>;

/**
 * An empty list reads as a wallet without fields, not as a missing wallet.
 */
export const wallet = shape({
  participate: flag,
  currency: text,
  current_points_value: numeric,
  current_user_lvl: id,
  steps: listOf(level),
  ordered_value: numeric,
  frozen_amount: numeric,
  amount_to_next_level: numeric,
  amount_to_keep_level: numeric,
  next_level: named,
  /** Zero or absent at the highest level. */
  next_level_value: numeric,
  start_date: date,
  end_date: date,
});
export type WireClubWallet = Read<typeof wallet>;

export const pointsEvent = shape({
  id,
  eventType: text,
  orderId: id,
  createdAt: date,
  walletOperation: shape({ rewardPoints: numeric, releaseDate: date }),
  info: shape({ points_calculation: text, name: text, iconBase64: text }),
  foundationForEvent: named,
});
export type WireClubEvent = Read<typeof pointsEvent>;

/**
 * `numeric` checks a text such as "120" but gives it back as text, so convert the points before
 * adding them.
 */
export const operation = shape({
  id,
  rewardPoints: numeric,
  /** "released", "frozen" or "new_frozen_points". */
  state: text,
  endDays: numeric,
  expirationDate: date,
  releaseDate: date,
});
export type WireClubOperation = Read<typeof operation>;

/**
 * An id of 0 becomes undefined, which `needed` marks as spoilt, so the whole benefit reads as
 * undefined.
 */
export const benefit = shape({
  /** 0 names no benefit. */
  id: needed((value) => id(value || undefined)),
  title: text,
  /** Markdown. */
  description: text,
  banner: text,
  link: text,
  buttonText: text,
  hasBenefitCodes: flag,
  /** The member's own, once it is revealed. */
  code: text,
  codeEndDate: date,
});
export type WireClubBenefit = Read<typeof benefit>;

/** The points that an order can use. */
export const points = shape({
  points: numeric,
  amount: numeric,
  wallet_currency: text,
  /** By variant id. */
  products: recordOf(shape({ points: numeric })),
});
export type WireClubPoints = Read<typeof points>;
