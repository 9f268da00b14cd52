import { refresh_config } from '@/config/refresh';
import { toast } from '@/runtime/toast';
import { flushCache } from '@/store/call/flushCache';
import { infoActions } from '@/store/info/actions';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/thunk';
import { strToTime } from '@/utils/time/durations';

type Options = { raw: boolean; tm?: number };

export const selectSite = ({ info }: RootState, slug: string) =>
  Object.hasOwn(info.sites, slug) ? info.sites[slug] : undefined;

/** Whether the stored page is missing or old. */
export const isDue = (site: ReturnType<typeof selectSite>) =>
  !site?.content || Date.now() - (site.tm ?? 0) > strToTime(refresh_config.sites);

/** A name that fails as one of the app's own is tried again as the shop's slug. */
function fetchSite(slug: string, { raw, tm }: Options): AppThunk<void> {
  return async (dispatch) => {
    flushCache('site');
    const ask = (asSlug: boolean) => dispatch(infoActions.getSite(slug, { raw: asSlug, tm }, true));
    const { site } = await (raw ? ask(true) : ask(false).catch(() => ask(true)));
    if (!site.content) throw 'webview.load_iframe_error';
  };
}

/** Gives the failure to show in place of the page. With a stored page to show, a failure is only a toast. */
export function loadSite(slug: string, options: Options): AppThunk<string | undefined> {
  return async (dispatch, getState) => {
    try {
      if (slug !== 'user') await dispatch(fetchSite(slug, options));
    } catch (failure) {
      if (!selectSite(getState(), slug)?.content) return String(failure);
      toast(failure);
    }
    return undefined;
  };
}
