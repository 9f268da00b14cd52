/*
 * Prepares the options of the HTTP agent and the configuration of single requests. `agentOptions`
 * draws on the app's configuration and the device, while a request gets its path and method from
 * the endpoint key.
 */
import type { EndpointKey } from '@/api/endpoints/table';
import type { HeaderValues, RequestConfig } from '@/api/http/types';
import { config } from '@/config/config';
import { getLang } from '@/i18n/language';
import { device } from '@/platform/device/device';
import { parseEndpointKey } from './endpointKey';

/** After these, nothing that was cached for the previous user holds. */
const CLEARS_CACHE = ['authLogout', 'authLogin', 'userData'];

const LOGOUT_HEADERS = { 'Clear-Site-Data': '*', Cookie: ';' };

/**
 * The language is looked up at each call, so a request made after a switch carries the new one.
 */
export const languageHeaders = () => ({ 'X-User-Lang': getLang(), 'Accept-Language': getLang() });

export function agentOptions() {
  const { url, timeout, method, version, key, auth, memo } = config.api;
  // The configured timeout is multiplied by 1000: 30 becomes 30000.
  return {
    baseURL: url,
    timeout: timeout * 1000,
    method,
    responseType: 'json' as const,
    auth,
    memo,
    headers: {
      'X-Api-Version': version,
      'X-Api-Key': key,
      Secret: key,
      'X-User-Lang': getLang(),
      'X-App-Build-Number': device.getBuildNumber(),
      'X-App-Elastic-Listing': 'true',
    },
  };
}

export function _prepareDataForRequest(
  key: EndpointKey,
  params: object,
  headers?: HeaderValues,
): RequestConfig {
  const { path, method } = parseEndpointKey(key);
  // Later spreads win: a caller's headers replace the language headers, and the logout headers
  // replace both. For other paths the spread value is false and adds nothing.
  return {
    url: path,
    method,
    data: params,
    headers: { ...languageHeaders(), ...headers, ...(path === 'authLogout' && LOGOUT_HEADERS) },
    clear_cache: CLEARS_CACHE.includes(path),
  };
}
