/*
 * Types the club routes' own parameters, every one of which may be left out.
 */
import type { Id } from '@/utils/data/ids';
import type { NoParams } from './common';

export type ClubParams = {
  ostrel_club: { initialIndex?: Id; autoParticipate?: boolean; regulationsAccepted?: boolean };
  oc_benefits: NoParams;
  oc_lp: { regulationsAccepted?: boolean };
};
