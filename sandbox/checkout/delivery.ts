/*
 * Works out which delivery services a country is offered, and at what price, from two tables kept
 * in złoty. `deliveryTypes` picks the table for home or abroad, drops the services that the value
 * of the goods rules out, and words and prices the rest for the call. `byEmail` stands apart from
 * the tables, for an order with nothing to ship. The ids in `DELIVERY` tie the tables to the
 * checks that `placeOrder.ts` makes on the chosen service.
 */
import { type Call, type Text, text } from '@sandbox/core/call';
import { localPrice } from '@sandbox/data/countries';
import { freeDeliveryFrom } from '@sandbox/data/serviceTerms';
import type { WireDeliveryType } from '@/api/wire/checkout';
import { type Id, sameId } from '@/utils/data/ids';
import { addMoney } from '@/utils/numbers/money';

export const DELIVERY = { courier: 1, pickUp: 2, sameDay: 3, abroad: 4, email: 9, express: 10, locker: 11 };

export const SHOPS = [
  { id: 1, name: text('Warsaw, Jedwabna 9', 'Warszawa, Jedwabna 9') },
  { id: 2, name: text('Kraków, Złota Brama 3', 'Kraków, Złota Brama 3') },
];

/**
 * Added as it is, without conversion: `chosenDelivery` lets only the courier be paid on delivery,
 * and that service is listed in złoty for the home country alone.
 */
const COD_FEE = 10;

/** Amounts are in złoty. A standard service is free from the country's threshold on. */
type Service = {
  id: number;
  name: Text;
  time: Text;
  desc: Text;
  price: number;
  isStandard?: boolean;
  /**
   * The highest value of goods that the service takes, that value included. Left out, there is no
   * limit.
   */
  upTo?: number;
};

const IN_POLAND: Service[] = [
  {
    id: DELIVERY.courier,
    name: text('Courier', 'Kurier'),
    time: text('1-2 working days', '1-2 dni robocze'),
    desc: text('Insured, and delivered to your door.', 'Ubezpieczona przesyłka prosto pod Twoje drzwi.'),
    price: 14.99,
    isStandard: true,
  },
  {
    id: DELIVERY.locker,
    name: text('Parcel locker', 'Paczkomat'),
    time: text('1-2 working days', '1-2 dni robocze'),
    desc: text(
      'Collect your parcel within 48 hours, day or night.',
      'Odbierz paczkę w ciągu 48 godzin, o każdej porze.',
    ),
    price: 9.99,
    isStandard: true,
    upTo: 5000,
  },
  {
    id: DELIVERY.sameDay,
    name: text('Express courier', 'Kurier ekspresowy'),
    time: text('Next working day, by noon', 'Następny dzień roboczy, do południa'),
    desc: text('For orders paid by 4 p.m.', 'Dla zamówień opłaconych do 16:00.'),
    price: 39,
  },
  {
    id: DELIVERY.pickUp,
    name: text('Collect in a boutique', 'Odbiór w butiku'),
    time: text('Ready in 3 hours', 'Gotowe w 3 godziny'),
    desc: text('We keep your order for seven days.', 'Zamówienie czeka na Ciebie przez siedem dni.'),
    price: 0,
  },
];

const ABROAD: Service[] = [
  {
    id: DELIVERY.abroad,
    name: text('International courier', 'Kurier międzynarodowy'),
    time: text('3-6 working days', '3-6 dni roboczych'),
    desc: text('Insured, and tracked to your door.', 'Ubezpieczona przesyłka, śledzona aż pod drzwi.'),
    price: 80,
    isStandard: true,
  },
  {
    id: DELIVERY.express,
    name: text('Air express', 'Ekspres lotniczy'),
    time: text('1-3 working days', '1-3 dni robocze'),
    desc: text('Leaves on the day of your order.', 'Wyrusza w dniu zamówienia.'),
    price: 180,
  },
];

export const byEmail = ({ t }: Call): WireDeliveryType => ({
  id: DELIVERY.email,
  name: t(text('By e-mail', 'E-mailem')),
  price: 0,
});

/** What the call's country is offered for goods of a value, in its currency. */
export function deliveryTypes({ country, currency, t }: Call, value: number): WireDeliveryType[] {
  // With an empty list, `chosenDelivery` refuses every order that has goods to ship.
  if (!country.hasDelivery) return [];
  const { isHome } = country;
  const isFree = value >= localPrice(freeDeliveryFrom(country.id), currency);

  return (isHome ? IN_POLAND : ABROAD)
    .filter(({ upTo = Infinity }) => value <= upTo)
    .map(({ id, name, time, desc, isStandard, price: pln }) => {
      const listed = isHome ? pln : localPrice(pln, currency);
      // Below the threshold the courier costs 14.99, or 24.99 paid on delivery; from it on, 0 and
      // 10. The express courier is not standard, so it stays at 39.
      const price = isStandard && isFree ? 0 : listed;
      return {
        id,
        name: t(name),
        time: t(time),
        desc: t(desc),
        price,
        price_cod: addMoney(price, COD_FEE),
        is_personal: id === DELIVERY.pickUp,
      };
    });
}

/**
 * Searches both tables, so the e-mail service and unknown ids give undefined.
 */
export const deliveryName = (typeId?: Id) =>
  [...IN_POLAND, ...ABROAD].find(({ id }) => sameId(id, typeId))?.name;
