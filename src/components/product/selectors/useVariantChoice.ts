import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { ColorVariant, SizeVariant } from '@/api/records/product';
import type { SelectorProduct } from '@/components/modals/productSelectorTypes';
import { useAppDispatch } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { type Id, sameId } from '@/utils/data/ids';

/** Belongs to one variant's product, and is void once another takes its place. */
type Colors = { of?: Id; color?: ColorVariant; colors?: readonly ColorVariant[] };

/** Each colour has variant ids of its own, so over a colour change a size is kept by its name. */
function currentSize({ size, sizes = [] }: SelectorProduct, wanted?: SizeVariant) {
  const byId = (id?: Id) => sizes.find((known) => sameId(known.id, id));
  return byId(wanted?.id) ?? sizes.find(({ name }) => name === wanted?.name) ?? byId(size?.id) ?? size;
}

/** The size and the colour marked in the sheet. */
export function useVariantChoice(prod: SelectorProduct) {
  const dispatch = useAppDispatch();
  const { towar_id } = prod;
  const fetchId = prod.ext_params?.fetchColors ? towar_id : undefined;
  const [wantedSize, chooseSize] = useState(prod.size);
  const [changed, setChanged] = useState<Colors>();
  const [fetchedFor, setFetchedFor] = useState<Id>();

  useEffect(() => {
    if (!fetchId) return;
    dispatch(prodsActions.getProductColors(fetchId, noop)).then((answer) => {
      if (answer) setChanged({ ...answer, of: fetchId });
      setFetchedFor(fetchId);
    });
  }, [dispatch, fetchId]);

  const own = changed?.of === towar_id ? changed : undefined;
  const colors = own?.colors ?? prod.colors ?? [];
  return {
    size: currentSize(prod, wantedSize),
    color: own?.color ?? prod.color,
    colors,
    loadingColors: Boolean(fetchId) && fetchedFor !== fetchId,
    chooseSize,
    chooseColor: (color: ColorVariant) => setChanged({ of: towar_id, color, colors }),
  };
}
