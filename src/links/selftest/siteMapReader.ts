/*
 * Downloads the shop's site maps and derives lists of addresses, paths, countries and page kinds
 * from them. Each list is made from a broader one: addresses become paths, which are cut to a
 * depth, filtered or stripped of their country. Responses and results go through `cached` and stay
 * in memory for as long as the module lives, so later calls do not see a changed site map.
 */
import { groupBy, sampleSize, uniq } from 'es-toolkit';
import { getFullUrl } from '@/config/fullUrl';
import { Logger } from '@/utils/log/logger';

const INDEX_PATH = '/seo/sitemap/sitemap/listing.xml';
/**
 * The lookbehind requires the opening tag but leaves it out of the match.
 */
const SITE_MAPS = /(?<=<loc>)https?:\/\/[^<]+\.xml/g;
const PAGES = /(?<=<loc>)https?:\/\/[^<]+/g;

const cache = { responses: new Map<string, string>(), results: new Map<string, string[]>() };

/** A failure is logged and gives nothing; neither it nor an empty result is kept. */
async function cached<T extends string | string[]>(
  store: Map<string, T>,
  key: string,
  produce: () => Promise<T | undefined>,
) {
  try {
    // Callers receive the stored array itself, so changing it in place would alter later answers.
    const value = store.get(key) ?? (await produce());
    if (value?.length) store.set(key, value);
    return value;
  } catch (error) {
    Logger.error(error);
    return undefined;
  }
}

const cut = (path: string, from: number, to?: number) => path.split('/').slice(from, to).join('/');

/**
 * The key has to name everything that affects the result, here depth and sorting, or calls would
 * share an entry wrongly.
 */
const derived = (
  key: string,
  source: () => Promise<string[] | undefined>,
  change: (paths: string[]) => string[],
) =>
  cached(cache.results, key, async () => {
    const paths = await source();
    return paths && uniq(change(paths));
  });

const fetchText = (url: string) =>
  cached(cache.responses, url, async () => {
    const response = await fetch(url);
    if (!response.ok) throw new Error(`${url} answered ${response.status}`);
    return response.text();
  });

/**
 * A map that cannot be fetched counts as empty, so the others still contribute.
 */
const getUrls = async (url = getFullUrl(INDEX_PATH), pattern = SITE_MAPS) => [
  ...((await fetchText(url))?.match(pattern) ?? []),
];

const getAllUrls = (sorted = true) =>
  cached(cache.results, `all-${sorted}`, async () => {
    const urls = (await Promise.all((await getUrls()).map((siteMap) => getUrls(siteMap, PAGES)))).flat();
    return sorted ? urls.sort() : urls;
  });

const getAllPaths = (sorted = true) =>
  derived(
    `all-paths-${sorted}`,
    () => getAllUrls(sorted),
    (urls) => urls.map((url) => cut(url, 3)),
  );

const getUniquePaths = (depth = 2, sorted = true) =>
  derived(
    `paths-x${depth}-${sorted}`,
    () => getAllPaths(sorted),
    (paths) => paths.map((path) => cut(path, 0, depth)),
  );

const getAllCountries = (sorted = true) =>
  derived(
    `countries-${sorted}`,
    () => getUniquePaths(1, sorted),
    (paths) => paths.filter((path) => path.length === 2),
  );

/**
 * Reads one level deeper because the country is then cut off: depth 2 turns "pl/shop/men" into
 * "shop/men".
 */
const getUniqueWithoutCountry = (depth = 2, sorted = true) =>
  derived(
    `without-country-paths-x${depth}-${sorted}`,
    () => getUniquePaths(depth + 1, sorted),
    (paths) => paths.map((path) => cut(path, 1)),
  );

const getUniqueForCountry = (country = 'pl', depth = 2, sorted = true) =>
  cached(cache.results, `country-${country}-paths-x${depth}-${sorted}`, async () => {
    // Thrown inside `cached`, so it is logged and the caller gets undefined.
    if (!(await getAllCountries(sorted))?.includes(country))
      throw new RangeError(`The site map has no country "${country}"`);
    return (await getUniqueWithoutCountry(depth, sorted))?.map((path) => `${country}/${path}`);
  });

/** Every short path, and of the longer ones a few drawn at random under each parent. */
export function getRandomUnique(paths: string[], count = 1) {
  // The prefix keeps the children of "pl/shop" apart from the short path "pl/shop" itself.
  const families = groupBy(paths, (path) =>
    path.split('/').length > 2 ? `parent ${cut(path, 0, -1)}` : path,
  );
  // `sampleSize` throws when asked for more than the family holds, hence the minimum.
  return Object.values(families).flatMap((family) => sampleSize(family, Math.min(count, family.length)));
}

export const siteMapReader = {
  fetch: fetchText,
  getUrls,
  getAllUrls,
  getAllPaths,
  getUniquePaths,
  getAllCountries,
  getUniqueWithoutCountry,
  getUniqueForCountry,
};
