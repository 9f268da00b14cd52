/*
 * Computes where a released scroll stops. The velocity is first turned into extra distance, and
 * the sum is held between 0 and max. Listed offsets then take precedence over an interval, and an
 * interval over paging. With none of them the coasted place itself is the rest.
 */
import { clamp, minBy } from 'es-toolkit';
import type { ScrollViewProps } from './types';

export type SnapRules = Pick<
  ScrollViewProps,
  | 'pagingEnabled'
  | 'snapToInterval'
  | 'snapToOffsets'
  | 'snapToAlignment'
  | 'snapToEnd'
  | 'disableIntervalMomentum'
>;

/** A released scroll along its axis; the velocity is in pixels per millisecond. */
export type Release = { start: number; offset: number; velocity: number; viewport: number; max: number };

const COASTING_MS = 280;
const ALIGNMENT = { start: 0, center: 0.5, end: 1 };

export const snaps = (rules: SnapRules) =>
  Boolean(rules.pagingEnabled || rules.snapToInterval || rules.snapToOffsets?.length);

/** Where a released scroll comes to rest. */
export function restingOffset(rules: SnapRules, { start, offset, velocity, viewport, max }: Release) {
  const coasted = clamp(offset + velocity * COASTING_MS, 0, max);
  if (rules.snapToOffsets?.length) {
    if (rules.snapToEnd === false && coasted > Math.max(...rules.snapToOffsets)) return coasted;
    return clamp(minBy([0, ...rules.snapToOffsets, max], (stop) => Math.abs(stop - coasted)) ?? 0, 0, max);
  }

  const interval = rules.snapToInterval || (rules.pagingEnabled ? viewport : 0);
  if (!interval) return coasted;
  // The end need not be a multiple of the interval. With max 900 and an interval of 400, a fling
  // from 600 would round 2.25 down and rest at 800, short of the end.
  if (coasted === max && max - offset < interval) return max;
  const shift = (viewport - interval) * ALIGNMENT[rules.snapToAlignment ?? 'start'];
  const indexAt = (position: number) => Math.round((position + shift) / interval);
  // Counted from the page where the drag began, not from where it was released.
  const reach = rules.pagingEnabled || rules.disableIntervalMomentum ? 1 : Number.POSITIVE_INFINITY;
  const index = clamp(indexAt(coasted), indexAt(start) - reach, indexAt(start) + reach);
  return clamp(index * interval - shift, 0, max);
}
