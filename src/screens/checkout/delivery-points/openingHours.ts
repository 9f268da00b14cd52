/*
 * Turns a point's opening hours into text, one line for each run of neighbouring days with equal
 * hours.
 */
import { capitalize } from 'es-toolkit';
import type { DeliveryPoint } from '@/api/records/delivery';
import { _, translateDynamic } from '@/i18n/translate';

const dayName = (day: string) => translateDynamic(`paczkomaty.selector.opening_hours.days.${day}`);
/**
 * 545 gives 9:05: the hours stay unpadded, the minutes take two digits.
 */
const clockTime = (minutes: number) => `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;

/** A line for each run of days with the same first opening range. Closed days have none. */
export function getFormattedOpeningHours(
  point: Pick<DeliveryPoint, 'location_247' | 'operating_hours_extended'>,
) {
  if (point.location_247) return _('paczkomaty.selector.opening_hours.all_day');

  const runs: { first: string; last: string; hours: string }[] = [];
  for (const [day, ranges] of Object.entries(point.operating_hours_extended?.customer ?? {})) {
    // Takes the first two values in key order, so the start has to come before the end. A closed
    // day gives an empty text.
    const hours = Object.values(ranges?.[0] ?? {})
      .slice(0, 2)
      .map(clockTime)
      .join('-');
    const run = runs.at(-1);
    if (run?.hours === hours) run.last = day;
    else runs.push({ first: day, last: day, hours });
  }
  // Closed days are dropped only now, because their empty runs must first keep the days on either
  // side apart.
  return runs
    .filter(({ hours }) => hours)
    .map(
      ({ first, last, hours }) =>
        `${capitalize([...new Set([first, last])].map(dayName).join('-'))}: ${hours}`,
    )
    .join('\n');
}
