import { OSTREL_ORIGINS } from '@/config/origins';
import type { AddressPattern } from '@/links/webview/OstrelWebViewHelper';
import { isAllowedOrigin, originOf } from '@/utils/web/origin';

type Address = { path: string; query: string };
type PatternPair = [success: AddressPattern, failure: AddressPattern];

const CARD_API_PATH = /\/api\/v1\/card\/pay$/;

/** Only the shop can end a payment: a provider's address may well quote the shop's in its query. */
const onShop = (test: (address: Address, url: string) => boolean): AddressPattern => ({
  exec(url) {
    if (!isAllowedOrigin(url, OSTREL_ORIGINS)) return null;
    const parts = /^([^?#]*)(?:\?([^#]*))?/.exec(url.slice(originOf(url)?.length));
    return test({ path: parts?.[1] ?? '', query: parts?.[2] ?? '' }, url) ? parts : null;
  },
});

const leadsTo = ({ path }: Address, page: string) => `${path}/`.includes(`/${page}/`);

export const shopPage = (page: string) => onShop((address) => leadsTo(address, page));

/** One page for both ends, with an error parameter after a failure. */
export const finalPage = (page: string): PatternPair => [
  shopPage(page),
  onShop((address) => leadsTo(address, page) && `${address.path}?${address.query}`.includes('error=')),
];

/** Any page of the shop ends 3-D Secure. The provider's own pages never do, even on the shop's host. */
export function backOnShop(cardApiUrl: string): PatternPair {
  const provider = cardApiUrl.replace(CARD_API_PATH, '/');
  const isBack = (url: string) => !provider || !url.startsWith(provider);
  return [
    onShop((_address, url) => isBack(url)),
    onShop(({ path, query }, url) => isBack(url) && `${path}?${query}`.includes('error')),
  ];
}
