import { pick } from 'es-toolkit';
import type { Discount, ExtraProps, ProductLabel } from '@/api/records/product';
import { _maybeAddIsPsr } from '@/api/requests/preOwned';
import type { Id, IdName } from '@/api/wire/common';
import type { WireProductBase, WireProductDesigner } from '@/api/wire/product';
import { constants } from '@/config/constants';
import { palette } from '@/styles/palette';
import { sameId } from '@/utils/ids';
import { subtractMoney } from '@/utils/money';
import { isRecord } from '@/utils/typeTests';
import { fields, id, listOrEmpty, number, text } from './read';

export function prepareExtraProps<Product extends object>(product: Product): Product & ExtraProps {
  return {
    ...product,
    isLV: number(fields(fields(product).designer).id) === Number(constants.SPECIAL_DESIGNER_IDS.LV),
    ..._maybeAddIsPsr(product),
    _extra_props_prepared: true,
  };
}

/** Cuts an entry that has an id and a name down to those two and the extra fields. */
function shaped<Entry extends IdName>(entry: Entry, extra: readonly (keyof Entry)[] = []): IdName {
  return entry.id && entry.name ? { ...pick(entry, extra), id: entry.id, name: entry.name } : entry;
}

export const prepareIdNamesShapedObj = <Entry extends IdName>(
  entries: readonly Entry[],
  extra?: readonly (keyof Entry)[],
) => entries.map((entry) => shaped(entry, extra));

type Variants = Pick<WireProductBase, 'size' | 'sizes' | 'color' | 'colors'>;

export function prepareIdNamesShapedObjForProd<Product extends Variants & { designer: IdName }>(
  product: Product,
): Product {
  const { designer, size, sizes, color, colors } = product;
  return {
    ...product,
    designer: shaped(designer),
    size: size && shaped(size),
    sizes: sizes && prepareIdNamesShapedObj(sizes, ['stock']),
    color: color && shaped(color),
    colors: colors && prepareIdNamesShapedObj(colors, ['color']),
  };
}

export const includesVariant = (variants: readonly IdName[] | undefined, variantId: Id | null | undefined) =>
  variants?.some((variant) => sameId(variant.id, variantId)) ?? false;

const variantList = <Variant>(given: Variant[] | undefined) =>
  Array.isArray(given) ? given.filter((variant) => isRecord(variant)) : undefined;

export const variantsOf = ({ size, sizes, color, colors }: Variants): Variants => ({
  size: isRecord(size) ? size : undefined,
  sizes: variantList(sizes),
  color: isRecord(color) ? color : undefined,
  colors: variantList(colors),
});

export function designerOf(given: unknown): WireProductDesigner {
  const designer = fields(given);
  return { ...designer, id: id(designer.id), name: text(designer.name) };
}

export const designerIds = (given: unknown) => listOrEmpty(given).map(number);

export const labelsOf = (product: object): ProductLabel[] =>
  Object.entries(product)
    .filter(([field]) => field === 'label' || field.startsWith('label_'))
    .map(([field, value]) => ({ name: field.slice('label_'.length), text: text(value) }));

export const mainCategoryOf = (product: Pick<WireProductBase, 'main_category_id' | 'main_cat_id'>) =>
  product.main_category_id || product.main_cat_id;

export const backgroundOf = (product: { gallery_bg?: unknown }) => text(product.gallery_bg) || palette.img_bg;

export const premiereDate = (label: unknown) => text(label).replace(/[^\d./-]/g, '');

export const discountBetween = (oldPrice: number, price: number): Discount =>
  oldPrice > 0
    ? { amount: subtractMoney(oldPrice, price), perc: Math.round(100 - (price / oldPrice) * 100) }
    : { amount: 0, perc: 0 };
