export const GOLD = '#c2a36b';
export const IVORY = '#f6f2ea';
export const SOLE = '#2b2420';

const channels = (colour: string) =>
  [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) || 0);

export function mix(from: string, to: string, share: number) {
  const target = channels(to);
  const mixed = channels(from).map((value, index) =>
    Math.round(value + ((target[index] ?? 0) - value) * share),
  );
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** A drawing and its reflection in the vertical axis. */
export const both = (half: string) => `${half}<g transform="scale(-1 1)">${half}</g>`;

/** Closes the right half of an outline, given in absolute points from top to bottom, into a whole one. */
export function symmetric(half: string) {
  const mirrored = half.replace(/(-?[\d.]+),/g, (_pair, x) => `${-Number(x)},`);
  return half + mirrored;
}

/** Draws in one product's colour. `seed` picks the cut and the cloth; `back` asks for the view from behind. */
export function createPen(colour: string, seed: number, back = false) {
  const isDark = channels(colour).reduce((sum, value) => sum + value) < 210;
  const deep = mix(colour, '#000000', isDark ? 0.45 : 0.2);
  const soft = mix(colour, '#ffffff', isDark ? 0.07 : 0.14);
  const seam = isDark ? mix(colour, '#ffffff', 0.2) : mix(colour, '#000000', 0.3);
  const id = `${colour.slice(1)}-${seed}`;
  const motifs = [
    `<path d="M0,7H14" stroke="${seam}" stroke-width="2" opacity=".45"/>`,
    `<path d="M7,0V14" stroke="${seam}" stroke-width=".8" opacity=".7"/>`,
    `<path d="M0,7H14M7,0V14" stroke="${seam}" stroke-width="5" opacity=".2"/>`,
  ];
  const motif = motifs[seed % 11];
  const fill = (path: string, paint = colour) => `<path d="${path}" fill="${paint}"/>`;
  const line = (path: string, paint = seam, width = 1.4) =>
    `<path d="${path}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
  const solid = (path: string, paint = colour) => fill(path, paint) + fill(path, 'url(#light)');

  return {
    colour,
    deep,
    soft,
    seam,
    back,
    fill,
    line,
    solid,
    defs: motif
      ? `<pattern id="p${id}" width="14" height="14" patternUnits="userSpaceOnUse">${motif}</pattern>`
      : '',
    pick: <T>(first: T, ...others: T[]) => [first, ...others][seed % (others.length + 1)] ?? first,
    cloth: (path: string) => solid(path) + (motif ? fill(path, `url(#p${id})`) : ''),
    panel: (path: string, paint = soft) => fill(path, paint) + line(path),
    stitch: (path: string, paint = seam) => line(path, paint, 1.2).replace('/>', ' stroke-dasharray="4 4"/>'),
    fold: (path: string) => `<g opacity=".3">${line(path, deep, 4)}</g>`,
    dot: (x: number, y: number, radius = 4, paint = deep) =>
      `<circle cx="${x}" cy="${y}" r="${radius}" fill="${paint}"/>`,
  };
}

export type Pen = ReturnType<typeof createPen>;

/** Draws a product around the origin, within 400 by 600. */
export type Drawing = (pen: Pen) => string;

/** What gives every shape its roundness, and every product its shadow. */
export const SHARED_DEFS = `
  <linearGradient id="light"><stop stop-opacity=".16"/><stop offset=".3" stop-color="#fff" stop-opacity=".1"/><stop offset=".62" stop-opacity="0"/><stop offset="1" stop-opacity=".2"/></linearGradient>
  <radialGradient id="shadow"><stop stop-opacity=".2"/><stop offset="1" stop-opacity="0"/></radialGradient>`;
