/*
 * Opens a delivery point in a map application of the device. The addresses are tried in order,
 * each failure is logged, and an alert appears only when none could be opened.
 */
import type { DeliveryPoint } from '@/api/records/delivery';
import { openAlert } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { opener } from '@/platform/opener/opener';
import { os } from '@/platform/os/os';
import { Logger } from '@/utils/log/logger';

/** Brackets too: in a geo address they enclose the label. */
const encode = (text: string) => encodeURIComponent(text).replaceAll('(', '%28').replaceAll(')', '%29');

export function mapAddresses({ location, name }: DeliveryPoint, isIOS = os.isIOS) {
  const at = `${Number(location.latitude)},${Number(location.longitude)}`;
  const label = encode(`${_('order.labels.inpost.paczkomat')} ${name}`);
  return isIOS
    ? ['comgooglemaps', 'maps'].map((scheme) => `${scheme}://${at}?q=${label}@${at}`)
    : [`geo:${at}?q=${at}(${label})`];
}

export async function goToMapApplication(point: DeliveryPoint) {
  for (const address of mapAddresses(point)) {
    try {
      // The await matters: without it a rejected promise would leave the function past the catch,
      // and the next address would not be tried.
      return await opener.open(address);
    } catch (error) {
      Logger.log(error);
    }
  }
  openAlert(_('alerts.errors.cannot_open_map_application'));
}
