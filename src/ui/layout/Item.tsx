/*
 * Splits its props in two: names that match the spacing pattern become styles, and the rest go on
 * to the box unchanged.
 */
import type { DimensionValue, ViewStyle } from 'react-native';
import { em } from '@/styles/units';
import { View, type ViewProps } from './View';

type Side = '' | 'Horizontal' | 'Vertical' | 'Top' | 'Bottom' | 'Left' | 'Right';

/** A spacing given without a size, or as 0, is 1 em. */
export type ItemProps = ViewProps & {
  [Name in `${'pad' | 'padding' | 'margin'}${Side}`]?: DimensionValue | boolean;
};

const SPACING = /^(pad|padding|margin)(Horizontal|Vertical|Top|Bottom|Left|Right)?$/;

/** A box whose paddings and margins are props. */
export function Item({ style, ...props }: ItemProps) {
  const spacings: ViewStyle[] = [];
  const viewProps: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    // `padTop` gives the kind `pad` and the side `Top`, which end up as `paddingTop`. Other names
    // leave `kind` undefined.
    const [, kind, side = ''] = SPACING.exec(name) ?? [];
    if (!kind) viewProps[name] = value;
    else if (value !== undefined) {
      spacings.push({
        [`${kind === 'margin' ? kind : 'padding'}${side}`]: value === true || !value ? em(1) : value,
      });
    }
  }
  // The spacings come last, so they win over the same keys in `style`.
  return <View {...viewProps} style={[style, spacings]} />;
}
