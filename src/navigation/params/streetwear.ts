import type { SWCProductData } from '@/api/wire/streetwear';
import type { Id } from '@/utils/data/ids';
import type { NoParams } from './common';

export type StreetwearParams = {
  streetwear_club: NoParams;
  streetwear_club_designer: { slug?: string };
  /** Both contents are HTML, and the first wins. */
  streetwear_club_info: { content?: string; content_html?: string; video?: string };
  streetwear_club_lottery: { id?: Id; slug?: string };
  streetwear_club_lottery_final: { data?: SWCProductData };
  /** `reload` brings the lottery back after the login, which returns every tab to its first screen. */
  streetwear_club_lottery_unlogged: { warning_html?: string; reload?: () => unknown };
  streetwear_club_product: Pick<SWCProductData, 'id' | 'name' | 'slug'>;
};
