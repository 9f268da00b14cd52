/*
 * Draws one product as a portrait SVG, in one of four framings chosen by `view`. The drawing is
 * made once, from behind for view 1 only, and the framings differ in how they scale, shift and
 * back it.
 */
import { drawProduct } from './drawings';
import type { ProductKind } from './kinds';
import { mix, SHARED_DEFS } from './pen';

type ProductPicture = { kind: ProductKind; colour: string; seed: number; view: number };

/** Front, back, a close-up, and the product in a niche. */
export function productPicture({ kind, colour, seed, view }: ProductPicture) {
  const { markup, foot } = drawProduct(kind, colour, seed, view === 1);
  const wall = mix('#ddd3c4', colour, 0.12);
  const niche = `<rect x="-200" y="-300" width="400" height="600" fill="${wall}"/>
    <path d="M-150,210V-100a150,150 0 0 1 300,0V210Z" fill="${mix(wall, '#ffffff', 0.5)}"/>
    <rect x="-200" y="200" width="400" height="100" fill="${mix(wall, '#000000', 0.07)}"/>`;
  // An unknown view falls back to the front. The back view is mirrored, so one-sided details
  // change sides. The close-up moves long products down to show their upper part: foot 275 shifts
  // by 115.5 before the doubling. In the niche the foot lands at 222, on the floor strip that
  // starts at 200; foot 100 gives 150 + 72.
  const views = [
    `<g transform="scale(.9)">${markup}</g>`,
    `<g transform="scale(-.9 .9)">${markup}</g>`,
    `<g transform="scale(2) translate(-20 ${foot > 170 ? foot * 0.42 : 0})">${markup}</g>`,
    `${niche}<g transform="translate(0 ${222 - foot * 0.72}) scale(.72)">${markup}</g>`,
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="1200" viewBox="-200 -300 400 600"><defs>${SHARED_DEFS}</defs><rect x="-200" y="-300" width="400" height="600" fill="#f3f1ed"/>${views[view] ?? views[0]}</svg>`;
}
