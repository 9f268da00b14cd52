import { clamp, range, round } from 'es-toolkit';

export type WindowedDot = { page: number; opacity: number };

/** At most `max` dots around the current page, faded at an edge beyond which more pages lie. */
export function windowedDots(index: number, total: number, max: number): WindowedDot[] {
  const half = Math.floor(max / 2);
  const edge = Math.round(half / 2);
  const size = Math.min(max, total);
  const start = clamp(index - half, 0, total - size);
  const pages = range(start, start + size);
  const fadedLeft = edge - pages.filter((page) => page < edge).length;
  const fadedRight = edge - pages.filter((page) => page >= total - edge).length;
  return pages.map((page, place) => ({
    page,
    opacity: place < fadedLeft || place >= size - fadedRight ? round(1 / edge, 2) : 1,
  }));
}
