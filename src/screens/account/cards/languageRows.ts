import { chunk } from 'es-toolkit';

const MIN_BUTTON_WIDTH = 5;

/** One em lies between two buttons, and two at each side of the row. */
const buttonWidth = (perRow: number, screenWidth: number) => (screenWidth - (3 + perRow)) / perRow;

/** Deals the codes into rows that are as even as they can be. `screenWidth` is in em. */
export function languageRows(codes: readonly string[], screenWidth: number): string[][] {
  let fitting = codes.length;
  if (fitting === 0) return [];
  while (fitting > 2 && buttonWidth(fitting, screenWidth) < MIN_BUTTON_WIDTH) fitting--;

  const perRow = Math.ceil(codes.length / Math.ceil(codes.length / fitting));
  const rest = codes.length % perRow;
  if (rest === 0 || perRow <= 2 || rest > perRow / 2) return chunk(codes, perRow);
  // A last row that would be half empty takes one code from the row above.
  const lastRowStart = -(rest + 1);
  return [...chunk(codes.slice(0, lastRowStart), perRow), codes.slice(lastRowStart)];
}
