/*
 * Creates the thunks that load information pages, the FAQ and size tables, by giving
 * `standardCall` an endpoint, an action type and, where needed, a transformer for the answer. A
 * page is requested by its slug but dispatched under the name the caller used.
 */
import type { SiteRecord } from '@/api/records/page';
import type { WireSizeTable } from '@/api/wire/product';
import { INFO } from '@/store/actionTypes';
import { handleFailure } from '@/store/call/failure';
import type { OnError, Outcome } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { AppThunk } from '@/store/thunk';
import type { Id } from '@/utils/data/ids';

/** With `raw`, a name that is not known is taken for the slug. */
type SiteOptions = { raw?: boolean; tm?: number };

type Site = { name: string; site: SiteRecord };

const SITE_SLUGS = new Map([
  ['about', 'about-us'],
  ['regulations', 'regulamin'],
  ['privacy_policy', 'polityka-prywatnosci'],
  ['rules_promo', 'special-offer-for-new-user'],
]);

function getSite<E extends OnError>(
  name: string,
  { raw, tm }: SiteOptions = {},
  on_error?: E,
): AppThunk<Outcome<Site, E>> {
  const endpoint = 'site:get';
  // The table comes first, even with `raw`: 'about' gives 'about-us'. An unlisted 'shipping' stays
  // 'shipping' with `raw` and ends in the error branch without it.
  const slug = SITE_SLUGS.get(name) ?? (raw && name);
  if (slug) {
    return standardCall({
      endpoint,
      params: { slug, tm },
      keys: 'site',
      type: INFO.SITE,
      // The time is read here and travels in the payload, so the reducer needs no clock.
      payload_transformer: (site) => ({ name, site, now: Date.now() }),
      on_error,
    });
  }
  // No request is made for an unknown name, but the failure still goes through `on_error`, as the
  // caller would expect of a call.
  return async (dispatch) => {
    dispatch({ type: INFO.ERROR });
    return handleFailure('webview.load_iframe_error', { endpoint }, on_error) as Outcome<Site, E>;
  };
}

/**
 * A missing table counts as empty and gives null; a missing order becomes [].
 */
const tableOrNull = ({ title, table = {}, order = [] }: WireSizeTable) =>
  Object.keys(table).length > 0 ? { title, table, order } : null;

export const infoActions = {
  getSite,

  getFaq: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'faq:get', keys: 'faq', type: INFO.FAQ, on_error }),

  /** Resolves to null when the product has no size table. */
  getSizeTable: <E extends OnError>(towarId: Id, on_error?: E) =>
    standardCall({
      endpoint: 'sizeTable:get',
      params: { towarId },
      type: INFO.SIZE_TABLE,
      payload_transformer: tableOrNull,
      on_error,
    }),
};
