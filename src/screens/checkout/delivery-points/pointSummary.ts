/*
 * Shortens a point to its id, name and two address lines. Missing parts leave no stray separator:
 * building 5 and flat 2 give "5/2", building 5 alone "5".
 */
import type { DeliveryPoint, DeliveryPointSummary } from '@/api/records/delivery';

const joined = (parts: (string | null | undefined)[], by: string) => parts.filter(Boolean).join(by);

export function pointSummary({ id, name, address_details }: DeliveryPoint): DeliveryPointSummary {
  const { street, building_number, flat_number, post_code, city } = address_details ?? {};
  const line1 = joined([street, joined([building_number, flat_number], '/')], ' ');
  return { id, name, address: { line1, line2: joined([post_code, city], ' ') } };
}
