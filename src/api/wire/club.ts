import type { Flag, Id, IdName, Numeric } from './common';

export type WireClubLevel = IdName & { desc?: string; start_value?: Numeric };

export type WireClubWallet = {
  participate: Flag;
  currency: string;
  current_points_value: Numeric;
  current_user_lvl?: Id | null;
  steps?: WireClubLevel[];
  ordered_value?: Numeric;
  frozen_amount?: Numeric;
  amount_to_next_level?: Numeric;
  amount_to_keep_level?: Numeric;
  next_level?: { name: string } | null;
  /** Zero or absent at the highest level. */
  next_level_value?: Numeric;
  start_date?: string;
  end_date?: string;
};

export type WireClubEvent = {
  id: Id;
  eventType: string;
  orderId?: Id | null;
  createdAt: string;
  walletOperation?: { rewardPoints: Numeric; releaseDate?: string | null };
  info?: { points_calculation?: string; name?: string; iconBase64?: string };
  foundationForEvent?: { name: string };
};

export type WireClubOperation = {
  id: Id;
  rewardPoints: Numeric;
  state: 'released' | 'frozen';
  endDays?: Numeric;
  expirationDate?: string;
  releaseDate?: string;
};

export type WireClubBenefit = {
  id: Id;
  title: string;
  /** Markdown. */
  description?: string;
  banner?: string;
  link?: string;
  buttonText?: string;
  hasBenefitCodes?: Flag;
};

/** The points that an order can use. */
export type WireClubPoints = {
  points: Numeric;
  amount: Numeric;
  wallet_currency: string;
  /** By variant id. */
  products?: Record<string, { points: Numeric }>;
};
