import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { badRequest } from '@sandbox/core/errors';
import { findCountry, localPrice } from '@sandbox/data/countries';
import { freeDeliveryFrom, GIFT_WRAP } from '@sandbox/data/serviceTerms';

const askedCountry = ({ input, country }: Call) =>
  findCountry(input.text('country_id', country.id)) ?? badRequest('Unknown country');

export const cartServices = defineArea({
  routes: {
    'giftIsAvailable:get': (call) => ({ is_available: GIFT_WRAP.countries.includes(askedCountry(call).id) }),

    'giftInfo:get': (call) => {
      const { id, currency } = askedCountry(call);
      return {
        is_available: GIFT_WRAP.countries.includes(id),
        price: localPrice(GIFT_WRAP.price, currency),
        threshold: localPrice(GIFT_WRAP.freeFrom, currency),
        promo_price: null,
      };
    },

    'deliveryTypeIsFree:get': (call) => {
      const { id, currency } = askedCountry(call);
      return { free_delivery_from: localPrice(freeDeliveryFrom(id), currency) };
    },
  },
});
