/*
 * Derives nested lists of web origins from the settings, once at load: the shop's own, then those
 * with development hosts, then each with payment or CDN hosts added.
 */
import { uniq } from 'es-toolkit';
import { app } from './app';
import { settings } from './settings';

const SHOP_HOST_LABELS = ['www.', '', 'api.', 'api2.'];

export const PURE_OSTREL_ORIGINS: readonly string[] = uniq([
  app.base_url,
  app.api_base_url,
  ...SHOP_HOST_LABELS.map((label) => `https://${label}${settings.shopDomain}`),
  ...settings.extraShopOrigins,
]);
export const OSTREL_DEV_ORIGINS: readonly string[] = settings.devOrigins;
export const OSTREL_ORIGINS: readonly string[] = [...PURE_OSTREL_ORIGINS, ...OSTREL_DEV_ORIGINS];
export const CDN_ORIGINS: readonly string[] = settings.cdnOrigins;
export const PAYMENT_ORIGINS: readonly string[] = [...OSTREL_ORIGINS, ...settings.paymentOrigins];
export const ALLOWED_ORIGINS: readonly string[] = [...OSTREL_ORIGINS, ...CDN_ORIGINS];
/** The pages that may send the app messages from a web view. */
export const ALLOWED_4_COMUNICATION_ORIGINS: readonly string[] = uniq([
  ...OSTREL_ORIGINS,
  ...PAYMENT_ORIGINS,
]);
