/*
 * Answers for appointments, benefit codes, prepaid cards, translations and the marketing cart. The
 * methods keep no state between calls: they return fixed records, random values or dates counted
 * from now, and makeAppointment sends the request's own data back.
 */
import dayjs from 'dayjs';
import { range, sampleSize } from 'es-toolkit';
import { recordOf } from '@/utils/data/conversions';
import { random } from '@/utils/numbers/random';
import { randomToken, token } from '@/utils/secrets/tokens';
import { type FakeMethods, requestOf } from './method';

/**
 * The end of the range is left out, so these are ten hours, from 11:00 to 20:00.
 */
const HOURS = range(11, 21).map((hour) => `${hour}:00`);

function availableDays() {
  const days = range(180).map((offset) => {
    const taken = random(0, 5);
    // `taken` of 0 makes a day without free hours; 3 leaves seven of the ten. The sample comes in
    // no set order, hence the sort, which works on text because each hour has two digits.
    return {
      date: dayjs().add(offset, 'day').format('YYYY-MM-DD'),
      hours: taken ? sampleSize(HOURS, HOURS.length - taken).sort() : [],
    };
  });
  // The same days in two shapes: a list, and a record of hours by date.
  return { days, dates: Object.fromEntries(days.map(({ date, hours }) => [date, hours])) };
}

const marketingLine = (product_id: number, variant_id: number, price: number) => ({
  product_id,
  variant_id,
  quantity: 1,
  price,
  price_pln: price,
});

export const programmeMethods: FakeMethods = {
  getAvailableDays: { run: availableDays },
  makeAppointment: {
    run(params) {
      const { data } = requestOf(params);
      // `success` comes last so that a field of that name in the request cannot override it.
      return { ...recordOf(data), success: true };
    },
  },
  benefitCode: {
    run: () => ({
      code: randomToken(12).toUpperCase(),
      endDate: new Date().toISOString(),
      message: 'This code was generated at random.',
    }),
  },
  checkPrepaidCard: {
    run: ({ number }) => ({
      is_ok: true,
      number,
      card_amount: 21.37,
      currency: 'PLN',
      expiration_date: dayjs().add(300, 'day').toISOString(),
    }),
  },
  prepaidCardRemindPin: { run: () => ({ ok: true }) },
  extraOfferAfterSuccessfullOrder: {
    run: () => ({ code: 'OSTREL-4820175', date: '2030-06-30T22:00:00.000Z' }),
  },
  translation: {
    run: () => ({
      translations: Object.fromEntries(
        ['pl', 'en', 'xy'].map((lang) => [lang, { nav: { home: lang.toUpperCase() } }]),
      ),
    }),
  },

  exponeaCart: {
    // The token's input is the current day, so it does not change between calls on one day.
    run: () => ({
      token_id: token(new Date().toDateString(), 16),
      product_list: [marketingLine(300_001, 500_000, 119), marketingLine(300_002, 500_021, 696)],
    }),
  },
  exponeaCartItem: {
    // Describes the first line of exponeaCart: the product, variant and price are the same and
    // should be changed together.
    run: () => ({
      brand: 'Aldeane',
      categories_ids: [277, 280, 291],
      category_1: 'MEN',
      category_2: 'CLOTHING',
      category_3: 'COATS',
      price: 119,
      price_local_currency: 119,
      product_id: 300_001,
      variant_id: 500_000,
      title: 'Płaszcz z logo',
    }),
  },
};
