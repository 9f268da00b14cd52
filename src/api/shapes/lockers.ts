/*
 * Reads the parcel-locker answer from the inside out: number ranges go into opening hours, hours
 * into a point, and points into `items`. An unreadable point drops out of the list without
 * spoiling the answer.
 */
import type { DeliveryPoint } from '@/api/records/delivery';
import type { Coordinates } from '@/platform/location/types';
import { textOrNull } from './common';
import { boolean, listOf, needed, nullable, number, recordOf, shape, text, unread } from './readers';

type WirePoint = Omit<DeliveryPoint, 'id'> & { id?: string };
type OpeningHours = NonNullable<WirePoint['operating_hours_extended']>;

const ranges = listOf(recordOf(number));

/**
 * A point with a latitude but no longitude is skipped. Unreadable hours under a key of `customer`
 * become null, so the key stays.
 */
const point = shape<WirePoint>({
  id: text,
  name: needed(text),
  location: needed(shape<Coordinates>({ latitude: needed(number), longitude: needed(number) })),
  location_description: textOrNull,
  operating_hours_extended: nullable(shape<OpeningHours>({ customer: nullable(recordOf(nullable(ranges))) })),
  address_details: recordOf(textOrNull),
  location_247: boolean,
});

/** An answer of the parcel-locker operator. */
export const lockerAnswer = shape<{ error?: unknown; count?: number; items?: WirePoint[] }>({
  error: unread,
  count: number,
  items: listOf(point),
});
