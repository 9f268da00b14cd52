import { defineArea } from '@sandbox/core/area';
import { forCountry } from '@sandbox/core/call';
import { freeDeliveryFrom, GIFT_WRAP } from '@sandbox/data/serviceTerms';

export const cartServices = defineArea({
  routes: {
    'giftIsAvailable:get': (call) => ({
      is_available: GIFT_WRAP.countries.includes(forCountry(call).country.id),
    }),

    'giftInfo:get': (call) => {
      const { country, price } = forCountry(call);
      return {
        is_available: GIFT_WRAP.countries.includes(country.id),
        price: price(GIFT_WRAP.price),
        threshold: price(GIFT_WRAP.freeFrom),
        promo_price: null,
      };
    },

    'deliveryTypeIsFree:get': (call) => {
      const { country, price } = forCountry(call);
      return { free_delivery_from: price(freeDeliveryFrom(country.id)) };
    },
  },
});
