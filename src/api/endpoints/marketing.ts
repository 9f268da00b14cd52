/*
 * Declares the endpoint rows for marketing data and push messaging, with builders for the cart and
 * its items.
 */
import { marketingCart, marketingProduct } from '@/api/answers/marketing';
import { marketingCartFields, marketingProductFields } from '@/api/wire/marketing';
import { flag } from '@/api/wire/readers';
import { endpoint } from './endpoint';

/**
 * `exponeaFavs:get` names no fields, so its answer reaches callers unread.
 */
export const marketingEndpoints = {
  'exponeaCart:get': endpoint().reads(marketingCartFields, marketingCart),
  'exponeaFavs:get': endpoint(),
  'exponeaCartItem:get:id': endpoint().reads(marketingProductFields, marketingProduct),
  'fcmConfig:get': endpoint().reads({ save_email: flag }),
  'fcmUserInfo:put': endpoint<{ fcm_token: string; notifications_enabled: boolean }>().reads({
    updated: flag,
  }),
};
