/*
 * Recognises orders sent to a parcel locker and words the locker's address.
 */
import type { OrderRecord } from '@/api/records/order';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import { sameId } from '@/utils/data/ids';

export const goesToLocker = ({ delivery_method_id }: OrderRecord) =>
  sameId(delivery_method_id, constants.DELIVERY_METHODS.INPOST);

/**
 * The address lines may be undefined; OrderDetail then skips them.
 */
export const lockerLines = ({ address }: OrderRecord) => [
  `${_('order.labels.inpost.paczkomat')} ${address.paczkomat ?? ''}`,
  address.paczkomat_address1,
  address.paczkomat_address2,
];
