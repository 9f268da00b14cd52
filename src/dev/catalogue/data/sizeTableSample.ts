/*
 * Generates a ring size table, where each system maps nine sizes to four quarter steps each, by
 * formula.
 */
import { range } from 'es-toolkit';

const SIZES = ['XXXS', 'XXS', 'XS', 'S', 'M', 'L', 'XL', 'XXL', 'XXXL'];
const QUARTERS = ['', '\u00a0¼', '\u00a0½', '\u00a0¾'];
const STEPS = QUARTERS.length;

/** `name` gets the place of a step among all 36. */
const system = (name: (step: number) => string) =>
  Object.fromEntries(SIZES.map((size, row) => [size, range(row * STEPS, (row + 1) * STEPS).map(name)]));

/**
 * Step 5 is the second of `XXS`: US 4 + 1 with ¼, UK `J ½`, as 72 + 2 is the code of J.
 * Millimetres stay empty from step 8 on.
 */
export const sizeTableSample = {
  title: "Men's jewellery",
  table: {
    US: system((step) => `${4 + Math.floor(step / STEPS)}${QUARTERS[step % STEPS]}`),
    UK: system((step) => `${String.fromCharCode(72 + Math.floor(step / 2))}${step % 2 ? '\u00a0½' : ''}`),
    'Inches*': system((step) => (1.84 + step * 0.025).toFixed(2)),
    'Millimetres*': system((step) => (step < 2 * STEPS ? String((468 + step * 6) / 10) : '')),
  },
};
