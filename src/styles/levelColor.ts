import { constants } from '@/config/constants';
import type { Id } from '@/utils/data/ids';
import { palette } from './palette';

/** The colour of a club level; the entry level has none. */
export function levelColor(id?: Id): string | undefined {
  const { BRONZE, SILVER, GOLD, PLATINUM } = constants.OSTREL_CLUB.LEVEL_IDS;
  return {
    [BRONZE]: palette.oc_bronze,
    [SILVER]: palette.oc_silver,
    [GOLD]: palette.oc_gold,
    [PLATINUM]: palette.oc_platinum,
  }[Number(id)];
}
