/*
 * Joins the variant choice, the host's loading state and the caller's options into what the sheet
 * draws. The press handlers look the pressed id up in the current lists, then either call the
 * caller at once or mark the choice. `add` later sends the marked size to the caller.
 */
import { useEffect, useState } from 'react';
import type { ColorVariant, SizeVariant } from '@/api/records/product';
import type { SizeAndColorSelectorProps } from '@/components/modals/productSelectorTypes';
import { type Id, sameId } from '@/utils/data/ids';
import { isOutOfStock } from './sizeStock';
import { useVariantChoice } from './useVariantChoice';

/** What the size and colour sheet offers, what is chosen in it, and what each press does. */
export function useSizeAndColor(props: SizeAndColorSelectorProps) {
  const { prod, modalRef, onPress, withoutSize, withoutColor, instantAction } = props;
  const choice = useVariantChoice(prod);
  const [hostIsLoading, setHostIsLoading] = useState(false);
  // What `addStateChangeListener` returns becomes the effect's cleanup.
  useEffect(
    () => modalRef.addStateChangeListener('isLoading', 'size_and_color', setHostIsLoading),
    [modalRef],
  );

  const { size, color } = choice;
  const sizes: readonly SizeVariant[] = withoutSize ? [] : (prod.sizes ?? []);
  const colors: readonly ColorVariant[] = withoutColor ? [] : choice.colors;
  const loading = choice.loadingColors || hostIsLoading;
  // The size's own stock comes first, and `props.stock` counts only where that is null or
  // undefined.
  const hasSize = Boolean(size?.id) && !isOutOfStock({ stock: size?.stock ?? props.stock });
  const hasColor = colors.length === 0 || Boolean(color?.id);

  function pressSize({ id }: { id?: Id }) {
    const pressed = sizes.find((one) => one.id === id);
    if (!pressed || isOutOfStock(pressed)) return;
    if (instantAction) onPress(withoutColor ? pressed : { towar_id: pressed.id });
    else choice.chooseSize(pressed);
  }

  async function pressColor({ id }: { id?: Id }) {
    const pressed = colors.find((one) => one.id === id);
    if (!pressed) return;
    if (withoutSize) return void onPress(pressed);
    // Only an answer of exactly false refuses the colour; undefined accepts it. The mark moves
    // after the answer has arrived.
    const isAccepted = (await props.onPress2(pressed)) !== false;
    if (isAccepted && !instantAction) choice.chooseColor(pressed);
  }

  function add() {
    if (!size) return;
    // The request carries the new total, not the increase: with 2 in the cart it sends 3.
    const inCart = props.cart?.find((line) => sameId(line.towar_id, size.id))?.count ?? 0;
    onPress({ towar_id: [{ towar_id: size.id, count: inCart + 1 }] }, { color, size });
  }

  const canAdd = hasSize && hasColor && !loading;
  return { sizes, colors, size, color, loading, canAdd, pressSize, pressColor, add };
}
