/** A whole number and a unit: "250ms", "5s", "2m", "6h", "1d". */
export type Duration = string | number;

const UNIT_MS: Record<string, number> = { ms: 1, s: 1000, m: 60_000, h: 3_600_000, d: 86_400_000 };

function milliseconds(duration: Duration): number {
  if (typeof duration !== 'string') return duration * 1000;
  const [, count, unit = ''] = /^(\d+)(ms|s|m|h|d)$/.exec(duration) ?? [];
  const unitMs = UNIT_MS[unit];
  return unitMs ? Number(count) * unitMs : 1000;
}

/** A number counts as seconds, and a text that cannot be read as one second. */
export function strToTime(duration: Duration, inMs = true): number {
  return Math.round(milliseconds(duration) / (inMs ? 1 : 1000));
}

export function timestamp(inMs = false, rounded = false): number {
  const now = Date.now() / (inMs ? 1 : 1000);
  return rounded ? Math.round(now) : now;
}

/** Here a number counts as milliseconds. */
export function awaitSomeTime(duration: Duration = 250): Promise<void> {
  const delay = typeof duration === 'string' ? strToTime(duration) : duration;
  return new Promise((resolve) => setTimeout(resolve, delay));
}

export { awaitSomeTime as fakeAwait };
