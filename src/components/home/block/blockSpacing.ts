/*
 * Turns the spacing settings of a block into style objects with one key per side. `sectionStyle`
 * builds on the same paddings to give a section its background and least height.
 */
import type { PageExtras } from '@/api/wire/page';
import { vem } from '@/styles/units';

type Kind = 'margin' | 'padding';

const AXES = { Top: 'Vertical', Bottom: 'Vertical', Left: 'Horizontal', Right: 'Horizontal' } as const;
const SIDES = ['Top', 'Bottom', 'Left', 'Right'] as const;

/** "2x" is two text steps. */
const lengthOf = (value: unknown) =>
  typeof value === 'string' && /^\d{1,2}(\.\d{1,2})?x$/.test(value)
    ? vem(Number.parseFloat(value))
    : undefined;

/** Side by side, since a style's single side would win over a combined key given after it. */
function extractSides<Of extends Kind>(kind: Of, extras: PageExtras) {
  const name: Kind = kind;
  const sides: Record<string, number> = {};
  // The closest setting wins: the side, then its axis, then the general one. With `paddingTop`
  // "1x" and `padding` "2x", the top gets `vem(1)` and the other sides `vem(2)`. A value that
  // `lengthOf` can't read counts as missing and falls through to the next.
  for (const side of SIDES) {
    const length =
      lengthOf(extras[`${name}${side}`]) ??
      lengthOf(extras[`${name}${AXES[side]}`]) ??
      lengthOf(extras[name]);
    // Sides without a length are left out, so they don't override other styles with undefined.
    if (length !== undefined) sides[`${kind}${side}`] = length;
  }
  return sides as Partial<Record<`${Of}${(typeof SIDES)[number]}`, number>>;
}

export const extractMarginStyles = (extras: PageExtras) => extractSides('margin', extras);
export const extractPaddingStyles = (extras: PageExtras) => extractSides('padding', extras);

export type Paddings = ReturnType<typeof extractPaddingStyles>;

export function sectionStyle(extras: PageExtras) {
  const paddings = extractPaddingStyles(extras);
  // Leaves room for background content of `bgSize` between the paddings: 100 with paddings of 10
  // and 20 gives 130.
  const minHeight = (Number(extras.bgSize) || 0) + (paddings.paddingTop ?? 0) + (paddings.paddingBottom ?? 0);
  return { ...paddings, minHeight, backgroundColor: extras.bg, justifyContent: 'center' } as const;
}
