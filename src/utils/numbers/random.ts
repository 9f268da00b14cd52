/** A whole number from `min` to `max`, both included. */
export const random = (min: number, max: number) => Math.floor(Math.random() * (max - min + 1) + min);

/**
 * An empty list gives undefined: `random(0, -1)` is 0, and nothing stands at that index.
 */
export function randomElement<T>(list: readonly [T, ...T[]]): T;
export function randomElement<T>(list: readonly T[]): T | undefined;
export function randomElement<T>(list: readonly T[]): T | undefined {
  return list[random(0, list.length - 1)];
}

/** In place. */
export function shuffleArray<T>(list: T[]): T[] {
  for (let place = list.length - 1; place > 0; place--) {
    // The range includes `place` itself, so an element may stay where it is; without that, some
    // orders could never come up.
    const other = random(0, place);
    [list[place], list[other]] = [list[other] as T, list[place] as T];
  }
  return list;
}
