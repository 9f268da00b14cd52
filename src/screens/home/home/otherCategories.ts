import type { DepartmentBanner } from '@/api/wire/page';
import { constants } from '@/config/constants';
import { sameId } from '@/utils/ids';
import { isRecord } from '@/utils/typeTests';

export type OtherCategory = Exclude<DepartmentBanner, string> & { id: number; name: string };

/** The main categories, in the order of their ids, that have a banner and are not the one on show. */
export function otherCategories(banners: unknown, catId: number): OtherCategory[] {
  if (!isRecord(banners)) return [];
  return Object.entries(constants.SHOP_CATEGORIES).flatMap(([id, title]) => {
    const name = String(title).toLowerCase();
    const banner = banners[name];
    if (!banner || sameId(id, catId)) return [];
    return { ...(isRecord(banner) ? banner : { img: String(banner) }), id: Number(id), name };
  });
}
