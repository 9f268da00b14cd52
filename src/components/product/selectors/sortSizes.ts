const LETTER_SIZES = ['XXXS', 'XXS', 'XS', 'S', 'M', 'L', 'XL', 'XXL', 'XXXL'];

const MONTHS = /\d\s*(m|months?)$/i;

/** Letter sizes come first, then those with a number, then any others. A span such as "S/M" counts as its start. */
function rankOf(name: string) {
  const [start = ''] = name.split(/[/-]/);
  const letter = LETTER_SIZES.indexOf(start.trim().toUpperCase());
  if (letter >= 0) return letter - LETTER_SIZES.length;
  const digits = name.replace(',', '.').match(/\d+(\.\d+)?/)?.[0];
  if (!digits) return Number.MAX_SAFE_INTEGER;
  // Children's sizes mix months with years.
  return Number(digits) / (MONTHS.test(name) ? 12 : 1);
}

/** By name, read as a size: the alphabet would put L before S, and 10 before 4. */
export const sortedSizes = <Size extends { name: string }>(sizes: readonly Size[]) =>
  [...sizes].sort((a, b) => rankOf(a.name) - rankOf(b.name) || (a.name > b.name ? 1 : -1));
