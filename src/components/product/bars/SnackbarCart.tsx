/*
 * Watches the ordinary cart and the `psr` one together and raises a snackbar when their total
 * changes. The total decides when it appears, while its label gives the number of lines: lines of
 * 2 and 3 pieces make a total of 5 and a label ending in 2.
 */
import { sumBy } from 'es-toolkit';
import { memo, useState } from 'react';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { Snackbar } from '@/ui/snackbar/Snackbar';

/**
 * Builds a new array on each call, so selectors must reduce it to a number or they would rerender
 * on every store update.
 */
const linesOf = ({ cart, psr }: RootState) => [...cart.items, ...psr.cart.items];

type Props = { isPsr?: boolean; autoDismiss?: boolean; fromBottom?: number };

/** Offers the cart for a moment whenever the number of pieces in it changes. */
export const SnackbarCart = memo(function SnackbarCart({ isPsr, autoDismiss = true, fromBottom }: Props) {
  const pieces = useAppSelector((state) => sumBy(linesOf(state), ({ count }) => count));
  const lines = useAppSelector((state) => linesOf(state).length);
  // Starting from the current total keeps a cart that is already full quiet on mount.
  const [seenPieces, setSeenPieces] = useState(pieces);
  const [hidden, setHidden] = useState(true);
  // State is set during render, so React renders again at once; storing the new total ends the
  // loop.
  if (pieces !== seenPieces) {
    setSeenPieces(pieces);
    setHidden(false);
  }

  function openCart() {
    setHidden(true);
    NavigationService.navToCart({ fromPsr: Boolean(isPsr) });
  }

  return (
    <Snackbar
      visible={pieces > 0 && !hidden}
      label={`${_('cart.in_cart_prods').trimEnd()} ${lines}`}
      labelProps={{ translated: true }}
      action={{ title: 'cart.self', onPress: openCart }}
      autoDismiss={autoDismiss}
      dismissable={false}
      fromBottom={fromBottom}
      onDismiss={() => setHidden(true)}
    />
  );
});
