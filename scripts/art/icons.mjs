/*
 * Turns the icon sources in icons.json into two fonts, each with a JSON map from name to code
 * point, and two JSON files of SVG paths. Every icon first passes through filling, so fonts and
 * paths share the same proportions. The paths to read and write are relative, so the script must
 * run from the project's root.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import opentype from 'opentype.js';
import svgpath from 'svgpath';
import { BOX, outline } from './shapes.mjs';

/**
 * Codes follow the order of the sources: the third icon gets 0xe902. Inserting one earlier shifts
 * those behind it, so a font and its map belong together.
 */
const FIRST_CODE_POINT = 0xe900;
/**
 * Glyph points are rounded to whole units, and four units to one of the drawing keep that error
 * within an eighth.
 */
const SCALE = 4;
const EM = BOX * SCALE;
/** The drawings leave a margin; a glyph of a given size should nearly fill it. */
const MARGIN = 12;

const sources = JSON.parse(readFileSync('scripts/art/icons.json', 'utf8'));

const mapValues = (record, change) =>
  Object.fromEntries(Object.entries(record).map(([name, value], index) => [name, change(value, index)]));

const writeJson = (name, value) =>
  writeFileSync(`assets/icons/${name}.json`, `${JSON.stringify(value, null, 2)}\n`);

/**
 * A point at MARGIN moves to 0 and one at BOX - MARGIN to BOX, so the shift has to come before the
 * scaling.
 */
const filling = (source) =>
  svgpath(outline(source))
    .translate(-MARGIN, -MARGIN)
    .scale(BOX / (BOX - 2 * MARGIN));

/**
 * The first three steps leave absolute commands without shorthands or arcs, which the branches
 * below can handle. Fonts count y upwards, so the drawing is flipped and raised: its top lands on
 * the ascender, 0.875 EM, and its bottom on the descender, -0.125 EM.
 */
function glyphPath(source) {
  const path = new opentype.Path();
  filling(source)
    .abs()
    .unshort()
    .unarc()
    .scale(SCALE, -SCALE)
    .translate(0, EM * 0.875)
    .round(0)
    .iterate(([command, ...args], _index, x, y) => {
      // x and y are the point before the command, which H and V need for the coordinate they leave
      // out.
      if (command === 'M') path.moveTo(...args);
      else if (command === 'L') path.lineTo(...args);
      else if (command === 'H') path.lineTo(args[0], y);
      else if (command === 'V') path.lineTo(x, args[0]);
      else if (command === 'C') path.curveTo(...args);
      else if (command === 'Q') path.quadTo(...args);
      else path.close();
    });
  return path;
}

function writeFont(family, glyphSources) {
  const codePoints = mapValues(glyphSources, (_source, index) => FIRST_CODE_POINT + index);
  const glyphs = Object.entries(glyphSources).map(
    ([name, source]) =>
      new opentype.Glyph({
        name: name.replaceAll('-', '_'),
        unicode: codePoints[name],
        advanceWidth: EM,
        path: glyphPath(source),
      }),
  );
  // A font's first glyph is the one shown for unknown characters, so this empty one must lead the
  // list.
  const missing = new opentype.Glyph({ name: '.notdef', advanceWidth: EM, path: new opentype.Path() });
  const font = new opentype.Font({
    familyName: family,
    styleName: 'Regular',
    postScriptName: family,
    unitsPerEm: EM,
    ascender: EM * 0.875,
    descender: -EM * 0.125,
    glyphs: [missing, ...glyphs],
  });
  writeFileSync(`assets/icons/${family}.otf`, Buffer.from(font.toArrayBuffer()));
  writeJson(family, codePoints);
}

export function makeIcons() {
  writeFont('ostrelIcon', sources.brandFont);
  writeFont('ostrel-app-font', sources.appFont);
  for (const set of ['drawings', 'stock']) {
    // Relative coordinates with one decimal keep the JSON short.
    writeJson(
      set,
      mapValues(sources[set], (source) => filling(source).rel().round(1).toString()),
    );
  }
}
