import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { refresh_config } from '@/config/refresh';
import { toast } from '@/runtime/toast';
import { flushCache } from '@/store/call/flushCache';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { infoActions } from '@/store/info/actions';
import { awaitSomeTime, strToTime } from '@/utils/durations';
import { useOnChange } from '@/utils/hooks';

const PULL_DELAY_MS = 750;

/** A content page of the shop: shown from the store at once, and loaded when it is missing or old. */
export function useSite(slug: string | undefined, raw = false) {
  const dispatch = useAppDispatch();
  const site = useAppSelector(({ info }) =>
    slug && Object.hasOwn(info.sites, slug) ? info.sites[slug] : undefined,
  );
  const [error, setError] = useState<string>();
  const [refreshing, setRefreshing] = useState(false);
  const hasContent = useRef(false);
  hasContent.current = Boolean(site?.content);

  async function fetchSite(name: string, tm?: number) {
    flushCache('site');
    const ask = (asSlug: boolean) => dispatch(infoActions.getSite(name, { raw: asSlug, tm }, true));
    const { site: loaded } = await ask(raw).catch((failure) => (raw ? Promise.reject(failure) : ask(true)));
    if (!loaded.content) throw 'webview.load_iframe_error';
  }

  async function load(tm?: number) {
    try {
      if (slug !== 'user') await fetchSite(slug ?? '', tm);
      setError(undefined);
    } catch (failure) {
      if (hasContent.current) toast(String(failure));
      else setError(String(failure));
    }
  }

  function loadIfDue() {
    if (!site?.content || Date.now() - (site.tm ?? 0) > strToTime(refresh_config.sites)) void load();
  }
  const onOpen = useEffectEvent(loadIfDue);
  useEffect(() => onOpen(), []);
  // A change of language empties the stored pages, so this one is asked for again.
  useOnChange(site, () => site === undefined && loadIfDue());
  useOnChange(slug, loadIfDue);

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
