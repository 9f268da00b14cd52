/*
 * Describes how to read the answers of the loyalty club: levels, wallet, points, events,
 * operations and benefits. Each record has its own reader, and the table at the end ties them to
 * the endpoints. Balances fall back to zero and names of currencies to an empty text, while an id
 * is needed wherever a level, event, operation or benefit is read.
 */
import type { ClubEndpoints } from '@/api/endpoints/club';
import type {
  WireClubBenefit,
  WireClubEvent,
  WireClubLevel,
  WireClubOperation,
  WireClubPoints,
  WireClubWallet,
} from '@/api/wire/club';
import type { Numeric } from '@/api/wire/common';
import {
  type AnswerShapes,
  idNameFields,
  idOrNull,
  named,
  neededId,
  numericOrZero,
  textOrEmpty,
  textOrNull,
} from './common';
import { flag, listOf, needed, nullable, numeric, oneOf, or, recordOf, shape, text } from './readers';

/**
 * Serves both the endpoint that lists the levels and the `steps` inside the wallet, so both must
 * keep the same form.
 */
const levels = listOf(shape<WireClubLevel>({ ...idNameFields, desc: text, start_value: numeric }));

/**
 * A wallet that does not say whether the user takes part counts as not taking part. The amounts
 * towards the next level may be absent, and `next_level` may be null.
 */
const wallet = shape<WireClubWallet>({
  participate: or(false, flag),
  currency: textOrEmpty,
  current_points_value: numericOrZero,
  current_user_lvl: idOrNull,
  steps: levels,
  ordered_value: numeric,
  frozen_amount: numeric,
  amount_to_next_level: numeric,
  amount_to_keep_level: numeric,
  next_level: nullable(named),
  next_level_value: numeric,
  start_date: text,
  end_date: text,
});

/**
 * The event type is needed beside the id. The order, the wallet operation, the info and the
 * foundation depend on the kind of event and may be missing.
 */
const event = shape<WireClubEvent>({
  id: neededId,
  eventType: needed(text),
  orderId: idOrNull,
  createdAt: textOrEmpty,
  walletOperation: shape<NonNullable<WireClubEvent['walletOperation']>>({
    rewardPoints: numericOrZero,
    releaseDate: textOrNull,
  }),
  info: shape<NonNullable<WireClubEvent['info']>>({ points_calculation: text, name: text, iconBase64: text }),
  foundationForEvent: named,
});

/**
 * Only 'frozen' is recognised as a state; any other value, or none, is read as 'released'.
 */
const operation = shape<WireClubOperation>({
  id: neededId,
  rewardPoints: numericOrZero,
  state: or('released', oneOf('frozen')),
  endDays: numeric,
  expirationDate: text,
  releaseDate: text,
});

const benefit = shape<WireClubBenefit>({
  id: neededId,
  title: textOrEmpty,
  description: text,
  banner: text,
  link: text,
  buttonText: text,
  hasBenefitCodes: flag,
});

/**
 * Points per product are in a record, so they are looked up by key and not by position.
 */
const points = shape<WireClubPoints>({
  points: numericOrZero,
  amount: numericOrZero,
  wallet_currency: textOrEmpty,
  products: recordOf(shape<{ points: Numeric }>({ points: numericOrZero })),
});

/**
 * A benefit code answer may hold null in all three fields, so a reply with only a message is still
 * valid.
 */
export const clubShapes: AnswerShapes<ClubEndpoints> = {
  'partnerProgramLevels:get': { levels },
  'partnerProgramWallet:get': { wallet },
  'partnerProgramRegulations:get': { regulations: text },
  'partnerProgramOperations:get': { operations: listOf(operation) },
  'partnerProgramEvents:get': { events: listOf(event) },
  'partnerProgramPoints:post': { points },
  'partnerProgramDonationTotal:get': { totalPointsTransferred: numeric },
  'partnerProgramParticipate:post': { participate: flag },
  'partnerProgramLeave:delete': { leave: flag },
  'benefits:get': { benefits: listOf(benefit) },
  'benefitCode:get:id': { code: textOrNull, endDate: textOrNull, message: textOrNull },
};
