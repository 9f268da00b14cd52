import type { StyleProp, ViewStyle } from 'react-native';

/** "full" makes a square a block; "x3" stacks three items in the cell. */
type CellOption = 'full' | `x${number}`;

/**
 * Rows of cells separated by "|". A cell's length is its share of the width, and its first character its kind:
 * "o" a square, "-" or "_" a bar, "=" two bars, "x" a gap, "." a small square, anything else a block.
 */
export type Template = {
  tpl: string | readonly string[];
  /** Row heights. The shorter of `tpl` and `h` repeats its last entry. */
  h: number | readonly number[];
  /** Rows and cells count from 1. */
  [cellOfRow: `r${number}c${number}`]: CellOption | undefined;
  [cellOfEveryRow: `c${number}`]: CellOption | undefined;
  [cellsOfRow: `r${number}style`]: StyleProp<ViewStyle>;
};

export type CellKind = 'square' | 'bar' | 'gap' | 'dot' | 'block';
export type Cell = { place: number; kind: CellKind; share: number; count: number };
export type Row = { place: number; height: number; cells: Cell[]; cellStyle: StyleProp<ViewStyle> };

const KINDS: Record<string, CellKind> = {
  o: 'square',
  '-': 'bar',
  _: 'bar',
  '=': 'bar',
  x: 'gap',
  '.': 'dot',
};

function parseCell(token: string, place: number, option = ''): Cell {
  const mark = token.charAt(0);
  const kind = mark === 'o' && option === 'full' ? 'block' : (KINDS[mark] ?? 'block');
  const copies = Number(/^x(\d+)$/.exec(option)?.[1] ?? 1);
  return { place, kind, share: token.length, count: mark === '=' ? 2 * copies : copies };
}

export function parseTemplate(template: Template): Row[] {
  const { tpl, h } = template;
  const texts = typeof tpl === 'string' ? tpl.split(/\r?\n/) : tpl;
  const heights = typeof h === 'number' ? [h] : h;
  let text = '';
  let height = 0;

  return Array.from({ length: Math.max(texts.length, heights.length) }, (_, index) => {
    const place = index + 1;
    text = texts[index]?.replace(/\s+/, '') || text;
    height = heights[index] || height;
    const cells = text
      .split('|')
      .map((token, cell) =>
        parseCell(token, cell + 1, template[`r${place}c${cell + 1}`] ?? template[`c${cell + 1}`]),
      );
    return { place, height, cells, cellStyle: template[`r${place}style`] };
  });
}
