/*
 * Declares the endpoint rows of the partner programme: levels, wallet, points, joining and
 * leaving, and benefits with their codes. Answers are given as read, apart from that of
 * `benefitCode:get:id`, whose absent fields are filled in as undefined.
 */
import type { CartCounts } from '@/api/wire/checkout';
import { benefit, level, operation, points, pointsEvent, wallet } from '@/api/wire/club';
import { answerList, date, flag, numeric, text, unlessEmpty } from '@/api/wire/readers';
import { endpoint, mayLack } from './endpoint';

/**
 * Both numbers are required, as there is no default page or page size here.
 */
type Paging = { page: number; perPage: number };

/**
 * A benefit answered with a `message` alone still has `code` and `endDate` as undefined, so
 * callers can ask for all three.
 */
export const clubEndpoints = {
  'partnerProgramLevels:get': endpoint<{ currency?: string | null }>().reads({ levels: answerList(level) }),
  'partnerProgramWallet:get': endpoint().reads({ wallet: unlessEmpty(wallet) }),
  'partnerProgramRegulations:get': endpoint().reads({ regulations: text }),
  'partnerProgramOperations:get': endpoint<Paging & { state?: 'released' | 'frozen' }>().reads({
    operations: answerList(operation),
  }),
  'partnerProgramEvents:get': endpoint<Paging>().reads({ events: answerList(pointsEvent) }),
  'partnerProgramPoints:post': endpoint<{ country_id?: string | null; cart: CartCounts }>().reads({ points }),
  'partnerProgramDonationTotal:get': endpoint().reads({ totalPointsTransferred: numeric }),
  'partnerProgramParticipate:post': endpoint().reads({ participate: flag }),
  'partnerProgramLeave:delete': endpoint().reads({ leave: flag }),
  'benefits:get': endpoint().reads({ benefits: answerList(benefit) }),
  'benefitCode:get:id': endpoint().reads(
    { code: text, endDate: date, message: text },
    mayLack('code', 'endDate', 'message'),
  ),
};
