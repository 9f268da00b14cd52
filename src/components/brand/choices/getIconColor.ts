import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { colorIsDarker } from '@/utils/color/shades';

/** A colour, "#" for many colours, or the colours of a gradient. */
export type Swatch = string | readonly string[];

const isDark = (color: string) => colorIsDarker(color, '#888888');

/** The colour of a mark over a swatch: the wanted one where it stands out, else white or black. */
export function getIconColor(swatch: Swatch, iconColor: string = css.checkbox.icon.color): string {
  const middle = typeof swatch === 'string' ? swatch : (swatch[Math.floor(swatch.length / 2)] ?? '');
  if (isDark(middle) !== isDark(iconColor)) return iconColor;
  return isDark(middle) ? palette.white : palette.black;
}
