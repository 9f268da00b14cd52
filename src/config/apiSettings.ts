import { app } from './app';
import { settings } from './settings';

export const API_PATH = '/api.php/api/v2';

export type ApiSettings = {
  /** Already prefixed. */
  storage_key_token: string;
  url: string;
  url_dev: string;
  version: string;
  key: string;
  auth: { username: string; password: string };
  method: 'get' | 'post' | 'put' | 'delete';
  /** In seconds. */
  timeout: number;
  /** The cache of GET answers: how many milliseconds one is reused, and the addresses it never serves. */
  memo: { maxAge: number; excludes: RegExp };
  use_dev_url: boolean;
  use_fake_api: boolean;
  /** The fake API fails about once in this many calls. */
  fake_api_fail_control: number;
  check_connection: boolean;
  not_fake_methods: string[];
  fake_methods: string[];
  methods_to_compare: string[];
  fake_method_names: Record<string, string>;
  dev_methods: string[];
  static_prod_token?: string;
};

/** Comparing needs the fake client, which exists only while some method is faked. */
export function withFakeClientForComparing(api: ApiSettings): ApiSettings {
  if (api.methods_to_compare.length === 0 || api.fake_methods.length > 0) return api;
  return { ...api, fake_methods: ['at least one fake method is required to compare'] };
}

export const apiSettings = withFakeClientForComparing({
  storage_key_token: `${app.local_storage_prefix}api_v2_token`,
  url: app.api_base_url + API_PATH,
  url_dev: settings.devBaseUrl + API_PATH,
  version: '2.0',
  key: settings.apiKey,
  auth: { username: settings.apiUsername, password: settings.apiPassword },
  method: 'post',
  timeout: 45,
  memo: {
    maxAge: 300_000,
    excludes:
      /(pingPong|ifChange|user|cart|fav|(d|D)eliveryType|orderStatus|exponeaCart|partnerProgramPoints|notification|psr[A-Z]|benefitCode|auth[A-Z])/,
  },
  use_dev_url: false,
  use_fake_api: false,
  fake_api_fail_control: 333,
  check_connection: true,
  not_fake_methods: [],
  fake_methods: [],
  methods_to_compare: [],
  fake_method_names: {
    extraBanner: 'homepage',
    product: 'products',
    sortOrder: 'sort_orders',
    designer: 'designers',
    category: 'categories',
  },
  dev_methods: [],
  static_prod_token: settings.staticProdToken,
});
