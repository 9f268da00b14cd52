import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useOnChange } from '@/utils/react/hooks';
import { awaitSomeTime } from '@/utils/time/durations';
import { isDue, loadSite, selectSite } from './siteLoading';

const PULL_DELAY_MS = 750;

/** A content page of the shop: shown from the store at once, and loaded when it is missing or old. */
export function useSite(slug = '', raw = false) {
  const dispatch = useAppDispatch();
  const site = useAppSelector((state) => selectSite(state, slug));
  const [error, setError] = useState<string>();
  const [refreshing, setRefreshing] = useState(false);

  const load = (tm?: number) => dispatch(loadSite(slug, { raw, tm })).then(setError);
  const loadIfDue = () => isDue(site) && load();

  const onOpen = useEffectEvent(loadIfDue);
  useEffect(() => void onOpen(), []);
  useOnChange(slug, loadIfDue);
  // A change of language empties the stored pages.
  useOnChange(site, () => site === undefined && load());

  async function refresh(done: () => void) {
    setRefreshing(true);
    await awaitSomeTime(PULL_DELAY_MS);
    await load(Date.now());
    setRefreshing(false);
    done();
  }

  function retry() {
    setError(undefined);
    void load();
  }

  return { site, error, refreshing, refresh, retry };
}
