import { OstrelApiTransformer } from '@/api/answers/OstrelApiTransformer';
import type { ApiProduct } from '@/api/records/product';
import { HorizontalProds } from '@/components/product/rows/HorizontalProds';

export function ProductRow({ products }: { products: readonly ApiProduct[] }) {
  const tiles = products.flatMap((product) => OstrelApiTransformer.product(product, 'home') ?? []);
  return tiles.length > 0 && <HorizontalProds products={tiles} productLay="mini" showMore={false} />;
}
