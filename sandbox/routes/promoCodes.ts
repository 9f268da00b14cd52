import { accounts } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import { text } from '@sandbox/core/call';

const WELCOME = {
  code: 'WELCOME10',
  label: text('Welcome gift: 10% off your first order', 'Na powitanie: 10% na pierwsze zamówienie'),
  discount: 10,
};

export const promoCodes = defineArea({
  routes: {
    // The cart asks for guests too, who hold no codes.
    'promoCode:get': ({ device, t }) => {
      const account = accounts(device).current;
      const isNewCustomer = account && account.sample !== 'member';
      return { codes: isNewCustomer ? [{ ...WELCOME, label: t(WELCOME.label) }] : [] };
    },
  },
});
