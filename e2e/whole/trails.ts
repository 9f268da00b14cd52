/*
 * Turns the `from` links between routes into trails, lists of routes to open in order, and
 * supplies the shop's contents and the translated texts that visits rely on.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import type { SandboxControl } from '@sandbox/control/client';
import { lookup } from '@/i18n/lookup';
import type { TranslationKey } from '@/i18n/tables/translations';
import { type ShopperRoute, WAYS } from './ways';

export const BLANK = ['root.main', 'empty'];
export const WITH_LOADERS = ['root.loading', 'bg_loader', 'demo', 'timer'];

/**
 * Follows `from` back to a route without one and puts it first: `filters_select` gives
 * `product_list`, `filters`, `filters_select`. The links must not run in a circle.
 */
function trailTo(route: ShopperRoute): ShopperRoute[] {
  const { from } = WAYS[route];
  return from ? [...trailTo(from), route] : [route];
}

const routes = Object.keys(WAYS) as ShopperRoute[];

/** Together they pass every route. One that is on the way to another needs no trail of its own. */
export const trails = routes
  .filter((route) => !routes.some((other) => WAYS[other].from === route))
  .map(trailTo);

export async function arrangeShop(sandbox: SandboxControl) {
  await sandbox.seed('inCart', sampleProduct('coat', 'M').variantId);
  await sandbox.seed('inFavourites', sampleProduct('bag').variantId);
}

export const sayIn = (language: string) => (key: TranslationKey) =>
  String(lookup(key, language, { defaultLang: 'en', showKeys: false })).trim();
