/*
 * Builds the template against which a server's answer is checked: `validateConfig` lays the
 * acceptable values over it. Its serialised form also goes into the change token, so altering a
 * built-in value here makes stored tokens stale.
 */
import { cloneDeep, pick } from 'es-toolkit';
import { app } from '@/config/app';
import { CHANGEABLE_CONSTANTS } from '@/config/constants';

/** Everything that the server may change, with its built-in value. */
export function getDefaultConfig() {
  // `pick` copies references, so without the deep clone a change to the result would reach `app`
  // and `CHANGEABLE_CONSTANTS`.
  return cloneDeep({
    app: {
      ...pick(app, [
        'alternate_url',
        'contact_phone',
        'contact_email',
        'tpay_notification_email',
        'tpay_notification_url',
        'louis_vuitton_phone',
        'louis_vuitton_url',
        'langs',
        'default_lang',
      ]),
      lang: app.default_lang,
      // Servers still send it; `invoice.show` is what counts.
      show_invoice: false,
      ...pick(app, [
        'invoice',
        'display_delay_in_order',
        'hide_edit_phone_number',
        'psr',
        'private_shopping',
        'wku',
        'push_notifications_providers',
      ]),
    },
    CONSTANTS: CHANGEABLE_CONSTANTS,
  });
}

export type RemoteMainConfig = ReturnType<typeof getDefaultConfig>;
