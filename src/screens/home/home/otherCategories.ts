import type { DepartmentBanner, WirePage } from '@/api/wire/page';
import { constants } from '@/config/constants';
import { sameId } from '@/utils/data/ids';

export type OtherCategory = Exclude<DepartmentBanner, string> & { id: number; name: string };

/** The main categories, in the order of their ids, that have a banner and are not the one on show. */
export function otherCategories(banners: WirePage['banners'], catId: number): OtherCategory[] {
  return Object.entries(constants.SHOP_CATEGORIES).flatMap(([id, title]) => {
    const name = String(title).toLowerCase();
    const banner = banners?.[name];
    if (!banner || sameId(id, catId)) return [];
    return { ...(typeof banner === 'string' ? { img: banner } : banner), id: Number(id), name };
  });
}
