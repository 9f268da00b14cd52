import { allCategories, DEPARTMENT_IDS, type Department } from '@sandbox/catalogue/categories';
import type { ProductKind } from '@sandbox/pictures/kinds';

/** A link to the department's products, or to those of one kind. */
export function listLink(department: Department, kind?: ProductKind) {
  const category = allCategories().find(
    (known) => kind && known.kind === kind && known.department === department,
  );
  return `ostrel://open/products/categories:${category?.id ?? DEPARTMENT_IDS[department]}`;
}

export const landingLink = (slug: string) => `ostrel://open/landing_new/slug:${slug}`;
