import type { MarketingCart } from '@/api/records/marketing';
import type { Flag } from '@/api/wire/common';
import type { WireMarketingCart, WireMarketingProduct } from '@/api/wire/marketing';
import type { Endpoint, NoParams } from './endpoint';

export type MarketingEndpoints = {
  'exponeaCart:get': Endpoint<NoParams, MarketingCart, WireMarketingCart>;
  'exponeaFavs:get': Endpoint<NoParams, Record<string, unknown>>;
  'exponeaCartItem:get:id': Endpoint<NoParams, WireMarketingProduct>;
  'fcmConfig:get': Endpoint<NoParams, { save_email?: Flag }>;
  'fcmUserInfo:put': Endpoint<{ fcm_token: string; notifications_enabled: boolean }, { updated?: Flag }>;
};
