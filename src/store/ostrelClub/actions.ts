/*
 * Builds the club's requests, each a `standardCall` that names an endpoint, the fields to take
 * from the answer and the action type for the result. The form of `keys` decides the payload that
 * the club reducer meets: an array gives an object with those fields, a single string gives the
 * field's value itself. `on_error` is handed on untouched.
 */
import type { ParamsOf } from '@/api/endpoints/table';
import type { CartCounts } from '@/api/wire/checkout';
import { OSTREL_CLUB } from '@/store/actionTypes';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { Id } from '@/utils/data/ids';

export const ostrelClubActions = {
  getLevels: <E extends OnError>(currency?: string | null, on_error?: E) =>
    standardCall({
      endpoint: 'partnerProgramLevels:get',
      params: { currency },
      keys: ['levels'],
      type: OSTREL_CLUB.GET_LEVELS,
      on_error,
    }),

  getWallet: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'partnerProgramWallet:get',
      keys: ['wallet'],
      type: OSTREL_CLUB.GET_WALLET,
      on_error,
    }),

  getRegulations: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'partnerProgramRegulations:get',
      keys: ['regulations'],
      type: OSTREL_CLUB.GET_REGULATIONS,
      on_error,
    }),

  // Without arguments this asks for page 1 with 20 entries; `{ page: 3 }` still asks for 20. An
  // omitted `state` is passed on as undefined.
  getOperations: <E extends OnError>(
    { page = 1, perPage = 20, state }: Partial<ParamsOf<'partnerProgramOperations:get'>> = {},
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'partnerProgramOperations:get',
      params: { page, perPage, state },
      keys: 'operations',
      type: OSTREL_CLUB.GET_OPERATIONS,
      on_error,
    }),

  getEvents: <E extends OnError>(
    { page = 1, perPage = 10 }: Partial<ParamsOf<'partnerProgramEvents:get'>> = {},
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'partnerProgramEvents:get',
      params: { page, perPage },
      keys: 'events',
      type: OSTREL_CLUB.GET_EVENTS,
      on_error,
    }),

  // The cart counts come from the caller; nothing here reads them from the store.
  getPoints: <E extends OnError>(country_id: string | null | undefined, cart: CartCounts, on_error?: E) =>
    standardCall({
      endpoint: 'partnerProgramPoints:post',
      params: { country_id, cart },
      keys: 'points',
      type: OSTREL_CLUB.GET_POINTS,
      on_error,
    }),

  getDonatedPoints: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'partnerProgramDonationTotal:get',
      keys: ['totalPointsTransferred'],
      type: OSTREL_CLUB.GET_DONATED_POINTS,
      on_error,
    }),

  // The single string key matters: the reducer spreads the payload as the list of benefits.
  getBenefits: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'benefits:get', keys: 'benefits', type: OSTREL_CLUB.GET_BENEFITS, on_error }),

  getBenefitCode: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'benefitCode:get',
      id,
      keys: ['code', 'endDate', 'message'],
      type: OSTREL_CLUB.GET_BENEFIT_CODE,
      // The reducer finds the benefit by `payload.id`, so the requested id is put beside the three
      // picked fields. For id 7 the payload is 7 with its code, end date and message.
      payload_transformer: (answer) => ({ id, ...answer }),
      on_error,
    }),

  // The reducer goes by the action type alone here and does not read the answer, as with `leave`.
  participate: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'partnerProgramParticipate:post',
      keys: ['participate'],
      type: OSTREL_CLUB.PARTICIPATE,
      on_error,
    }),

  leave: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'partnerProgramLeave:delete',
      keys: ['leave'],
      type: OSTREL_CLUB.LEAVE,
      on_error,
    }),
};
