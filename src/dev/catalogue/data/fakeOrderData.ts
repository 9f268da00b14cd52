/*
 * Supplies a made-up order with its history, either as plain records or as it stands at a chosen
 * point. The plain records and their dates are made once, when the module loads, while
 * `orderAtPoint` builds a new order object on each call for a point other than 0.
 */
import { OstrelApiTransformer } from '@/api/answers/OstrelApiTransformer';
import type { AnswerOf } from '@/api/endpoints/table';
import { random } from '@/utils/numbers/random';
import { nextID } from '@/utils/secrets/tokens';
import { randomSentence } from '@/utils/text/filler';

const HOUR_MS = 3_600_000;

const statuses = ['Paid', 'Completing', 'Shipped', 'Delivered'];

/** How many hours ago each status was reached. */
const points = [26, 15, 10, 5];

/**
 * `replace` with a string removes the first comma, the one that some locales put between date and
 * time.
 */
const mockupDate = (hours = 0) => new Date(Date.now() - hours * HOUR_MS).toLocaleString().replace(',', '');

const order = {
  id: 12_234_567 + nextID(),
  status_text: statuses.at(-1),
  updated_at: mockupDate(points.at(-1)),
  created_at: mockupDate(points[0]),
};

/**
 * `statuses` and `points` are matched by index, so they must keep the same length and order:
 * `Paid` goes with 26 hours ago, `Delivered` with 5.
 */
const timeline = statuses.map((status_text, step) => ({
  order_id: order.id,
  date: mockupDate(points[step]),
  status_text,
  desc: Array.from({ length: random(1, 3) }, () => randomSentence()),
}));

const order_status = {
  created: '2019-06-11 09:12:00',
  completing: '2019-06-11 11:40:00',
  shipment: '2019-06-11 16:05:00',
  delivered: '2019-06-12 10:30:00',
};

/** Point 0 gives the plain records, which carry no list of statuses. */
function orderAtPoint(point = 0) {
  if (point === 0) return { order, timeline };
  const answer = OstrelApiTransformer.v2PendulraResponse('orderStatus_get_one', {
    order_status,
  }) as AnswerOf<'orderStatus:get:id'>;
  return {
    order: {
      ...order,
      id: order.id + nextID(),
      status_text: statuses[point - 1],
      updated_at: mockupDate(points[3 - point]),
    },
    timeline: { ...answer, statuses: answer.statuses.slice(-(point + 1)) },
  };
}

export const fakeOrderData = { statuses, points, order, timeline, orderAtPoint, mockupDate };
