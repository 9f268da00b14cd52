import { accountState, requireLogin } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { memberResaleItems } from '@sandbox/data/memberHistory';

const GOLD = { id: 9, name: 'Gold' };

const isMember = (call: Call) => requireLogin(call).sample === 'member';

const resaleItemsOf = accountState(({ sample }) => (sample === 'member' ? memberResaleItems() : []));

export const history = defineArea({
  routes: {
    'partnerProgramWallet:get': (call) => ({
      wallet: isMember(call)
        ? {
            participate: true,
            currency: call.currency,
            current_points_value: 1240,
            current_user_lvl: GOLD.id,
            steps: [GOLD],
          }
        : { participate: false, currency: call.currency, current_points_value: 0 },
    }),

    'benefits:get': (call) => ({
      benefits: isMember(call)
        ? [{ id: 1, title: call.t({ en: 'Free alterations', pl: 'Bezpłatne poprawki' }) }]
        : [],
    }),

    'psrCheckIsParticipated:get': (call) => ({ isParticipated: isMember(call) }),

    'psrBalance:get': (call) => ({ amount: isMember(call) ? call.price(860) : 0, currency: call.currency }),

    'psrItems:get': (call) => ({ items: resaleItemsOf(requireLogin(call)) }),
  },
});
