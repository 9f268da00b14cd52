import { clubWallet } from '@sandbox/checkout/clubPoints';
import { BENEFITS } from '@sandbox/club/benefits';
import { LEVELS, levelOf, wireLevels } from '@sandbox/club/levels';
import { expiringPoints, lockedPoints, pointsEvents } from '@sandbox/club/pointsHistory';
import { requireLogin, sampleAccount } from '@sandbox/core/accounts';
import { shopUrl } from '@sandbox/core/addresses';
import type { Sent } from '@sandbox/core/area';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import { contentPages } from '@sandbox/data/contentPages';
import type { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { editorialUrl } from '@sandbox/web/media';
import dayjs from 'dayjs';
import { sumBy } from 'es-toolkit';
import type { WireClubWallet } from '@/api/wire/club';
import { sameId } from '@/utils/data/ids';
import { md5 } from '@/utils/secrets/tokens';

const walletOf = (call: Call) => clubWallet(requireLogin(call));

const inMonths = (months: number) => dayjs().add(months, 'month').format('DD.MM.YYYY');

function wireWallet(call: Call): Sent<WireClubWallet> {
  const { participates, points, spent, frozen } = walletOf(call);
  const { currency } = call;
  if (!participates) return { participate: false, currency, current_points_value: 0 };

  const amount = (pln: number) => (pln > 0 ? call.price(pln) : 0);
  const level = levelOf(spent);
  const next = LEVELS.find(({ from }) => from > spent);
  return {
    participate: true,
    currency,
    current_points_value: points,
    current_user_lvl: level.id,
    steps: wireLevels(call),
    ordered_value: amount(spent),
    frozen_amount: amount(frozen),
    next_level: next ? { name: next.name } : null,
    next_level_value: amount(next?.from ?? 0),
    amount_to_next_level: amount((next?.from ?? 0) - spent),
    amount_to_keep_level: amount(level.from - spent),
    start_date: inMonths(-4),
    end_date: inMonths(8),
  };
}

function benefitsOf(call: Call) {
  const { participates, spent } = walletOf(call);
  return participates ? BENEFITS.filter(({ level }) => level <= levelOf(spent).id) : [];
}

export const club = defineArea({
  routes: {
    'partnerProgramWallet:get': (call) => ({ wallet: wireWallet(call) }),

    'partnerProgramLevels:get': (call) => ({ levels: wireLevels(call) }),

    'partnerProgramRegulations:get': ({ t }) => ({
      regulations: t((contentPages.get('ostrel_club_regulamin') ?? notFound('No regulations')).body),
    }),

    'partnerProgramParticipate:post': (call) => {
      if (walletOf(call).participates)
        call.refuse('You’re already a member of Ostrel Club.', 'Należysz już do Ostrel Club.');
      walletOf(call).participates = true;
      return { participate: true };
    },

    'partnerProgramLeave:delete': (call) => {
      Object.assign(walletOf(call), { participates: false, points: 0 });
      return { leave: true };
    },

    'partnerProgramEvents:get': (call) => ({ events: call.input.page(pointsEvents(call), 10) }),

    'partnerProgramOperations:get': (call) => {
      const all = [...expiringPoints(walletOf(call).points), ...lockedPoints(call)];
      const asked = all.filter(({ state }) => state === call.input.text('state', state));
      return { operations: call.input.page(asked, 20) };
    },

    'partnerProgramDonationTotal:get': (call) => ({
      totalPointsTransferred: sumBy(pointsEvents(call), ({ eventType, walletOperation }) =>
        eventType === 'donation_transferred' ? Number(walletOperation?.rewardPoints) : 0,
      ),
    }),

    'benefits:get': (call) => ({
      benefits: benefitsOf(call).map(({ id, title, description, picture, link, code }) => ({
        id,
        title: call.t(title),
        description: call.t(description),
        banner: editorialUrl(picture, { w: 1200, h: 700 }),
        link: link && shopUrl(link.path),
        buttonText: link && call.t(link.title),
        hasBenefitCodes: Boolean(code),
      })),
    }),

    'benefitCode:get:id': (call) => {
      const start = benefitsOf(call).find(({ id }) => sameId(id, call.id))?.code ?? notFound('No such code');
      const personal = md5(`${start}${requireLogin(call).email}`)
        .slice(0, 6)
        .toUpperCase();
      return { code: `${start}-${personal}`, endDate: inMonths(3), message: null };
    },
  },

  scenarios: {
    /** Membership, points, and the spending in złoty that decides the level. */
    clubWallet(
      device: Device,
      who: keyof typeof sampleAccounts,
      changes: Partial<ReturnType<typeof clubWallet>>,
    ) {
      Object.assign(clubWallet(sampleAccount(device, who)), changes);
    },
  },
});
