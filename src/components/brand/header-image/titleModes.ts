export type TitleMode =
  'appear' | 'disappear' | 'switch_in' | 'switch_out' | 'scallable' | 'slidedown' | 'slideup' | 'stable';

/** Values at points of the scroll position, held beyond the ends. */
export type Curve = { inputRange: number[]; outputRange: number[] };
export type BarCurves = Partial<Record<'opacity' | 'zIndex' | 'scale' | 'translateY', Curve>>;

export type ModeSettings = {
  titleMode?: TitleMode;
  /** The points of the opacity or stacking change, in fractions of the scroll distance. */
  inputRange?: number[];
  /** The opacity values; for the switch modes, the stacking values. */
  outputRange?: number[];
};

const STANDARD = [0, 0.5, 1];
const SWITCH = [0, 0.5, 0.501, 1];

/** How a bar of a given height changes while the content scrolls `distance` over the picture. */
export function barCurves(
  { titleMode = 'appear', ...own }: ModeSettings,
  distance: number,
  height: number,
): BarCurves {
  const curve = (outputRange: number[], fractions = STANDARD) => ({
    inputRange: fractions.map((fraction) => fraction * distance),
    outputRange,
  });
  const adjustable = (values: number[], fractions = STANDARD) =>
    curve(own.outputRange ?? values, own.inputRange ?? fractions);
  const opacity = own.outputRange && adjustable(own.outputRange);

  switch (titleMode) {
    case 'appear':
      return { opacity: adjustable([0, 0, 1]) };
    case 'disappear':
      return { opacity: adjustable([1, 1, 0]) };
    case 'switch_in':
      return { zIndex: adjustable([-1, -1, 1, 1], SWITCH) };
    case 'switch_out':
      return { zIndex: adjustable([1, 1, -1, -1], SWITCH) };
    case 'scallable':
      return { opacity, scale: curve([1, 1, 0.8]), translateY: curve([0, 0, -8]) };
    case 'slidedown':
    case 'slideup':
      return { opacity, translateY: curve([-height, -height, 0]) };
    case 'stable':
      return { opacity };
  }
}

export function valueAt({ inputRange, outputRange }: Curve, y: number) {
  const next = inputRange.findIndex((point) => point > y);
  if (next <= 0) return outputRange.at(next) ?? 0;
  const [from = 0, to = 0] = inputRange.slice(next - 1);
  const [low = 0, high = 0] = outputRange.slice(next - 1);
  return low + ((high - low) * (y - from)) / (to - from);
}
