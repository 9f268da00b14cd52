/**
 * Turns text into repeatable numbers: the hash becomes the starting state of a generator, and
 * every draw advances that one state. The order of calls therefore matters, since an added draw
 * changes all later ones.
 */
export function hash(text: string) {
  let value = 0x811c9dc5;
  for (const letter of text) value = Math.imul(value ^ letter.charCodeAt(0), 0x01000193);
  return value >>> 0;
}

/** The same seed always gives the same draws. */
export function seededRandom(seed: string) {
  let state = hash(seed);

  function next() {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  /** Both ends included. */
  const between = (low: number, high: number) => low + Math.floor(next() * (high - low + 1));

  function pick<T>(list: readonly T[]): T {
    const item = list[between(0, list.length - 1)];
    if (item === undefined) throw new RangeError('Nothing to pick from');
    return item;
  }

  function sample<T>(list: readonly T[], count: number): T[] {
    // Draws from a copy, so the caller's list stays whole and no position is taken twice. Once it
    // is empty, further draws add nothing.
    const rest = [...list];
    return Array.from({ length: count }).flatMap(() => rest.splice(between(0, rest.length - 1), 1));
  }

  return { next, between, pick, sample, chance: (share: number) => next() < share };
}

export type Random = ReturnType<typeof seededRandom>;
