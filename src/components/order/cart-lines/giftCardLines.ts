import { noop } from 'es-toolkit';
import type { CartProduct } from '@/api/records/cart';
import type { FullProduct } from '@/api/records/productPage';
import { config } from '@/config/config';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import { prodsActions } from '@/store/prods/actions';
import type { WKUCartCard } from '@/store/wku/state';
import { palette } from '@/styles/palette';
import type { Id } from '@/utils/data/ids';

export const isGiftCardId = (id: Id) => String(id).endsWith('.wku');

export const canBuyWku = (countryId?: string | null) =>
  config.app.wku.enabled && constants.COUNTRIES_WITH.WKU.includes(countryId ?? '');

/** The product that lends every gift card its picture and its name. A failure is silent. */
export const loadWkuProduct = () => prodsActions.getProduct(null, constants.SPECIAL_TOWAR_IDS.WKU, noop);

/** Gift cards as cart lines. They can be shown, and bought, even when their product could not be loaded. */
export function getWkuItems(cards: readonly WKUCartCard[], wku_prod?: FullProduct, currency?: string | null) {
  return cards.map(
    ({ wku_id, amount }): CartProduct => ({
      title: _('nav.wku'),
      currency: currency ?? undefined,
      gallery_bg: palette.white,
      isLV: false,
      _extra_props_prepared: true,
      ...wku_prod,
      id: wku_prod?.product_id ?? wku_id,
      towar_id: wku_id,
      price: amount,
      old_price: amount,
      stock: 1,
      is_wku: true,
    }),
  );
}
