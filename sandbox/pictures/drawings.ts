/*
 * Maps a product kind to its drawing and its ground line, and produces the markup with a shadow
 * beneath. Colour and seed are normalised before the pen is made, so the drawings can rely on
 * both.
 */
import { backpack, bag, belt, cap, glasses, necklace, scarf, tote, wallet, watch } from './accessories';
import { dress, jeans, shorts, skirt, trousers } from './bottoms';
import type { ProductKind } from './kinds';
import { createPen, type Drawing } from './pen';
import { boot, heel, loafer, sandal, sneaker } from './shoes';
import { blazer, coat, hoodie, jacket, shirt, sweater, tshirt } from './tops';

/** Each kind's drawing, and how far below the origin it ends. */
const DRAWINGS: Record<ProductKind, [Drawing, number]> = {
  coat: [coat, 275],
  jacket: [jacket, 175],
  blazer: [blazer, 190],
  dress: [dress, 280],
  skirt: [skirt, 210],
  shirt: [shirt, 200],
  tshirt: [tshirt, 190],
  sweater: [sweater, 190],
  hoodie: [hoodie, 200],
  trousers: [trousers, 266],
  jeans: [jeans, 266],
  shorts: [shorts, 155],
  sneaker: [sneaker, 88],
  boot: [boot, 166],
  heel: [heel, 126],
  loafer: [loafer, 74],
  sandal: [sandal, 74],
  bag: [bag, 136],
  tote: [tote, 170],
  backpack: [backpack, 174],
  wallet: [wallet, 88],
  belt: [belt, 84],
  scarf: [scarf, 256],
  cap: [cap, 78],
  glasses: [glasses, 66],
  watch: [watch, 262],
  necklace: [necklace, 216],
};

/** A product over its shadow, around the origin; `foot` is where it touches the ground. */
export function drawProduct(kind: ProductKind, colour: string, seed: number, back = false) {
  const [draw, foot] = DRAWINGS[kind];
  // The pen reads the colour as three hex pairs and uses the seed as an index, so another colour
  // format becomes grey, -7.9 becomes 7 and NaN becomes 0.
  const pen = createPen(
    /^#[\da-f]{6}$/i.test(colour) ? colour : '#888888',
    Math.abs(Math.trunc(seed)) || 0,
    back,
  );
  // The shadow precedes the product so that it stays underneath. Its gradient, like the one on the
  // shapes, resolves only if the surrounding SVG includes `SHARED_DEFS` once.
  return {
    foot,
    markup: `${pen.defs}<ellipse cy="${foot}" rx="185" ry="13" fill="url(#shadow)"/>${draw(pen)}`,
  };
}
