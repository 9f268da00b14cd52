/*
 * Checks the site map reader's countries and page kinds, and the sampling of paths.
 */
import { setUpSandbox } from '@test/sandbox';
import { getRandomUnique, siteMapReader } from './siteMapReader';

setUpSandbox();

test('the site maps give the countries and each one’s kinds of page', async () => {
  expect(await siteMapReader.getAllCountries()).toEqual(['pl', 'us']);
  expect(await siteMapReader.getUniqueForCountry('us', 1)).toEqual(
    ['blog', 'designers', 'faq', 'shop', 'sites'].map((kind) => `us/${kind}`),
  );
  // The RangeError for an unlisted country is caught and logged inside the reader, so the caller
  // sees undefined.
  expect(await siteMapReader.getUniqueForCountry('fr')).toBeUndefined();
});

test('a sample keeps every short path and one long path under each parent', () => {
  // Two paths share the parent pl/shop, so either may be drawn.
  expect(getRandomUnique(['pl', 'pl/faq', 'pl/shop/men', 'pl/shop/women', 'pl/blog/coats'])).toEqual([
    'pl',
    'pl/faq',
    expect.stringMatching(/^pl\/shop\//),
    'pl/blog/coats',
  ]);
});
