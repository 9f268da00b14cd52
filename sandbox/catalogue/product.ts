import type { Text } from '@sandbox/core/call';
import type { ProductKind } from '@sandbox/pictures/kinds';
import {
  COLOURS,
  type Colour,
  type ColourName,
  MATERIALS,
  type Material,
  type MaterialName,
  SEASONS,
  type Season,
  SIZE_SYSTEMS,
} from './attributes';
import { allCategories, type Category, type Department } from './categories';
import { allDesigners, type Designer, PARTNER_BRAND } from './designers';
import { LINES } from './lines';

/** A design in all its colours. They take the numbers from `number` up. */
export type Model = {
  number: number;
  name: string;
  designer: string;
  department: Department;
  kind: ProductKind;
  material: MaterialName;
  colours: readonly ColourName[];
  /** In złoty, before the discount. */
  price: number;
  /** A percentage. */
  discount?: number;
  /** Reduced for the last time. */
  finalSale?: boolean;
  isNew?: boolean;
  /** A runway piece that reaches the warehouse in so many days. */
  premiere?: number;
  /** A pre-owned piece, and its only size. */
  preOwnedSize?: string;
  season?: Season;
  stock: (size: string) => number;
};

/** One size of a product. Read its stock through `stockOf`. */
export type Variant = {
  id: number | string;
  product: Product;
  size: string;
  ean: string;
  initialStock: number;
};

/** A model in one colour: what the API calls a group. */
export type Product = {
  id: number | string;
  number: number;
  model: Model;
  title: Text;
  designer: Designer;
  category: Category;
  material: Material;
  colour: Colour;
  season: Season;
  /** In złoty. */
  price: number;
  isPreOwned: boolean;
  isPartnerBrand: boolean;
  variants: Variant[];
  /** The model in every colour, this one included. */
  colourways: Product[];
};

export function sizesOf({ kind, department }: Pick<Model, 'kind' | 'department'>) {
  const { section } = LINES[kind];
  if (section === 'shoes') return SIZE_SYSTEMS[`${department}Shoes`];
  if (section !== 'clothing') return kind === 'belt' ? SIZE_SYSTEMS.belt : SIZE_SYSTEMS.single;
  if (department === 'kids') return SIZE_SYSTEMS.age;
  return kind === 'jeans' ? SIZE_SYSTEMS.waist : SIZE_SYSTEMS.clothing;
}

/** An EAN-13 from the range kept for use inside shops. */
function eanOf(serial: number) {
  const digits = `20${String(serial).padStart(10, '0')}`;
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

/** The app derives a pre-owned or partner piece's variant id from its group id. */
function variantId({ number, isPreOwned, isPartnerBrand }: Product, serial: number) {
  if (isPreOwned) return `Sh.${number}`;
  return isPartnerBrand ? `Lu.${number}` : serial;
}

export function productsOf(model: Model): Product[] {
  const { name, kind, department, preOwnedSize } = model;
  const designer = allDesigners().find((known) => known.name === model.designer);
  const category = allCategories().find((known) => known.kind === kind && known.department === department);
  if (!designer || !category) throw new Error(`The model "${name}" has no designer or no category`);
  const material = MATERIALS[model.material];
  const { noun } = LINES[kind];

  const colourways: Product[] = [];
  for (const [index, colour] of model.colours.entries()) {
    const number = model.number + index;
    const product: Product = {
      id: preOwnedSize ? `SH${number}` : number,
      number,
      model,
      title: {
        en: `${name} ${material.name.en} ${noun.en}`,
        pl: `${noun.pl} ${name} ${/^[sz][^aeiouy]/.test(material.of) ? 'ze' : 'z'} ${material.of}`,
      },
      designer,
      category,
      material,
      colour: COLOURS[colour],
      season: model.season ?? SEASONS.permanent,
      price: Math.round((model.price * (100 - (model.discount ?? 0))) / 100),
      isPreOwned: preOwnedSize !== undefined,
      isPartnerBrand: designer.id === PARTNER_BRAND.id,
      variants: [],
      colourways,
    };
    product.variants = (preOwnedSize ? [preOwnedSize] : sizesOf(model)).map((size, position) => {
      const serial = number * 10 + position;
      return {
        id: variantId(product, serial),
        product,
        size,
        ean: eanOf(serial),
        initialStock: model.stock(size),
      };
    });
    colourways.push(product);
  }
  return colourways;
}
