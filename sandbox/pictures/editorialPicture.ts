/*
 * Composes a shop-window scene as SVG from a slug. The slug is hashed into a seed, which picks the
 * mood and the fallback look, while its words choose the cast. Up to three products are then
 * placed by index: the main one in the centre, the others right and left of it. Sizes derive from
 * `unit`, so the same scene fits other formats.
 */
import { difference, uniq } from 'es-toolkit';
import { drawProduct } from './drawings';
import { NOT_SOLD, PRODUCT_KINDS, type ProductKind } from './kinds';
import { mix, SHARED_DEFS, times } from './pen';

type EditorialPicture = {
  slug: string;
  width: number;
  height: number;
  dark?: boolean;
  /** The share of the height that the scene takes. Below it the floor is left bare, for texts. */
  stage?: number;
};

/** A wall and the three colours that are worn against it. */
const MOODS = [
  ['#d9c9b2', '#6f2a31', '#b8966a', '#22252b'],
  ['#b9c0b0', '#f1ebdf', '#33453a', '#a9754a'],
  ['#d8b9a8', '#2a2a2e', '#f3ece2', '#8d4a36'],
  ['#b4bfc9', '#1f2c45', '#e9e2d4', '#a77c52'],
  ['#cfc8bf', '#b98d5a', '#1d1d1f', '#e8dfd0'],
  ['#c9a27c', '#f2ebdf', '#4a2f25', '#25352f'],
] as const;

/** Words of a slug that choose what the scene shows, of what its department sells; a product kind's own name does too. */
const THEMES: [RegExp, ProductKind[]][] = [
  [/shoe|footwear/, ['heel', 'boot', 'loafer', 'sneaker']],
  [/street|sport/, ['hoodie', 'sneaker', 'cap']],
  [/accessor|gift|jewel/, ['bag', 'watch', 'glasses', 'backpack', 'cap']],
  [/kid|child|girl|boy/, ['sweater', 'sneaker', 'backpack']],
  [/(^|[^o])men|tailor/, ['blazer', 'loafer', 'coat']],
];
/**
 * Used when no theme matches the slug; the seed picks the row.
 */
const LOOKS: ProductKind[][] = [
  ['coat', 'bag', 'boot'],
  ['dress', 'heel', 'bag'],
  ['coat', 'tote', 'dress'],
  ['dress', 'bag', 'blazer'],
];

/**
 * The remainder is taken at each letter, which keeps the sum small and exact. For 'a' it is (7 *
 * 31 + 97) % 9973 = 314, and an empty text gives 7.
 */
const hash = (text: string) => [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);

function castFor(slug: string, seed: number) {
  // A kind counts only at the start of a word, so 'tshirts' does not also bring in 'shirt', while
  // the plural 'coats' still finds 'coat'. The result follows the order of the list, not of the
  // slug.
  const named = PRODUCT_KINDS.filter((kind) => new RegExp(`(^|[^a-z])${kind}`).test(slug));
  // The first matching theme wins, so the order of `THEMES` matters.
  const themed = THEMES.find(([words]) => words.test(slug))?.[1] ?? LOOKS[seed % LOOKS.length] ?? [];
  // Removal comes last and also applies to named kinds. 'men-accessories' starts with bag, watch,
  // glasses, backpack and cap, and loses the bag.
  const outOfPlace = slug.split('-').flatMap((word) => NOT_SOLD[word] ?? []);
  return difference(uniq([...named, ...themed]), outOfPlace);
}

/** A shop-window scene that is the same for the same slug. `dark` dims it enough to carry white text. */
export function editorialPicture({ slug, width, height, dark, stage = 1 }: EditorialPicture) {
  const seed = hash(slug);
  const [tone, ...colours] = MOODS[seed % MOODS.length] ?? MOODS[0];
  const wall = dark ? mix(tone, '#14110f', 0.62) : tone;
  // The scene is laid out for 640 by 800 and the tighter side decides: 1280 by 800 gives 1, not 2.
  const unit = Math.min((height * stage) / 800, width / 640);
  const floor = height * stage * 0.8;
  const isStrip = width > height * 2.2;
  const centre = width * (isStrip ? 0.72 : 0.5);
  const spread = Math.min(width * 0.33, 400 * unit);

  const arch = (x: number, radius: number, top: number, light: number) =>
    `<path d="M${x - radius},${floor}V${top + radius}a${radius},${radius} 0 0 1 ${2 * radius},0V${floor}Z" fill="${mix(wall, '#ffffff', light)}"/>`;

  function exhibit(kind: ProductKind, index: number) {
    // Adding the index gives each product its own seed, and so its own pattern id within the
    // shared SVG.
    const { markup, foot } = drawProduct(kind, colours[index] ?? tone, seed + index);
    // Long products stand directly on the floor; with no rise, their plinth collapses to nothing.
    const isTall = foot > 240;
    const scale = unit * (index === 0 ? 1 : isTall ? 0.62 : 0.48);
    const x = centre + ([0, 1, -1][index] ?? 0) * spread;
    const ground = floor + (index === 0 ? 30 : 70) * unit;
    const rise = isTall ? 0 : (index === 2 ? 110 : 170) * unit;
    const plinth = `M${x - 190 * scale},${ground}v${-rise}h${380 * scale}v${rise}Z`;
    // Lifts the drawing until its foot meets the plinth's top. At unit 1, a side product with foot
    // 88 is scaled by 0.48, so its origin sits 42.24 above that top.
    return `<path d="${plinth}" fill="${mix(wall, '#ffffff', dark ? 0.16 : 0.55)}"/><path d="${plinth}" fill="url(#light)" opacity=".5"/>
      <g transform="translate(${x} ${ground - rise - foot * scale}) scale(${scale})">${markup}</g>`;
  }

  const fluting = times(Math.ceil(width / (34 * unit)), (index) => `M${index * 34 * unit},0V${floor}`);
  // Painted from back to front: wall, fluting, arches, floor, light, products. The slice to three
  // matches the three colours and the three positions.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${SHARED_DEFS}</defs>
    <rect width="100%" height="100%" fill="${wall}"/>
    <path d="${fluting}" stroke="#000" stroke-width="${2 * unit}" opacity="${seed % 2 ? 0.05 : 0}"/>
    ${arch(centre + 14 * unit, 236 * unit, Math.max(floor - 720 * unit, height * 0.06), dark ? 0.04 : 0.16)}
    ${arch(centre, 220 * unit, Math.max(floor - 700 * unit, height * 0.08), dark ? 0.1 : 0.38)}
    <rect y="${floor}" width="100%" height="${height - floor}" fill="${mix(wall, '#000000', 0.12)}"/>
    <path d="M0,0H${width * 0.22}L${width * 0.7},${height}H${width * 0.3}L0,${height * 0.4}Z" fill="#fff" opacity=".07"/>
    ${castFor(slug, seed).slice(0, 3).map(exhibit).join('')}</svg>`;
}
