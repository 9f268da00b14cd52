/*
 * Joins the gift kept in the cart store to the screens that explain and edit it. The form gets
 * `onSave` as a navigation parameter, and saving writes the gift to the store, from which the
 * calling component then renders again.
 */
import type { GiftWrapRecord } from '@/api/records/cart';
import { config } from '@/config/config';
import { _ } from '@/i18n/translate';
import { useComponentId } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import { cartActions } from '@/store/cart/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { webPagePort } from './ports';

function openGiftAbout() {
  const url = `${config.app.webview_base_url}/sites/howGiftWorks`;
  webPagePort.get()('about_gift_wrap', url, _('nav.about_gift_wrap'));
}

/** The order's gift wrap and its form, which returns to the screen that uses this hook. */
export function useGiftWrap(countryId?: string) {
  const dispatch = useAppDispatch();
  const parentComponentID = useComponentId();
  const gift = useAppSelector(({ cart }) => cart.gift);

  function onSave(saved: GiftWrapRecord) {
    dispatch(cartActions.setGift(saved));
    // Without a component id the gift is still saved, but no screen is popped.
    if (parentComponentID) NavigationService.popTo(parentComponentID);
  }

  return {
    gift,
    openGiftAbout,
    openGiftForm: () => NavigationService.navigate('gift_wrap', { gift, onSave, openGiftAbout, countryId }),
    // A null gift is what the store holds when nothing is chosen.
    cancelGift: () => dispatch(cartActions.setGift(null)),
  };
}
