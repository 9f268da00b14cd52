/*
 * Stores the FAQ and the pages, and drops both when the app's language changes, as their texts
 * belong to the earlier one.
 */
import type { SiteRecord } from '@/api/records/page';
import type { WireFaqSection } from '@/api/wire/info';
import type { StoreAction } from '@/store/action';
import { INFO, PREFERENCES } from '@/store/actionTypes';

export type InfoState = {
  faq: WireFaqSection[];
  /** `tm` is the time at which the page was stored. */
  sites: Record<string, SiteRecord & { tm: number }>;
  sizeTable: Record<string, never>;
};

const initialInfo: InfoState = { faq: [], sites: {}, sizeTable: {} };

export function infoReducer(state = initialInfo, { type, payload }: StoreAction): InfoState {
  switch (type) {
    case INFO.FAQ:
      return { ...state, faq: payload };
    case INFO.SITE:
      // Other pages are kept. `tm` follows the spread, so it overrides one in the page: `now` 500
      // stores 500.
      return { ...state, sites: { ...state.sites, [payload.name]: { ...payload.site, tm: payload.now } } };
    case PREFERENCES.APP_LANG:
      return initialInfo;
    default:
      return state;
  }
}
