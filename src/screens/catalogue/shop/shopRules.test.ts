/*
 * Checks the rules that turn a department into shop banners, and search entries into queries and
 * titles. The banner test runs a department through shopBanners and bannerQuery and compares one
 * line of text per banner. The search tests are tables of entries with the query or title each
 * should give.
 */
import type { CategoryNode } from '@/api/records/catalogue';
import { entryQuery, getHistoryItemTitle } from './searchEntries';
import { bannerQuery, shopBanners } from './shopBanners';

const category = (id: number, name: string, path: number[], main_id = 378): CategoryNode => ({
  id,
  name,
  main_id,
  path,
  level: path.length - 1,
  children: [],
  parent: null,
});
const women = category(378, 'Women', [378]);

test('a banner takes its flag from its title, and the pre-owned one needs the programme and a picture', () => {
  const mobile_banners = { new: { title: 'Just in', image: 'new.jpg' }, sh: 'sh.jpg', sale: 'sale.jpg' };
  const flagsOf = (hasResale: boolean, department: CategoryNode) =>
    shopBanners(department, hasResale).map((banner) => {
      // Keeps only the flags that are true, so the category list and the false flags stay out of
      // the compared text.
      const flags = Object.entries(bannerQuery(banner, 378)).filter(([, value]) => value === true);
      return [banner.title, banner.image, ...flags.map(([flag]) => flag)].filter(Boolean).join(' ');
    });

  expect(flagsOf(true, { ...women, mobile_banners })).toEqual([
    'Just in new.jpg',
    'shop.designers',
    'shop.categories',
    'psr.label.title sh.jpg is_psr',
    'shop.sale sale.jpg is_sale',
  ]);
  // Without the programme the sh picture is not enough: five defaults become four.
  expect(flagsOf(false, { ...women, mobile_banners })).toHaveLength(4);
  expect(flagsOf(true, women)).toEqual([
    'shop.new is_new',
    'shop.designers',
    'shop.categories',
    'shop.sale is_sale',
  ]);
});

test.each([
  [{ id: 1, str: 'Coats', filters: '{"categories":[11]}' }, { filters: { categories: [11] } }],
  [
    { id: 12, key: 'designers', name: 'Arvenne' },
    { filters: { designers: [12] }, isSuggested: true },
  ],
  [{ id: 1, str: 'silk', filters: '{cut' }, { filters: { q: 'silk' } }],
  [{ id: 1 }, {}],
])('the search entry %j opens %j', (item, query) => {
  expect(entryQuery(item)).toEqual(query);
});

// The first row skips the empty id and takes 11, whose path [378, 1, 11] without its first step
// names Clothing and Coats. Category 12 has main_id 5, which is not among the categories, so it
// gets no title.
test.each([
  ['{"categories":["",11]}', 'Women ❯ Clothing » Coats'],
  ['{"categories":[12]}', undefined],
  ['{"designers":[11]}', undefined],
  ['{cut', undefined],
])('a history entry with the filters %s is titled %s', (filters, title) => {
  const categories = {
    378: women,
    1: category(1, 'Clothing', [378, 1]),
    11: category(11, 'Coats', [378, 1, 11]),
    12: category(12, 'Stray', [5, 12], 5),
  };
  expect(getHistoryItemTitle({ filters }, categories)).toBe(title);
});
