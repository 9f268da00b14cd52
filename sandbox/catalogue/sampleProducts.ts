import { PARTNER_BRAND } from './designers';
import { type Model, productsOf } from './product';

const usual = { department: 'women', designer: 'Maison Averel', stock: () => 5 } as const;

/** Hand-made models for tests. They open the women's list in this order. */
export const SAMPLE_MODELS = {
  /** New, and five in stock of each of its three colours and the sizes XS to XL. */
  coat: {
    ...usual,
    number: 200_010,
    name: 'Aurelia',
    kind: 'coat',
    material: 'wool',
    colours: ['camel', 'black', 'cream'],
    price: 6800,
    isNew: true,
  },
  /** One size and one colour. */
  bag: {
    ...usual,
    number: 200_020,
    name: 'Odette',
    kind: 'bag',
    material: 'leather',
    colours: ['burgundy'],
    price: 5100,
  },
  /** S is sold out, and L is the last piece. */
  soldOutSize: {
    ...usual,
    number: 200_030,
    name: 'Marlene',
    kind: 'dress',
    material: 'silk',
    colours: ['green'],
    price: 3400,
    stock: (size) => ({ S: 0, L: 1 })[size] ?? 5,
  },
  sale: {
    ...usual,
    number: 200_040,
    name: 'Ravenna',
    kind: 'boot',
    material: 'suede',
    colours: ['brown'],
    price: 4000,
    discount: 30,
  },
  /** Stays under the amounts from which delivery and gift wrap are free. */
  cheap: {
    ...usual,
    number: 200_050,
    name: 'Lido',
    kind: 'cap',
    material: 'cotton',
    colours: ['navy'],
    price: 340,
  },
  soldOut: {
    ...usual,
    number: 200_060,
    name: 'Ingrid',
    kind: 'sweater',
    material: 'cashmere',
    colours: ['grey'],
    price: 2550,
    stock: () => 0,
  },
  preOwned: {
    ...usual,
    number: 200_070,
    name: 'Colette',
    kind: 'blazer',
    material: 'wool',
    colours: ['navy'],
    price: 1700,
    preOwnedSize: 'M',
    stock: () => 1,
  },
  partnerBrand: {
    ...usual,
    number: 200_080,
    name: 'Escale',
    designer: PARTNER_BRAND.name,
    kind: 'tote',
    material: 'canvas',
    colours: ['brown'],
    price: 9350,
  },
  finalSale: {
    ...usual,
    number: 200_090,
    name: 'Sabine',
    kind: 'jacket',
    material: 'leather',
    colours: ['black'],
    price: 7200,
    discount: 50,
    finalSale: true,
  },
  runway: {
    ...usual,
    number: 200_100,
    name: 'Isaure',
    kind: 'dress',
    material: 'silk',
    colours: ['cream'],
    price: 8900,
    premiere: 21,
  },
} satisfies Record<string, Model>;

/** What a test needs to know of a sample, in its first colour and the given size (else its first). */
export function sampleProduct(name: keyof typeof SAMPLE_MODELS, size?: string) {
  const [product] = productsOf(SAMPLE_MODELS[name]);
  const variant = product?.variants.find((known) => size === undefined || known.size === size);
  if (!product || !variant) throw new Error(`The sample "${name}" has no size "${size}"`);
  return {
    groupId: product.id,
    variantId: variant.id,
    size: variant.size,
    ean: variant.ean,
    title: product.title.en,
    designer: product.designer.name,
    designerId: product.designer.id,
    categoryId: product.category.id,
    /** In złoty. */
    price: product.price,
  };
}
