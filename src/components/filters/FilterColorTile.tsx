/*
 * Draws a colour swatch: a flat tile for a single colour, a diagonal gradient for a list or for
 * '#', and nothing when there is no colour.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import type { Swatch } from '@/components/brand/choices/getIconColor';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';

export function FilterColorTile({ color }: { color?: Swatch | null }) {
  const tile = css.product_filters.color_tile;
  if (!color?.length) return null;
  if (typeof color === 'string' && color !== '#') return <View style={[tile, { backgroundColor: color }]} />;

  // A gradient needs two colours, so a list of one, such as ['red'], runs from red to red.
  const [first = palette.light, second = first, ...others] =
    typeof color === 'string' ? [palette.light, palette.grey] : color;
  return (
    <LinearGradient
      colors={[first, second, ...others]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={tile}
    />
  );
}
