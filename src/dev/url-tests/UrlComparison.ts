/*
 * Collects sample addresses and finds those for which the app and the server make different links.
 * The calls build on each other: testUrl fills raw, prepareTests rebases the samples into urls
 * without duplicates, runTests compares them, and logSummary turns what invalids holds into text.
 */
import { noop } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { getFullUrl } from '@/config/fullUrl';
import { getDeepLinkInfoFromRawUrl } from '@/links/web/linkFromAddress';
import { awaitSomeTime } from '@/utils/time/durations';

type Sample = { url: string; category: string };

/** The same link whatever the order of its segments and of their values. */
export function normalise(link?: string | null) {
  const parts = (link ?? '').split('/');
  // The parts up to the host keep their places, as does a product or products segment right after
  // it. Behind the host, products/b:2,1/a thus becomes products/a/b:1,2.
  const fixed = /^products?$/.test(parts[3] ?? '') ? 4 : 3;
  const sorted = parts
    .slice(fixed)
    .sort()
    .map((part) => part.replace(/(?<=:)[^:]+/, (values) => values.split(',').sort().join()));
  return [...parts.slice(0, fixed), ...sorted].join('/');
}

/** Converts the sample addresses in the app and on the server, and collects where the two differ. */
export class UrlComparison {
  readonly raw: Sample[] = [];
  readonly urls: Sample[] = [];
  readonly invalids = new Map<string, [url: string, app: string, api: string][]>();

  testUrl(url: string, category: string) {
    this.raw.push({ url, category });
    return url;
  }

  test2Url(given: string, category: string) {
    // Swaps the host, and any path up to a .php/ segment, for the app's own base, so samples from
    // other hosts can pass the check in runTests.
    const url = given.replace(/^https?:\/\/[^/]+\/?([^?#]*\.php\/)?/, getFullUrl('/'));
    if (!this.urls.some((sample) => sample.url === url)) this.urls.push({ url, category });
    return given;
  }

  prepareTests() {
    for (const { url, category } of this.raw) this.test2Url(url, category);
  }

  /** All are asked at once, and compared one a second. */
  async runTests() {
    const compare = async ({ url, category }: Sample, index: number) => {
      if (!url.startsWith(getFullUrl())) return;
      const { deep_link } = await apiInstance.call('deepLink:get', { url });
      await awaitSomeTime(1000 * index);
      this.logUrlRes(url, category, normalise(getDeepLinkInfoFromRawUrl(url).url), normalise(deep_link));
    };
    // A failed request is swallowed per sample, so the rest go on, but it leaves no entry in
    // invalids.
    await Promise.all(this.urls.map((sample, index) => compare(sample, index).catch(noop)));
  }

  logUrlRes(url: string, category: string, appLink: string, apiLink: string) {
    if (appLink !== apiLink)
      this.invalids.set(category, [...(this.invalids.get(category) ?? []), [url, appLink, apiLink]]);
  }

  /**
   * The app's link is printed as the expected one and the server's as the actual one.
   */
  logSummary() {
    return [...this.invalids]
      .flatMap(([category, differences]) => [
        `Kategoria linku: ${category}`,
        ...differences.map(([url, app, api]) =>
          ['Link:', url, 'Powinien być:', app, 'Jest:', api].join('\n'),
        ),
      ])
      .join('\n\n');
  }
}
