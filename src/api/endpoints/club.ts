import type { CartCounts } from '@/api/wire/checkout';
import type {
  WireClubBenefit,
  WireClubEvent,
  WireClubLevel,
  WireClubOperation,
  WireClubPoints,
  WireClubWallet,
} from '@/api/wire/club';
import type { Flag, Numeric } from '@/api/wire/common';
import type { Endpoint, NoParams } from './endpoint';

type Paging = { page: number; perPage: number };

export type ClubEndpoints = {
  'partnerProgramLevels:get': Endpoint<{ currency?: string | null }, { levels: WireClubLevel[] }>;
  'partnerProgramWallet:get': Endpoint<NoParams, { wallet: WireClubWallet }>;
  'partnerProgramRegulations:get': Endpoint<NoParams, { regulations: string }>;
  'partnerProgramOperations:get': Endpoint<
    Paging & { state?: WireClubOperation['state'] },
    { operations: WireClubOperation[] }
  >;
  'partnerProgramEvents:get': Endpoint<Paging, { events: WireClubEvent[] }>;
  'partnerProgramPoints:post': Endpoint<
    { country_id?: string | null; cart: CartCounts },
    { points: WireClubPoints }
  >;
  'partnerProgramDonationTotal:get': Endpoint<NoParams, { totalPointsTransferred: Numeric }>;
  'partnerProgramParticipate:post': Endpoint<NoParams, { participate: Flag }>;
  'partnerProgramLeave:delete': Endpoint<NoParams, { leave: Flag }>;
  'benefits:get': Endpoint<NoParams, { benefits: WireClubBenefit[] }>;
  'benefitCode:get:id': Endpoint<
    NoParams,
    { code: string | null; endDate: string | null; message: string | null }
  >;
};
