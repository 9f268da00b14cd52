/*
 * Lays out product tiles either side by side or in a horizontally scrolling row, with the same
 * quick-pay props passed to both. The list is drawn just as given, so placeholders appear as tiles
 * until the caller passes loaded products.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useQuickPayLoader } from '@/components/product/quick-pay/QuickPayCover';
import { HorizontalProds } from '@/components/product/rows/HorizontalProds';
import { ProductExtended } from '@/components/product/tile/Product';
import type { ProductLayout, TileProduct } from '@/components/product/tile/types';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

type Props = {
  prods?: TileProduct[];
  /** Side by side instead of in a scrolling row. */
  double?: boolean;
  /**
   * Reaches the tiles in the side-by-side layout; the scrolling row doesn't get it.
   */
  doubleProducts?: boolean;
  /** Opens the scrolling row. */
  firstChild?: ReactNode;
  horizontalProdsLay?: ProductLayout;
  /**
   * Applies to the scrolling row; a pair uses its own padding instead.
   */
  horizontalStyle?: StyleProp<ViewStyle>;
  iconsVerbose?: boolean;
  /** The block has side padding, which the strip reaches across. */
  inset: boolean;
};

export function HomeProductsList({ prods, double, doubleProducts, iconsVerbose, inset, ...row }: Props) {
  const quickPayProps = useQuickPayLoader();
  useDebugName('hprod_list', prods);
  // Undefined and empty lists leave no empty strip on the page. The check stays below the hooks,
  // which must run in the same order on each render.
  if (!prods?.length) return null;

  const tile = { quickPayProps, verbose: iconsVerbose };
  // Without side padding on the block there is nothing to reach across, so `left` is set back to
  // 0. The key takes the first id that is present, as not every tile has to have the same kind.
  return (
    <View style={[css.home.products, !inset && { left: 0 }, double ? styles.pair : row.horizontalStyle]}>
      {double ? (
        prods.map((product, index) => (
          <ProductExtended
            key={product.id ?? product.towar_id ?? product.temp_id}
            lay="grid"
            data={product}
            index={index}
            isLast={prods.length === 1}
            doubleProducts={doubleProducts}
            {...tile}
          />
        ))
      ) : (
        <HorizontalProds
          products={prods}
          showMore={false}
          firstChild={row.firstChild ?? <View style={styles.lead} />}
          productLay={row.horizontalProdsLay}
          {...tile}
        />
      )}
    </View>
  );
}

/**
 * Both layouts start with the same `em(0.5)` gap: the pair as padding, the row as an empty first
 * child that scrolls away with the tiles.
 */
const styles = StyleSheet.create({
  pair: { paddingHorizontal: em(0.5) },
  lead: { width: em(0.5) },
});
