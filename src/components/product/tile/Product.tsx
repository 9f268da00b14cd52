/*
 * Puts a tile's card into a sized box inside a failure boundary and decides when the tile is
 * redrawn. The memoised component compares a short list of values and ignores changes in other
 * props. A second component adds a default layout and a default press that opens the product's
 * page.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { em, vw } from '@/styles/units';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { TileCard } from './TileCard';
import type { ProductProps } from './types';

/**
 * In two columns, a last tile with an even index stands alone in its row, such as index 4 of five.
 * It gets a fixed half of the screen less 0.5em, where growing would stretch it across both
 * columns.
 */
function outerBox({ lay, index, isLast }: ProductProps) {
  if (lay === 'grid' && isLast && index !== undefined && index % 2 === 0) return { width: vw(50) - em(0.5) };
  const fillsColumn = lay === 'grid' || lay === 'full' || lay === 'single';
  return fillsColumn
    ? { flexGrow: 1, flexShrink: 1, width: '100%' as const }
    : { width: css.prod_list.prod[lay].wrapper.width };
}

/** Tiles are drawn by the hundred, so only these values redraw one. */
const identityOf = ({ data, ...tile }: ProductProps) => [
  ...[data.id, data.towar_id, data.img, data.gallery_bg],
  ...[tile.lay, tile.index, tile.r, tile.animated, tile.isLast, tile.showPlaceholder],
  ...[tile.onPress, tile.onSuccess, tile.afterSuccess].map(Boolean),
];

/**
 * A prop that identityOf does not list, such as data.price or iconRemove, can change without a
 * redraw, so a value that must show at once belongs in that list. Callbacks count just as present
 * or absent: a new function in place of an old one leaves the old one in use.
 */
function isSameTile(before: ProductProps, now: ProductProps) {
  const identity = identityOf(before);
  return identityOf(now).every((value, at) => value === identity[at]);
}

/** One product, wherever products stand side by side. */
export const Product = memo(function Product(props: ProductProps) {
  const Box = props.animated ? AnimatedView : View;
  return (
    <FailureBoundary subject={props.data.id}>
      <Box testID="product-tile" style={[outerBox(props), props.style, props.contentContainerStyle]}>
        <TileCard {...props} />
      </Box>
    </FailureBoundary>
  );
}, isSameTile);

export type ProductExtendedProps = Omit<ProductProps, 'lay'> &
  Partial<Pick<ProductProps, 'lay'>> & { standAlonePressable?: boolean };

/** A tile that opens its product's page. */
export function ProductExtended({
  standAlonePressable = true,
  lay = 'compact',
  ...tile
}: ProductExtendedProps) {
  // The caller's own onPress wins over this one. With neither, TileCard draws its content without
  // a link.
  const open = standAlonePressable ? () => NavigationService.productShow(tile.data) : undefined;
  return <Product {...tile} lay={lay} onPress={tile.onPress ?? open} />;
}
