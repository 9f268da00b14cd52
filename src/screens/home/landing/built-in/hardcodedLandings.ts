import { transform } from '@/api/answers/page';
import type { PageElement } from '@/api/wire/page';
import { photoTipsPage } from './photoTips';
import { preOwnedPage } from './preOwned';
import { privateShoppingPage } from './privateShopping';

/** Built at each reading, from the translations then in force. */
type BuiltInLandingPage = () => PageElement[];

const getHardcodedLandings = () =>
  new Map<string, BuiltInLandingPage>([
    ['hardcoded-pre-owned', preOwnedPage],
    ['hardcoded-private-shopping', privateShoppingPage],
    ['psr-sell-item-tips-app', photoTipsPage],
  ]);

const KEY_OF_SLUG = new Map([
  ['second-hand', 'hardcoded-pre-owned'],
  ['pre-owned', 'hardcoded-pre-owned'],
  ['private-shopping', 'hardcoded-private-shopping'],
  ['pre-owned-photo', 'psr-sell-item-tips-app'],
]);

/** The blocks of the app's own page for a slug, if it has one. */
export function builtInBlocksOf(slug: string) {
  const page = getHardcodedLandings().get(KEY_OF_SLUG.get(slug) ?? slug);
  return page && transform({ lp: { elements: page() } }, 'V2', 'lp').items;
}
