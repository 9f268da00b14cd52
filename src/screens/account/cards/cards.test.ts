/*
 * Checks the pure functions behind the account cards: the dealing of languages into rows, the
 * choice of links and the colours of a level badge. Nothing is rendered, and the links are
 * compared by title or by screen.
 */
import { setConfigs } from '@/config/overlay';
import { palette } from '@/styles/palette';
import { languageRows } from './languageRows';
import { levelBadge } from './levelBadge';
import { clubLinks, getWKULinks, resaleLinks } from './links';

const titles = (links: { title: string }[]) => links.map(({ title }) => title).join(' ');

// With 7 codes on 24 em, four to a row would leave (24 - 7) / 4 = 4.25 em a button, below the
// minimum of 5, so three fit. One code would then stand alone, and it takes a neighbour from the
// row above: 3, 2, 2.
test.each([
  [7, 30, [4, 3]],
  [7, 24, [3, 2, 2]],
  [3, 30, [3]],
  [3, 10, [2, 1]],
  [1, 30, [1]],
  [0, 30, []],
])('%i languages on a screen %i em wide stand in rows of %j', (count, width, lengths) => {
  const codes = [...'abcdefg'].slice(0, count);
  const rows = languageRows(codes, width);
  expect(rows.map((row) => row.length)).toEqual(lengths);
  // No code may be lost, repeated or moved by the evening out.
  expect(rows.flat()).toEqual(codes);
});

// The level id comes as a number and as a string, and the case without benefits drops that link
// alone.
test.each([
  ['a guest', false, 9, 1, 'oc_join oc_how_it_works'],
  ['a member without a level', true, null, 1, 'oc_join oc_how_it_works'],
  ['the lowest level', true, 6, 1, 'oc_levels oc_how_it_works'],
  ['bronze without benefits', true, '7', 0, 'oc_levels oc_points oc_how_it_works'],
  ['gold', true, 9, 1, 'oc_levels oc_points oc_benefits oc_how_it_works'],
])('the club links of %s', (_who, isLoggedIn, id, benefits, expected) => {
  const club = {
    isParticipated: true,
    currentLevel: id === null ? null : { id, name: 'Level' },
    benefits: Array(benefits).fill({ id: 1, title: 'Alterations' }),
  };
  expect(titles(clubLinks(isLoggedIn, club))).toBe(expected);
});

test('the resale links follow the login, the participation and waiting proposals', () => {
  expect(resaleLinks({ isLoggedIn: false, participated: false, itemsBadge: 0 })).toMatchObject([
    { screen: 'psr_participate' },
    { screen: 'landing' },
  ]);
  expect(resaleLinks({ isLoggedIn: true, participated: true, itemsBadge: 2 })).toMatchObject([
    { screen: 'psr_sell_item' },
    { screen: 'psr_items', end: 'alert_dot' },
    { screen: 'psr_orders' },
    { screen: 'landing' },
  ]);
});

// The configuration is shared state, so it is put back at the end to keep the switch from reaching
// later tests.
test('gift cards need both their switch and their country', () => {
  expect(getWKULinks('PL')).toEqual([]);
  setConfigs({ app: { wku: { enabled: true } } });
  expect([getWKULinks('PL').length, getWKULinks('DE').length]).toEqual([3, 0]);
  setConfigs({});
});

test.each([
  [6, { color: palette.white, bg: palette.black }],
  [9, { color: palette.oc_gold }],
  [10, { color: palette.black, bg: palette.oc_platinum }],
])('the badge of level %i is readable', (id, colours) => {
  expect(levelBadge({ id, name: 'Level' })).toMatchObject(colours);
});
