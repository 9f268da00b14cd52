/*
 * Small steps that the product, order and tile records share, so that a label, a background or a
 * discount comes out the same in each of them. They keep no state between calls. The fallbacks for
 * ids and backgrounds use ||, so an empty string or 0 counts as missing there, whereas
 * discountBetween accepts 0 as a real price.
 */
import { pick } from 'es-toolkit';
import type { Discount, ExtraProps, ProductLabel } from '@/api/records/product';
import { _maybeAddIsPsr } from '@/api/requests/preOwned';
import type { IdName } from '@/api/wire/common';
import type { WireLabel, WireProductBase } from '@/api/wire/product';
import { text } from '@/api/wire/readers';
import { constants } from '@/config/constants';
import { palette } from '@/styles/palette';
import { type Id, sameId } from '@/utils/data/ids';
import { subtractMoney } from '@/utils/numbers/money';

export function prepareExtraProps<Product extends { id?: Id; designer?: { id?: Id } }>(
  product: Product,
): Product & ExtraProps {
  return {
    ...product,
    isLV: sameId(product.designer?.id, constants.SPECIAL_DESIGNER_IDS.LV),
    ..._maybeAddIsPsr(product),
    _extra_props_prepared: true,
  };
}

type Named = Partial<IdName>;

/** Cuts an entry that has an id and a name down to those two and the extra fields. */
function shaped<Entry extends Named>(entry: Entry, extra: readonly (keyof Entry)[] = []): Named {
  // An entry lacking an id or a name is handed back whole, as the same object and not a copy.
  return entry.id && entry.name ? { ...pick(entry, extra), id: entry.id, name: entry.name } : entry;
}

/**
 * With 'stock' as the extra field, { id: 12, name: 'M', stock: 3, ean: '590' } loses just its ean.
 */
export const prepareIdNamesShapedObj = <Entry extends Named>(
  entries: readonly Entry[],
  extra?: readonly (keyof Entry)[],
) => entries.map((entry) => shaped(entry, extra));

type Variants = Pick<WireProductBase, 'size' | 'sizes' | 'color' | 'colors'>;

/**
 * Sizes keep their stock and colours their colour value, while the single size, colour and
 * designer are cut to id and name. A missing size or list stays undefined instead of becoming an
 * empty one.
 */
export function prepareIdNamesShapedObjForProd<Product extends Variants & { designer: Named }>(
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

/**
 * The name is what follows the prefix: label_new gives 'new'. The plain field 'label' is shorter
 * than the prefix, so its name is an empty string.
 */
export const labelsOf = (product: object): ProductLabel[] =>
  Object.entries(product)
    .filter(([field]) => field === 'label' || field.startsWith('label_'))
    .map(([field, value]) => ({ name: field.slice('label_'.length), text: text(value) }));

/** The lines of a promotion, which is one text, or a list or record of texts and coloured texts. */
export const promoLinesOf = (promo: WireProductBase['promo_description']) =>
  (typeof promo === 'string' ? [promo] : Object.values(promo ?? {}))
    .map((label): Exclude<WireLabel, string> => (typeof label === 'string' ? { text: label } : label))
    .filter((label) => label.text);

/** Tiles and cart lines keep the group id in `id`; the product page keeps the variant id there. */
export const groupIdOf = (product: { id?: Id; product_id?: Id; towar_grupowanie_id?: Id }) =>
  product.product_id || product.towar_grupowanie_id || product.id;

export const mainCategoryOf = (product: Pick<WireProductBase, 'main_category_id' | 'main_cat_id'>) =>
  product.main_category_id || product.main_cat_id;

export const backgroundOf = (product: { gallery_bg?: string }) => product.gallery_bg || palette.img_bg;

/**
 * Keeps digits, dots, slashes and hyphens, so 'Premiere: 01.03.2025' becomes '01.03.2025'.
 */
export const premiereDate = (label = '') => label.replace(/[^\d./-]/g, '');

/**
 * From 1000.20 to 750.10 gives an amount of 250.1 and, rounded, 25 percent. An old price of 0 or
 * none gives zeros, which also avoids dividing by zero. A price above the old one would give
 * negative values, which is why saleFields compares the two first.
 */
export const discountBetween = (oldPrice = 0, price?: number): Discount =>
  oldPrice > 0 && price !== undefined
    ? { amount: subtractMoney(oldPrice, price), perc: Math.round(100 - (price / oldPrice) * 100) }
    : { amount: 0, perc: 0 };
