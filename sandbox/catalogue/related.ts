/*
 * Suggests products to go with another, from the same department and never from its own model,
 * pre-owned pieces or the partner brand. Similar ones share its kind, in catalogue order, while
 * outfits are drawn at random by section.
 */
import { allProducts } from './catalogue';
import { LINES, type Section } from './lines';
import type { Product } from './product';
import { seededRandom } from './random';

const SIMILAR_COUNT = 8;
const LOOK_SECTIONS: Section[] = ['shoes', 'bags', 'accessories'];
const LOOK_COUNT = 2;

const othersInDepartment = ({ model }: Product) =>
  allProducts().filter(
    (other) =>
      other.model !== model &&
      other.model.department === model.department &&
      !other.isPreOwned &&
      !other.isPartnerBrand,
  );

export const similarTo = (product: Product) =>
  othersInDepartment(product)
    .filter(({ model }) => model.kind === product.model.kind)
    .slice(0, SIMILAR_COUNT);

/** Outfits that complete a garment; always the same ones for a product. */
export function looksWith(product: Product) {
  // Seeded afresh on each call, which makes the draws repeat. A section with no candidates is left
  // out of the look.
  const random = seededRandom(`looks ${product.id}`);
  const others = othersInDepartment(product);
  const inSection = (section: Section) => others.filter(({ model }) => LINES[model.kind].section === section);
  return Array.from({ length: LOOK_COUNT }, () =>
    LOOK_SECTIONS.flatMap((section) => random.sample(inSection(section), 1)),
  );
}
