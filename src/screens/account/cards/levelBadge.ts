import type { WireClubLevel } from '@/api/wire/club';
import { levelColor } from '@/styles/levelColor';
import { palette } from '@/styles/palette';
import { alphaColor } from '@/utils/color/colors';
import { colorIsLighter } from '@/utils/color/shades';

/** A level's name in its colour. A colour too pale to read becomes the background. */
export function levelBadge({ id, name: text = '' }: WireClubLevel) {
  const color = levelColor(id);
  if (!color) return { text, color: palette.white, bg: palette.black };
  return colorIsLighter(color, palette.iYellow)
    ? { text, color: palette.black, bg: color }
    : { text, color, bg: alphaColor(color, 0.15) };
}
