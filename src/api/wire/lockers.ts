import { flag, listOf, needed, number, or, type Read, recordOf, shape, text, unread } from './readers';

const ranges = listOf(recordOf(number));

const point = shape({
  id: text,
  /** The locker's code. */
  name: needed(text),
  location: needed(shape({ latitude: needed(number), longitude: needed(number) })),
  location_description: text,
  /** By day. A range's first two values are the opening and the closing time, in minutes after midnight. */
  operating_hours_extended: shape({ customer: recordOf(or(null, ranges)) }),
  address_details: shape({
    street: text,
    building_number: text,
    flat_number: text,
    post_code: text,
    city: text,
  }),
  location_247: flag,
});
export type WireLockerPoint = Read<typeof point>;

/** An answer of the parcel-locker operator. */
export const lockerAnswer = shape({ error: unread, count: number, items: listOf(point) });
