import { accountState, accounts, requireLogin } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { notFound } from '@sandbox/core/errors';
import { memberOrders, memberResaleItems } from '@sandbox/data/memberHistory';
import { sameId } from '@/utils/ids';

const ORDERS_PER_PAGE = 15;
const GOLD = { id: 9, name: 'Gold' };

const isMember = (call: Call) => requireLogin(call).sample === 'member';

const ordersOf = accountState(({ sample }) => (sample === 'member' ? memberOrders() : []));
const resaleItemsOf = accountState(({ sample }) => (sample === 'member' ? memberResaleItems() : []));

export const history = defineArea({
  routes: {
    'order:get': (call) => {
      const orders = ordersOf(requireLogin(call));
      return { orders: call.input.page(orders, ORDERS_PER_PAGE), count: orders.length };
    },

    'order:get:id': (call) => ({
      order: ordersOf(requireLogin(call)).find(({ id }) => sameId(id, call.id)) ?? notFound('No such order'),
    }),

    'userOrderIds:get': ({ device }) => {
      const { current } = accounts(device);
      return { ids: current ? ordersOf(current).map(({ id }) => id) : [] };
    },

    'lastMobileOrder:get': ({ device }) => {
      const { current } = accounts(device);
      const [order] = current ? ordersOf(current) : [];
      return { order: order ? { id: order.id, created: order.created_at, realized: null } : null };
    },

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
