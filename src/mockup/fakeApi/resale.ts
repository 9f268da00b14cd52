/*
 * Answers for the resale programme: its form values, submissions, orders, balance and
 * participation. Most records are built anew from ITEM and DATE at each call, with some random
 * parts. Only the participation flag lasts between calls, and the form values come partly from the
 * app's store, which is loaded first.
 */
import { range } from 'es-toolkit';
import { constants } from '@/config/constants';
import { samplePhoto } from '@/mockup/data/pictures';
import { prodsActions } from '@/store/prods/actions';
import { getStore } from '@/store/store';
import type { AnyRecord } from '@/utils/data/typeTests';
import { random } from '@/utils/numbers/random';
import { randomSentence } from '@/utils/text/filler';
import { type FakeMethods, requestOf } from './method';

/**
 * Has no seconds; `product` appends them, while the submissions and orders use it as it is.
 */
const DATE = '2026-03-14 12:30';
/**
 * Shared by the product, the submissions and the orders, which spread it and then override or
 * reshape single fields.
 */
const ITEM = {
  designer: 'Aldeane',
  title: 'Płaszcz z wełny',
  color: 'Czarny',
  size: 'M',
  price: 5200,
  currency: 'PLN',
};

/**
 * Set by psrParticipate and read by psrCheckIsParticipated. It lives as long as the module, so a
 * new store does not reset it.
 */
let psr_last_participation_state = false;

async function formValues() {
  const { dispatch, getState } = getStore();
  // The colors are taken from the result of the dispatch; designers and categories are read from
  // the store further down.
  const { colors: color } = await dispatch(prodsActions.getFilterValues('colors', {}, true));
  await dispatch(
    prodsActions.getFilterValues('sizes', { categories: [constants.SHOP_CATEGORY_IDS.MEN] }, true),
  );
  await dispatch(prodsActions.getDesigners(true));
  await dispatch(prodsActions.getCategories(true));
  // Must come after the awaits above, since a state taken earlier would not hold what they loaded.
  const { designers: designer, categories: category } = getState().prods;
  return {
    values: {
      color,
      designer,
      category,
      condition: [{ id: 1, name: 'Nowy z metką' }],
      source: [{ id: 1, name: 'Ostrel' }],
    },
  };
}

function product(params: AnyRecord) {
  // Takes the digits that end the request's url: one ending in '/7' gives 7. Without digits there
  // Number(undefined) is NaN, which the check below catches together with 0.
  const id = Number(/\d+$/.exec(String(requestOf(params).url))?.[0]);
  // The error goes inside `data`, as this is a plain return and not a `refuse`.
  if (!id) return { error: 'Missing required parameter: id' };
  // The product carries the title under `name`; the other fields are spread first, so the random
  // price below replaces the fixed one.
  const { title: name, ...item } = ITEM;
  return {
    product: {
      ...item,
      id,
      name,
      status: 'Wystawiony',
      date: `${DATE}:00`,
      images: range(8).map(samplePhoto),
      description: randomSentence(20, 80),
      category: 'Płaszcze',
      condition: 'Bardzo dobry',
      price: random(999, 19_999),
    },
  };
}

/**
 * One row for each state a submission is shown in. Order ids and photos follow the position, so
 * inserting a row in the middle shifts those after it.
 */
const SUBMISSIONS = [
  { main_status: 'reported', status: 'Zgłoszony', arrived: false, rejected: false },
  { main_status: 'reported', status: 'W wycenie', arrived: false, rejected: false },
  { main_status: 'exposed', status: 'Wystawiony', arrived: false, rejected: false },
  { main_status: 'exposed', status: 'Odrzucony', arrived: true, rejected: true },
  { main_status: 'completed', status: 'Sprzedany', arrived: true, rejected: false },
];

/**
 * The fourth row, index 3, gets the orderId '700104'. Only a completed submission has a price to
 * return; the others hold null.
 */
const submissions = () =>
  SUBMISSIONS.map((submission, index) => ({
    ...submission,
    orderId: String(700_101 + index),
    date: DATE,
    items: [
      {
        ...ITEM,
        img: samplePhoto(index),
        price_to_return: submission.main_status === 'completed' ? 4000 : null,
      },
    ],
  }));

function orders() {
  // The designer is a record here, but color and size stay plain text.
  const line = (v: number) => ({ ...ITEM, designer: { name: ITEM.designer }, img: samplePhoto(v), count: 1 });
  // The same line with color and size as records too, so the orders contain both shapes.
  const lineWithRecords = (v: number) => ({
    ...line(v),
    color: { name: ITEM.color },
    size: { name: ITEM.size },
  });
  // The last order has two lines, with the photos 2 and 3; the others have one each.
  return [
    { orderId: '800101', status: 'Dostarczone', arrived: true, date: DATE, items: [line(0)] },
    { orderId: '800102', status: 'Anulowane', arrived: false, date: DATE, items: [line(1)] },
    {
      orderId: '800103',
      status: 'Dostarczone',
      arrived: true,
      date: DATE,
      items: [2, 3].map(lineWithRecords),
    },
  ];
}

export const resaleMethods: FakeMethods = {
  psrFormValues: { run: formValues },
  psrCheckIsParticipated: { run: () => ({ isParticipated: psr_last_participation_state }) },
  psrParticipate: {
    run({ HTTP_METHOD }) {
      // Only 'delete' ends the participation. Another HTTP method, or none at all, starts it.
      psr_last_participation_state = HTTP_METHOD !== 'delete';
      return { isParticipated: psr_last_participation_state };
    },
  },
  psrSellProduct: { run: () => ({}) },
  psrProduct: { run: product },
  psrItems: { run: () => ({ items: submissions() }) },
  psrOrders: { run: () => ({ orders: orders() }) },
  psrBalance: { run: () => ({ balance: { amount: 4321, currency: 'PLN' } }) },
  psrCart: { run: () => ({ cart: [] }) },
};
