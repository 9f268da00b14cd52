import type { SizeVariant } from '@/api/records/product';

/** A size whose stock is not known counts as available. */
export function stockOf(size?: Pick<SizeVariant, 'stock'>) {
  const stock = Number.parseFloat(String(size?.stock));
  return Number.isNaN(stock) ? Number.POSITIVE_INFINITY : stock;
}

export const isOutOfStock = (size?: Pick<SizeVariant, 'stock'>) => stockOf(size) < 1;
