/*
 * Checks the landing pages built into the app against the real translation tables. Some tests hide
 * chosen keys to see what the blocks fall back on.
 */
import { Localization } from '@/i18n/Localization';
import { builtInBlocksOf } from './hardcodedLandings';

function withoutKeys(...keys: string[]) {
  // The real method is bound before the spy replaces it; calling `Localization.has` inside the
  // mock would recurse without end.
  const has = Localization.has.bind(Localization);
  jest
    .spyOn(Localization, 'has')
    .mockImplementation((key, lang) => !keys.includes(String(key)) && has(key, lang));
}

afterEach(() => jest.restoreAllMocks());

test.each(['pre-owned', 'private-shopping', 'pre-owned-photo'])(
  'no key is left untranslated on "%s"',
  (slug) => {
    const blocks = builtInBlocksOf(slug)?.filter(({ lay }) => lay !== 'tabs');
    // A list that is missing or nearly empty would make the check for leftover keys meaningless.
    expect(blocks?.length).toBeGreaterThan(4);
    // A missing translation would leave its raw key, with "_lp.item" in it, in the output.
    expect(JSON.stringify(blocks)).not.toMatch(/_lp\.item/);
  },
);

test('a picture that the tables lack is replaced by the app’s own, or by a placeholder', () => {
  withoutKeys('pre_owned_lp.item8.image_url', 'private_shopping_lp.item4.image_url');
  const preOwned = builtInBlocksOf('second-hand');

  expect(preOwned?.[1]?.extras?.bgImage).toBeTruthy();
  expect(preOwned?.[25]).toMatchObject({ lay: 'blur', img: [expect.anything()] });
  expect(builtInBlocksOf('private-shopping')?.[3]).toMatchObject({
    img: expect.stringMatching(/\/seed\/\w+\/400$/),
  });
});

test('a tab holds the tips that the tables define, also one without a title', () => {
  withoutKeys('psr_sell_item_tips_lp.item2.tabs_content.tab1.item1.title');
  const block = builtInBlocksOf('psr-sell-item-tips-app')?.[1];
  const tabs = block?.lay === 'tabs' ? block.tabs : [];

  expect(tabs.map(({ title }) => title)).toEqual([
    'Boots',
    'Low shoes',
    'Small bag',
    'Large bag',
    'Glasses',
    'Belts',
  ]);
  // The 31 tips give two entries each, 62 in all, so the tip without a title still counts in full.
  expect(tabs.flatMap(({ content }) => content)).toHaveLength(2 * 31);
  expect(tabs[0]?.content?.[1]).toMatchObject({ type: 'text', title: undefined });
});
