/*
 * Joins the per-area Polish wording modules into a single flat-rooted table.
 */
import { account } from './account';
import { actions } from './actions';
import { cart } from './cart';
import { catalogue } from './catalogue';
import { checkout } from './checkout';
import { developer } from './developer';
import { general } from './general';
import { infoStates } from './infoStates';
import { navigation } from './navigation';
import { notifications } from './notifications';
import { order } from './order';
import { product } from './product';

/**
 * The spread is shallow and later entries win. If two modules export the same top-level key, the
 * later group replaces the earlier one whole, without merging their nested keys, so top-level
 * names must be unique across the modules. A module may add several roots: notifications adds
 * notification, notifications and onesignal, while order adds order and also the info_ keys ending
 * in _paid.
 */
export const polish = {
  ...account,
  ...actions,
  ...cart,
  ...catalogue,
  ...checkout,
  ...developer,
  ...general,
  ...infoStates,
  ...navigation,
  ...notifications,
  ...order,
  ...product,
};
