/*
 * Defines the bench's points, turns durations into text and computes the average and total over
 * the newest comparable points.
 */
import { meanBy, takeWhile } from 'es-toolkit';

export type Point = {
  start?: number;
  end?: number;
  diff?: string | number;
  type?: string;
  [field: string]: unknown;
};

export const durationText = (ms: number) =>
  ms < 1000 ? `${Math.round(ms)}ms` : `${(ms / 1000).toFixed(2)}s`;

const fieldsOf = (point: Point) => Object.keys(point).sort().join();
const lengthOf = ({ start = 0, end = 0 }: Point) => end - start;

/** Over the newest run of points of one kind. `points` are newest first. */
export function getStats(points: Point[]) {
  const untyped = points.filter((point) => !point.type);
  // Newer points without a diff, such as a recorded change of interval, are skipped first.
  const measured = untyped.slice(
    Math.max(
      untyped.findIndex((point) => point.diff),
      0,
    ),
  );
  const run = takeWhile(
    measured,
    (point) => Boolean(point.diff) && fieldsOf(point) === fieldsOf(measured[0] ?? {}),
  );
  const [newest] = run;
  if (!newest) return { avg: '-', total: '-', count: 0 };
  // Two points of 1000 and 1010 ms with 20 ms between them give a total of 2.03s, gap included,
  // but an average of 1005.00ms.
  const total =
    run.length === 1
      ? newest.diff
      : `${(lengthOf({ start: run.at(-1)?.start, end: newest.end }) / 1000).toFixed(2)}s`;
  return { avg: `${meanBy(run, lengthOf).toFixed(2)}ms`, total, count: run.length };
}
