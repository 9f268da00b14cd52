/*
 * Loads a size table for one variant and remembers which variant it belongs to.
 */
import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { WireSizeTable } from '@/api/wire/product';
import { useAppDispatch } from '@/store/hooks';
import { infoActions } from '@/store/info/actions';
import type { Id } from '@/utils/data/ids';

/** The variant's size table; null while it loads, when it fails and when there is none. */
export function useSizeGuide(towarId: Id | undefined) {
  const dispatch = useAppDispatch();
  const [loaded, setLoaded] = useState<{ of: Id; table?: WireSizeTable | null }>();

  useEffect(() => {
    if (!towarId) return;
    let isCurrent = true;
    dispatch(infoActions.getSizeTable(towarId, noop)).then(
      (table) => isCurrent && setLoaded({ of: towarId, table }),
    );
    // An answer that arrives after the id changed or the sheet closed is ignored.
    return () => {
      isCurrent = false;
    };
  }, [dispatch, towarId]);

  // Comparing ids hides the previous variant's table while the next one loads.
  return (loaded?.of === towarId && loaded?.table) || null;
}
