/*
 * Draws the sandbox's products from a seeded random source and finds them, or their variants, by
 * id or EAN. The first lookup builds everything and later ones reuse it. Each designer's
 * departments give slots, a slot becomes a model, and a model becomes its products. The draws
 * share one source, so adding, removing or moving one changes those after it.
 */
import { once } from 'es-toolkit';
import type { Id } from '@/utils/data/ids';
import { DISCOUNTS, MATERIALS, SEASONS } from './attributes';
import { allCategories, type Department } from './categories';
import { allDesigners, type Designer, PARTNER_BRAND } from './designers';
import { LINES } from './lines';
import { type Model, productsOf, sizesOf } from './product';
import { type Random, seededRandom } from './random';
import { SAMPLE_MODELS } from './sampleProducts';

/** Enough for the women's list alone to pass 3,000 products. */
const MODELS_PER_DESIGNER: Record<Department, number> = { women: 15, men: 7, kids: 7 };
/**
 * Models are numbered MAX_COLOURS apart, so the first has 210000 and the second 210003.
 */
const FIRST_NUMBER = 210_000;
const MAX_COLOURS = 3;

const MODEL_NAMES =
  `Alba Amalfi Arles Aspen Avon Bellagio Bergen Biarritz Bruges Calais Capri Carmel Como Cortina
  Dover Elba Faro Garda Geneva Hydra Ischia Jura Kyoto Lecce Lisbon Lucca Lugano Malmo Menton Merano Milos Nara
  Nevis Olbia Orly Oslo Palma Parma Porto Riga Ronda Savona Siena Sintra Skye Sorrento Taormina Tivoli Trieste
  Verona Vienna Zermatt`.split(/\s+/);

function drawModel(random: Random, designer: Designer, department: Department, number: number): Model {
  const isPartner = designer.id === PARTNER_BRAND.id;
  // Categories without a kind, which are the departments and sections, drop out here. The partner
  // brand is left with bags alone.
  const kinds = allCategories()
    .flatMap((category) => (category.department === department && category.kind) || [])
    .filter((kind) => !isPartner || LINES[kind].section === 'bags');
  const kind = random.pick(kinds);
  const material = random.pick(LINES[kind].materials);
  const level = designer.priceLevel * (0.8 + random.next() * 0.4) * (department === 'kids' ? 0.35 : 1);
  // Rounds to tens and never goes below 10. With a line price of 1000 and a level of 0.35, the
  // full price is 350, and a share of 0.45 gives 157.5, so 160.
  const priceAt = (share: number) => Math.max(10, Math.round((LINES[kind].price * level * share) / 10) * 10);
  const model: Model = {
    number,
    name: random.pick(MODEL_NAMES),
    designer: designer.name,
    department,
    kind,
    material,
    colours: random.sample(MATERIALS[material].colours, random.between(1, MAX_COLOURS)),
    price: priceAt(1),
    season: random.pick([SEASONS.winter, SEASONS.summer, SEASONS.permanent]),
    // A function, so each call draws again from the shared source.
    stock: () => (random.chance(0.12) ? 0 : random.between(1, 9)),
  };

  // Returning here keeps the partner's pieces from being pre-owned, new or discounted.
  if (isPartner) return { ...model, stock: () => 1 };
  // The cases exclude each other, and each chance applies to what the last one left: 8% are
  // pre-owned, about 18% new and about 22% discounted.
  if (random.chance(0.08)) {
    const preOwnedSize = random.pick(sizesOf(model));
    return {
      ...model,
      preOwnedSize,
      colours: model.colours.slice(0, 1),
      price: priceAt(0.45),
      stock: () => 1,
    };
  }
  if (random.chance(0.2)) return { ...model, isNew: true, season: SEASONS.current };
  return random.chance(0.3) ? { ...model, discount: random.pick(DISCOUNTS) } : model;
}

function drawProducts() {
  const random = seededRandom('catalogue');
  // A designer for women and men gets 15 + 7 = 22 slots.
  const slots = allDesigners().flatMap((designer) =>
    designer.departments.flatMap((department) =>
      Array.from({ length: MODELS_PER_DESIGNER[department] }, () => ({ designer, department })),
    ),
  );
  const products = random
    .sample(slots, slots.length)
    .map(({ designer, department }, index) =>
      drawModel(random, designer, department, FIRST_NUMBER + index * MAX_COLOURS),
    )
    .flatMap(productsOf);
  // Colours of one model come out side by side, and this second shuffle spreads them.
  return random.sample(products, products.length);
}

const catalogue = once(() => {
  const samples = Object.values(SAMPLE_MODELS).map(productsOf);
  // The first colour of each sample leads the list, and its other colours close it.
  const products = [
    ...samples.flatMap((colourways) => colourways.slice(0, 1)),
    ...drawProducts(),
    ...samples.flatMap((colourways) => colourways.slice(1)),
  ];
  const variants = products.flatMap((product) => product.variants);
  return {
    products,
    byId: new Map(products.map((product) => [String(product.id), product])),
    variantsById: new Map(variants.map((variant) => [String(variant.id), variant])),
    variantsByEan: new Map(variants.map((variant) => [variant.ean, variant])),
  };
});

/** In the shop's recommended order. */
export const allProducts = () => catalogue().products;

/**
 * Both sides are turned into strings, so a number and its text find the same product. An unknown
 * id gives undefined.
 */
export const findProduct = (groupId: Id) => catalogue().byId.get(String(groupId));

export const findVariant = (variantId: Id) => catalogue().variantsById.get(String(variantId));

export const findByEan = (ean: string) => catalogue().variantsByEan.get(ean);
