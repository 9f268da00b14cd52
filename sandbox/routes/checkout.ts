import { FOUNDATIONS, memberWallet } from '@sandbox/checkout/clubPoints';
import { deliveryTypes, SHOPS } from '@sandbox/checkout/delivery';
import { placeOrder } from '@sandbox/checkout/placeOrder';
import { findPrepaidCard, type PrepaidCard, prepaidCards } from '@sandbox/checkout/prepaidCards';
import { priceOrder, priceRise, readLines } from '@sandbox/checkout/pricing';
import { defineArea } from '@sandbox/core/area';
import { type Call, forCountry, text } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import { chargesDuties } from '@sandbox/data/serviceTerms';
import { editorialUrl } from '@sandbox/web/media';
import { sumBy } from 'es-toolkit';
import { sameId } from '@/utils/data/ids';
import { addMoney } from '@/utils/numbers/money';

const YEAR_MS = 365 * 24 * 3600 * 1000;

const offeredDelivery = (call: Call) =>
  deliveryTypes(forCountry(call, call.input.text('countryId', '')), call.input.number('orderSummary', 0));

/** The delivery is left to the app, unless `with_delivery` asks for it. */
function orderSummary(call: Call) {
  const priced = priceOrder(call);
  const types = call.input.flag('with_delivery') ? deliveryTypes(call, priced.parcelValue) : [];
  const delivery = types.find(({ id }) => sameId(id, call.input.text('delivery_type_id', '')));
  return {
    without_discounts: priced.beforeDiscounts,
    without_gift: priced.withoutGift,
    summary: addMoney(priced.summary, delivery?.price),
    code_discount: priced.codeDiscount,
    ostrel_club_discount: priced.pointsDiscount,
    currency: call.currency,
    duties: priced.duties,
    show_calculate_duties_button: chargesDuties(call.country.id),
    potential_points_oc: priced.pointsEarned,
  };
}

export const checkout = defineArea({
  routes: {
    'orderSummary:post': (call) => ({ order_summary: orderSummary(forCountry(call)) }),

    'order:post': placeOrder,

    'deliveryType:get': (call) => ({ delivery_types: offeredDelivery(call) }),

    'defaultDeliveryType:get': (call) => ({
      delivery:
        offeredDelivery(call)[0] ??
        call.refuse('We do not deliver to this country yet.', 'Nie dostarczamy jeszcze do tego kraju.'),
    }),

    'shop:get': ({ t }) => ({ shops: SHOPS.map(({ id, name }) => ({ id, name: t(name) })) }),

    'partnerProgramFoundations:get': ({ t }) => ({
      foundations: FOUNDATIONS.map(({ id, name, description, picture }) => ({
        id,
        name: t(name),
        description: t(description),
        logo: editorialUrl(picture, { w: 160, h: 160 }),
      })),
    }),

    'partnerProgramPoints:post': (call) => {
      const lines = readLines(forCountry(call));
      return {
        points: {
          points: memberWallet(call.device)?.points ?? 0,
          amount: sumBy(lines, ({ points }) => points),
          wallet_currency: call.t(text('pts', 'pkt')),
          products: Object.fromEntries(lines.map(({ variant, points }) => [variant.id, { points }])),
        },
      };
    },

    'checkPrepaidCard:post': ({ device, input, t }) => {
      const card = findPrepaidCard(device, input.text('number'), input.text('pin'));
      if (!card)
        return {
          is_ok: false,
          message: t(text('The card number or PIN is incorrect.', 'Numer karty lub PIN jest nieprawidłowy.')),
        };
      const expiration_date = new Date(Date.now() + YEAR_MS).toISOString().slice(0, 10);
      return { is_ok: true, card_amount: card.funds, currency: 'PLN', expiration_date };
    },
  },

  scenarios: {
    prepaidCard: (device: Device, card: PrepaidCard) => void prepaidCards(device).unshift(card),

    /** Makes each piece dearer, from the next summary or order on. */
    raisePrices(device: Device, pln: number) {
      priceRise(device).pln += pln;
    },
  },
});
