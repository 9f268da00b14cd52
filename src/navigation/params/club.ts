import type { NoParams } from './common';

export type ClubParams = {
  ostrel_club: { initialIndex?: number; autoParticipate?: boolean; regulationsAccepted?: boolean };
  oc_benefits: NoParams;
  oc_lp: { regulationsAccepted?: boolean };
};
