/**
 * Lists the product kinds as literals, from which their union type is derived, and the kinds that
 * a department word excludes; a new kind also needs an entry in each full record keyed by that
 * type.
 */
export const PRODUCT_KINDS = [
  'coat',
  'jacket',
  'blazer',
  'dress',
  'skirt',
  'shirt',
  'tshirt',
  'sweater',
  'hoodie',
  'trousers',
  'jeans',
  'shorts',
  'sneaker',
  'boot',
  'heel',
  'loafer',
  'sandal',
  'bag',
  'tote',
  'backpack',
  'wallet',
  'belt',
  'scarf',
  'cap',
  'glasses',
  'watch',
  'necklace',
] as const;

export type ProductKind = (typeof PRODUCT_KINDS)[number];

/** What a department leaves out. */
export const NOT_SOLD: Partial<Record<string, ProductKind[]>> = {
  men: ['dress', 'skirt', 'heel', 'bag', 'necklace'],
  kids: ['heel', 'bag', 'tote', 'wallet', 'belt', 'watch', 'necklace'],
};
