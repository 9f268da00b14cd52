export type Side = 'min' | 'max';
export type Pair = Record<Side, number>;

export const digitsOf = (text: string) => Number(text.replace(/\D/g, ''));

/** The slider needs some length, also where all products cost the same. */
export function sliderEnds({ min, max }: Pair, step: number, chosenMin = 0): Pair {
  const lower = min < max ? min : Math.max(0, chosenMin, max - step);
  return { min: lower, max: max > lower ? max : lower + step };
}

/** The pair that a typed text leads to, or nothing while further digits may still make it valid. */
export function typedPair(
  side: Side,
  text: string,
  isFinal: boolean,
  chosen: Pair,
  range: Pair,
): Pair | undefined {
  const typed = Math.min(digitsOf(text), range.max);
  const isTooLow = typed < range.min || (side === 'max' && typed <= chosen.min);
  if (isTooLow && !isFinal) return undefined;
  const apart = side === 'max' ? Math.max(typed, chosen.min + 1) : Math.min(typed, chosen.max - 1);
  return { ...chosen, [side]: Math.max(apart, range.min) };
}
