/*
 * Lays products out as a strip that scrolls sideways, or as a loader or a lone button when there
 * are no tiles to draw. The type and length of `products` decide which of the three is returned. A
 * string of product keys tells the effect when the strip holds different products, and the ref
 * lets it scroll back to the start. Props that the strip does not use itself go on to each tile.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductFilters } from '@/api/records/filters';
import { ProductExtended } from '@/components/product/tile/Product';
import type { ProductLayout, ProductProps, TileProduct } from '@/components/product/tile/types';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { centered } from '@/styles/fragments';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { MoreProducts } from './MoreProducts';

export type HorizontalProdsProps = Pick<ProductProps, 'quickPayProps' | 'verbose'> & {
  /** None shows a loader. A text, such as a failed load's marker, leaves only the see-all button. */
  products?: readonly TileProduct[] | string | null;
  filters?: ProductFilters;
  /** Ends the row with a card that opens the list of `filters`. */
  showMore?: boolean;
  firstChild?: ReactNode;
  productLay?: ProductLayout;
};

/**
 * Serves both as the React key and as part of the strip's content string, so it must tell the
 * products of one row apart.
 */
const keyOf = (product: TileProduct) => product.id ?? product.temp_id;

/** A handful of products in a strip that scrolls sideways. */
export function HorizontalProds(props: HorizontalProdsProps) {
  const { products, filters, showMore = true, firstChild, productLay, ...tile } = props;
  const strip = useRef<ScrollViewHandle>(null);
  const isList = typeof products !== 'string';

  // A string is compared by value, so a new array with the same products in the same order, say
  // "12,15", does not move the strip. A change to "15,12" scrolls it back.
  const content = isList && products?.map(keyOf).join();
  useEffect(() => {
    if (content) strip.current?.scrollTo({ x: 0, animated: true });
  }, [content]);

  // An empty list gets the loader as well, not an empty strip. The return stands below the hooks
  // because React needs them to run in the same order on each render.
  if (!products?.length) return <Loading />;
  // Without `filters` there is no list to open, so nothing is added, whatever `showMore` says.
  const more = showMore && filters && <MoreProducts pressable filters={filters} notCard={!isList} />;
  if (!isList) return <View style={styles.buttonOnly}>{more}</View>;

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {firstChild}
      {products.map((product) => (
        <ProductExtended key={keyOf(product)} data={product} lay={productLay} {...tile} />
      ))}
      {more}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start' },
  buttonOnly: { ...centered, height: em(4) },
});
