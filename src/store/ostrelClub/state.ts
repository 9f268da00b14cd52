/*
 * Describes the club slice and its starting value, in which null stands for what is not known yet.
 */
import type { WireClubBenefit, WireClubLevel } from '@/api/wire/club';
import type { Numeric } from '@/api/wire/common';

export type ClubBenefit = WireClubBenefit;

export type OstrelClubState = {
  /** Null while it is not known. */
  isParticipated: boolean | null;
  currencyId: string | null;
  points: Numeric | null;
  donatedPoints: Numeric | null;
  regulations: string | null;
  levelsInfo: WireClubLevel[] | null;
  /**
   * One of the wallet's steps, or null when none of them has the shopper's level.
   */
  currentLevel: WireClubLevel | null;
  benefits: ClubBenefit[];
};

export const initialOstrelClub: OstrelClubState = {
  isParticipated: null,
  currencyId: null,
  points: null,
  donatedPoints: null,
  regulations: null,
  levelsInfo: null,
  currentLevel: null,
  benefits: [],
};
