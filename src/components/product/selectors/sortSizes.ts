const LETTER_SIZES = ['XXXS', 'XXS', 'XS', 'S', 'M', 'L', 'XL', 'XXL', 'XXXL'];

/** Letter sizes come first, then those that begin with a number, then any others. */
function rankOf(name: string) {
  const letter = LETTER_SIZES.indexOf(name.trim().toUpperCase());
  if (letter >= 0) return letter - LETTER_SIZES.length;
  const number = Number.parseFloat(name.replace(',', '.'));
  return Number.isNaN(number) ? Number.MAX_SAFE_INTEGER : number;
}

/** By name, read as a size: the alphabet would put L before S, and 10 before 4. */
export const sortedSizes = <Size extends { name: string }>(sizes: readonly Size[]) =>
  [...sizes].sort((a, b) => rankOf(String(a.name)) - rankOf(String(b.name)) || (a.name > b.name ? 1 : -1));
