import type { ApiProduct } from '@/api/records/product';
import { HomeProductsList } from '@/components/home/products/HomeProductsList';
import { toTiles } from '@/components/home/products/useProductLists';

type Props = {
  products: readonly ApiProduct[];
  /** Large tiles side by side, in place of the scrolling row. */
  double?: boolean;
};

export function ProductRow({ products, double }: Props) {
  return (
    <HomeProductsList
      iconsVerbose
      prods={toTiles(products)}
      horizontalProdsLay="mini"
      double={double}
      doubleProducts={double}
      inset={false}
    />
  );
}
