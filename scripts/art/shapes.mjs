import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import svgpath from 'svgpath';

/** Every icon is one filled outline in a square of this side. */
export const BOX = 256;

const ellipse = (x, y, rx, ry, sweep) =>
  `M${x - rx},${y}a${rx},${ry} 0 1 ${sweep} ${2 * rx},0a${rx},${ry} 0 1 ${sweep} ${-2 * rx},0Z`;

/** The brand's letter: an O drawn with a broad nib, thick at the sides. */
const letterO = (x, y, rx, ry) => ellipse(x, y, rx, ry, 1) + ellipse(x, y, rx * 0.72, ry * 0.92, 0);

const star = (x, y, r) =>
  `M${x},${y - r}Q${x},${y} ${x + r * 0.7},${y}Q${x},${y} ${x},${y + r}Q${x},${y} ${x - r * 0.7},${y}Q${x},${y} ${x},${y - r}Z`;

const letterC = 'M240,82A58,78 0 1 0 240,174L235,170A46,71 0 1 1 235,86Z';

export const OWN = {
  mark: letterO(128, 128, 76, 104) + star(128, 128, 46),
  club: letterO(66, 128, 58, 78) + star(66, 128, 32) + letterC,
};

/** The outline that a source names: "own:mark", "fill:heart", or a Phosphor icon in the light weight. */
export function outline(source) {
  const [name, weight = 'light'] = source.split(':').reverse();
  if (weight === 'own') return svgpath(OWN[name]).round(1).toString();
  const file = `node_modules/@phosphor-icons/core/assets/${weight}/${name}${weight === 'regular' ? '' : `-${weight}`}.svg`;
  const paths = [...readFileSync(file, 'utf8').matchAll(/ d="([^"]+)"/g)].map(([, path]) => path);
  return paths.join('');
}

/** Spaced capitals as outlines, centred on `x`, standing on `y`. */
export function lettering(text, { x, y, size, spacing = 0.3, face = 'Regular' }) {
  const font = opentype.parse(new Uint8Array(readFileSync(`assets/fonts/Jost-${face}.ttf`)).buffer);
  const options = { letterSpacing: spacing };
  const { x1, x2 } = font.getPath(text, 0, 0, size, options).getBoundingBox();
  return font.getPath(text, x - (x1 + x2) / 2, y, size, options).toPathData(2);
}
