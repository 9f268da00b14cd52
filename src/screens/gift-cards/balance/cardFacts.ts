import { getPHPLikeFormattedDate } from '@/i18n/dateFormats';
import { getFormattedPrice } from '@/i18n/prices';
import type { PrepaidCardInfo } from '@/store/wku/state';

/** An expiry date up to this moment is not shown. */
const EARLIEST_EXPIRY = Date.UTC(2025, 0, 1);

/** The texts of a card's rows. A row without one is left out. */
export function cardFacts({ balance, currency, expiration_date, extra_info }: PrepaidCardInfo) {
  const expiry = expiration_date && getPHPLikeFormattedDate(expiration_date, 'Y-m-d');
  const [label, value] = extra_info?.split('>>') ?? [];
  return {
    funds: getFormattedPrice(balance || 0, currency),
    expiry: expiry && Date.parse(expiry) > EARLIEST_EXPIRY ? expiry : undefined,
    extra: value === undefined ? undefined : { label, value },
  };
}
