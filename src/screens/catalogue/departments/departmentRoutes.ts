/*
 * Builds the department tabs and turns a category id or a slug into a place among them.
 */
import { constants } from '@/config/constants';
import type { DepartmentRoute } from '@/navigation/params/catalogue';
import { type Id, sameId } from '@/utils/data/ids';

/** The tabs for women, men and kids. */
export function departmentRoutes(prefix: 'shop' | 'designers'): DepartmentRoute[] {
  const { WOMEN, MEN, KIDS } = constants.SHOP_CATEGORY_IDS;
  // The order here is the order of the tabs, so women has index 0, the fallback of
  // `getIndexFromCatId`.
  return Object.entries({ women: WOMEN, men: MEN, kids: KIDS }).map(([name, cat_id]) => ({
    key: `${prefix}_${name}`,
    title: `main_cats.${name}`,
    cat_id,
  }));
}

/** Any other category gets the first tab. */
export const getIndexFromCatId = (routes: readonly DepartmentRoute[], categoryId?: Id | null) =>
  Math.max(
    0,
    routes.findIndex(({ cat_id }) => sameId(cat_id, categoryId)),
  );

/**
 * Case does not matter: 'men' and 'Men' both look up MEN.
 */
export const categoryOfSlug = (slug: unknown): number | undefined =>
  constants.SHOP_CATEGORY_IDS_WITH_ALIASES[String(slug).toUpperCase()];
