/*
 * Checks the shop's address patterns from inside the app and reports to the developer log.
 * `doTest` picks a set by name: the bundled samples are held against the whole pattern table,
 * while pages drawn from the live site map need only match some pattern. Both runs return a count
 * and a list of failures, so a mismatch is reported rather than thrown. `TESTS` is shared state,
 * since the site map's addresses are stored there by the first run that gets some.
 */
import { getFullUrl } from '@/config/fullUrl';
import { getDeepLinkInfoFromRawUrl } from '@/links/web/linkFromAddress';
import { getUri, matchPath, PATTERN_KEYS, URL_PATTERNS } from '@/links/web/patterns';
import { getParamsFromUrlMatch } from '@/links/web/rawParams';
import { Logger } from '@/utils/log/logger';
import { sampleAddresses } from './sampleAddresses';
import { getRandomUnique, siteMapReader } from './siteMapReader';

export type UrlTestFailure = { problem: string; path: string; pattern?: string };
export type UrlTestResult = { count: number; failures: UrlTestFailure[] };

/**
 * The keys of `URL_PATTERNS` must be pattern keys, because `testSamples` compares the two.
 * `OSTREL_SITEMAP` stays null until its test is run.
 */
export const TESTS = { URL_PATTERNS: sampleAddresses(), OSTREL_SITEMAP: null as string[] | null };

const NO_MATCH = 'No pattern matches';

function testSamples(): UrlTestResult {
  const groups = Object.entries(TESTS.URL_PATTERNS);
  const failures = groups.flatMap(([group, addresses]) =>
    addresses.flatMap((address): UrlTestFailure[] => {
      const path = getUri(address);
      // A pattern is wrong when its result differs from what the group asks: its own must match
      // and the others must not. An overlap is thus reported even where the order in `matchPath`
      // would hide it.
      const wrong = PATTERN_KEYS.filter((key) => URL_PATTERNS[key].test(path) !== (key === group)).map(
        (pattern) => ({
          problem: pattern === group ? 'Its own pattern does not match' : 'Another pattern matches',
          pattern,
          path,
        }),
      );
      // An address that nothing matches yields two failures, one for its own pattern and this one.
      return matchPath(path) ? wrong : [...wrong, { problem: NO_MATCH, path }];
    }),
  );
  return { count: groups.length + groups.flatMap(([, addresses]) => addresses).length, failures };
}

async function testSiteMap(): Promise<UrlTestResult> {
  // Later runs reuse the addresses already drawn, so a failure can be repeated. An empty list is
  // fetched again.
  if (!TESTS.OSTREL_SITEMAP?.length) {
    TESTS.OSTREL_SITEMAP = getRandomUnique((await siteMapReader.getAllPaths()) ?? [], 3).map((path) =>
      getFullUrl(`/${path}`),
    );
  }
  const addresses = TESTS.OSTREL_SITEMAP;
  // Without this entry an empty site map would run no checks and be logged as passed.
  const failures: UrlTestFailure[] = addresses.length
    ? []
    : [{ problem: 'The site map could not be read', path: '/' }];
  for (const address of addresses) {
    const path = getUri(address);
    const found = matchPath(path);
    if (found) Logger.log(found.key, getParamsFromUrlMatch(found.key, found.match, address));
    else failures.push({ problem: NO_MATCH, path });
  }
  return { count: addresses.length, failures };
}

/** Runs a test set and writes the outcome to the developer log. */
export async function doTest(name?: string) {
  // An unknown or absent name runs nothing: the names are listed and the result is undefined.
  if (name !== 'URL_PATTERNS' && name !== 'OSTREL_SITEMAP') {
    if (name) Logger.warn(`There is no test "${name}"`);
    return void Logger.log('Tests:', Object.keys(TESTS));
  }
  Logger.log(`Begin test for ${name}`);
  const result = name === 'URL_PATTERNS' ? testSamples() : await testSiteMap();
  const { count, failures } = result;
  if (failures.length === 0) Logger.log('All tests passed!');
  else Logger.warn(`${failures.length} of ${count} failed`, ...failures);
  Logger.log(`End of test for ${name}`);
  return result;
}

export const doUrlTests = () => doTest('URL_PATTERNS');

/** Each sample address with the link that it becomes. */
export const mapTestUrlSchemes = () =>
  Object.values(TESTS.URL_PATTERNS)
    .flat()
    .map((address) => [address, getDeepLinkInfoFromRawUrl(address).url] as const);
