/*
 * Opens a native selector with two ways to arrange a visit, by phone or by booking, and passes the
 * address of the chosen one to the system.
 */
import { openNativeSelector } from '@/components/modals/modalApi';
import { config } from '@/config/config';
import { _ } from '@/i18n/translate';
import { openInSystem } from '@/links/open/systemPages';
import { icons } from '@/styles/icons/icons';

/** The outside brand sells only in its boutique. */
export function makeAnAppointment() {
  // The options are built on each call, so their names follow the current language. Both carry an
  // address, which lets one handler serve them.
  const options = [
    {
      id: 'call',
      name: _('product.lv.contact.call'),
      address: `tel:${config.app.louis_vuitton_phone}`,
      props: { upper: false, icon: icons.get('action.call') },
    },
    {
      id: 'book',
      name: _('product.lv.contact.book'),
      address: config.app.louis_vuitton_url,
      props: { upper: false, icon: icons.get('action.appointment') },
    },
  ];
  openNativeSelector({ title: 'product.lv.contact.title' }, options, ({ address }) => openInSystem(address), {
    props: { sorted: false, dontCheck: true },
  });
}
