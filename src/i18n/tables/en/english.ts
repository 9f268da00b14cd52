/*
 * Merges the English text tables of the app's features into one object, in which each table's own
 * top-level keys, such as wku, infos or psr, become the first step of a text's path.
 */
import { account } from './account';
import { actions } from './actions';
import { cart } from './cart';
import { catalogue } from './catalogue';
import { checkout } from './checkout';
import { club } from './club';
import { developer } from './developer';
import { general } from './general';
import { giftCards } from './giftCards';
import { infoStates } from './infoStates';
import { navigation } from './navigation';
import { notifications } from './notifications';
import { order } from './order';
import { privateShopping } from './privateShopping';
import { product } from './product';
import { resale } from './resale';
import { resaleLanding } from './resaleLanding';
import { resalePhotoTips } from './resalePhotoTips';
import { streetwear } from './streetwear';
import { viewers } from './viewers';

/**
 * The spread is shallow: if two tables share a top-level key, the later one replaces the whole
 * subtree.
 */
export const english = {
  ...account,
  ...actions,
  ...cart,
  ...catalogue,
  ...checkout,
  ...club,
  ...developer,
  ...general,
  ...giftCards,
  ...infoStates,
  ...navigation,
  ...notifications,
  ...order,
  ...privateShopping,
  ...product,
  ...resale,
  ...resaleLanding,
  ...resalePhotoTips,
  ...streetwear,
  ...viewers,
};
