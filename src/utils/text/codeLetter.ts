const SHAPES: Record<string, Record<string, number[]>> = {
  '3x3': {
    K: [1, 4, 7, 3, 5, 9],
    L: [1, 4, 7, 8, 9],
    X: [1, 5, 9, 3, 7],
    O: [1, 4, 7, 8, 9, 6, 3, 2],
    _: [7, 8, 9],
    '-': [4, 5, 6],
    '/': [3, 5, 7],
    '\\': [1, 5, 9],
  },
  '3x4': {
    K: [1, 4, 7, 10, 3, 5, 8, 12],
    L: [1, 4, 7, 10, 11, 12],
    X: [1, 5, 8, 12, 3, 10],
    O: [1, 4, 7, 10, 11, 12, 9, 6, 3, 2],
    _: [10, 11, 12],
    '-': [4, 5, 6],
    '/': [3, 5, 8, 10],
    '\\': [1, 5, 8, 12],
  },
};

/** The cells, numbered row by row, that draw a letter on a pattern lock. An unknown letter cannot be drawn. */
export function codeLetter(letter = '', grid = '3x3'): number[] | undefined {
  const shapes = Object.hasOwn(SHAPES, grid) && SHAPES[grid];
  if (!shapes) return undefined;
  return [...((Object.hasOwn(shapes, letter) && shapes[letter]) || [9, 99, 999])];
}
