import { clamp, round } from 'es-toolkit';

export type Range = readonly [lower: number, upper: number];
export type Thumb = 0 | 1;
export type Scale = { min: number; max: number; step: number; allowOverlap?: boolean };

/** The range with one thumb at the step nearest to `value`. The thumbs never cross, and both ends can be reached. */
export function moveThumb([lower, upper]: Range, thumb: Thumb, value: number, scale: Scale): Range {
  const { min, max, step } = scale;
  const gap = scale.allowOverlap ? 0 : step;
  const stepped = value >= max ? max : round(min + Math.round((value - min) / step) * step, 6);
  return thumb === 0
    ? [clamp(stepped, min, Math.max(upper - gap, min)), upper]
    : [lower, clamp(stepped, Math.min(lower + gap, max), max)];
}
