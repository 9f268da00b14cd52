/*
 * Serves the resale history, which only the sample member has; other accounts see a zero balance
 * and no items.
 */
import { accountState, requireLogin } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { memberResaleItems } from '@sandbox/data/memberHistory';

/**
 * Requires a login first, so a guest gets an error and not a false.
 */
const isMember = (call: Call) => requireLogin(call).sample === 'member';

const resaleItemsOf = accountState(({ sample }) => (sample === 'member' ? memberResaleItems() : []));

export const history = defineArea({
  routes: {
    'psrCheckIsParticipated:get': (call) => ({ isParticipated: isMember(call) }),

    'psrBalance:get': (call) => ({ amount: isMember(call) ? call.price(860) : 0, currency: call.currency }),

    'psrItems:get': (call) => ({ items: resaleItemsOf(requireLogin(call)) }),
  },
});
