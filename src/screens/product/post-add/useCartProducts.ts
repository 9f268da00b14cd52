import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { CartProduct } from '@/api/records/cart';
import { cartActions } from '@/store/cart/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { psrCartActions } from '@/store/psr/actions';
import { useStableValue } from '@/utils/react/hooks';

type Loaded = { of: object; products?: CartProduct[]; psrProducts?: CartProduct[] };

/** The products of both carts, loaded again whenever their lines change. A side that failed has none. */
export function useCartProducts(hasPreOwned: boolean) {
  const dispatch = useAppDispatch();
  const items = useAppSelector(({ cart }) => cart.items);
  const psrItems = useAppSelector(({ psr }) => psr.cart.items);
  // Every load stores the lines anew, so they are compared by content.
  const lines = useStableValue({ items, psrItems });
  const isEmpty = items.length + psrItems.length === 0;
  const [loaded, setLoaded] = useState<Loaded>();

  useEffect(() => {
    if (isEmpty) return;
    let isCurrent = true;
    Promise.all([
      dispatch(cartActions.loadAll({}, noop)),
      hasPreOwned ? dispatch(psrCartActions.loadAll({ is_psr: true }, noop)) : [],
    ]).then(([products, psrProducts]) => isCurrent && setLoaded({ of: lines, products, psrProducts }));
    return () => {
      isCurrent = false;
    };
  }, [dispatch, hasPreOwned, isEmpty, lines]);

  return { ...loaded, loading: !isEmpty && loaded?.of !== lines };
}
