import type { WireClubLevel } from '@/api/wire/club';
import { constants } from '@/config/constants';
import { palette } from '@/styles/palette';
import { colorIsLighter } from '@/utils/colorShades';
import { alphaColor } from '@/utils/colors';

/** A level's name in its colour. A colour too pale to read becomes the background. */
export function levelBadge({ id, name: text }: WireClubLevel) {
  const { BRONZE, SILVER, GOLD, PLATINUM } = constants.OSTREL_CLUB.LEVEL_IDS;
  const color = {
    [BRONZE]: palette.oc_bronze,
    [SILVER]: palette.oc_silver,
    [GOLD]: palette.oc_gold,
    [PLATINUM]: palette.oc_platinum,
  }[Number(id)];
  if (!color) return { text, color: palette.white, bg: palette.black };
  return colorIsLighter(color, palette.iYellow)
    ? { text, color: palette.black, bg: color }
    : { text, color, bg: alphaColor(color, 0.15) };
}
