import type { Id } from '@/utils/ids';
import type { NoParams, OpenParams } from './common';

export type StreetwearParams = {
  streetwear_club: NoParams;
  streetwear_club_designer: { slug?: string } & OpenParams;
  streetwear_club_info: OpenParams;
  streetwear_club_lottery: { id?: Id; slug?: string } & OpenParams;
  streetwear_club_lottery_final: OpenParams;
  streetwear_club_lottery_unlogged: OpenParams;
  streetwear_club_product: OpenParams;
};
