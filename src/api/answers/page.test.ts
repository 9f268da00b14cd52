/*
 * Checks how homepage elements become blocks by sending them through transformAnswer as a whole
 * answer, so that the wire readers are tested together with the builders. The table pairs one
 * element with its expected blocks; the tests after it cover translation, previews, broken
 * elements and stories. toMatchObject lets a row name just the fields that matter, yet the number
 * of blocks in a list must still be exact.
 */
import { apiHost } from '@/api/ports';
import type { PageRecord } from '@/api/records/page';
import { _ } from '@/i18n/translate';
import { vw } from '@/styles/units';
import { storyAnswer } from './page';
import { transformAnswer } from './transformAnswer';

const blocksOf = (...elements: unknown[]) =>
  (transformAnswer('homepageV2_get', { homepage: { elements } }).answer.homepage as PageRecord).items;
const products = (count: number) => Array.from({ length: count }, (_entry, index) => ({ id: index + 1 }));

// Some rows guard a rule of their own. Five products make grid rows of 2, 2 and 1 before the
// button, a null product is not counted, and a textOpacity of 80 becomes 0.8. The type
// 'constructor' is a name that plain objects inherit, so it has to be refused before the builder
// lookup, which would otherwise find a function.
test.each<[object, object[]]>([
  [
    {
      type: 'banner',
      photo: 'https://a.example/a.jpg',
      title: 'Top',
      description: 'Text',
      bgSize: 0.5,
      marginTop: '0x',
    },
    [
      {
        lay: 'blur',
        img: 'https://a.example/a.jpg',
        title: 'Top',
        extras: { bgSize: vw(50), marginTop: '0x' },
      },
      { lay: '-', title: undefined, desc: 'Text' },
    ],
  ],
  [
    { type: 'slider_mixed', banners: [{ photo: 'https://a' }] },
    [{ multiple: false, img: ['https://a'], video: [undefined] }],
  ],
  [
    { type: 'products_slider', products: [...products(1), null], tg_ids: [1], title: 'New' },
    [{ prods: 1, more: 'New', has_head: true, filters: { tgId: [1], full_prods: [{ towar_id: 1 }] } }],
  ],
  [
    { type: 'products_grid', products: products(5), tg_ids: [1], title: 'All' },
    [{ prods: 2 }, { prods: 2 }, { prods: 1 }, { btn: [{ title: 'All', filters: { tgId: [1] } }] }],
  ],
  [
    { type: 'button', title: ' Go ', link: 'l' },
    [{ btn: [{ title: 'Go', link: 'l', type: 'white', full: true }] }],
  ],
  [
    {
      type: 'sale_banner_cta',
      banner: { bannerBackgroundType: 'video', src: 'v', thumbnail: 'https://t', textOpacity: 80 },
    },
    [{ img: 'https://t', video: 'v', title: { opacity: 0 }, config: { textOpacity: 0.8, buttonOpacity: 1 } }],
  ],
  [{ type: 'arrow_separator', noMargin: false }, [{ extras: { noMargin: false } }]],
  [{ type: 'sticky-end' }, [{ extras: { noMargin: true, sticky: true } }]],
  [{ type: 'text' }, []],
  [{ type: 'constructor' }, []],
])('%j', (element, blocks) => expect(blocksOf(element)).toMatchObject(blocks));

test('texts that are translation keys are translated', () => {
  // The subtitle turns up as the title because a text block without a title takes its subtitle
  // instead.
  expect(blocksOf({ type: 'text', subtitle: 'actions.see_all' })).toMatchObject([
    { title: _('actions.see_all') },
  ]);
});

test('an element in preview is for testers only', () => {
  const element = { type: 'timer', isTestPreview: true };
  // The element is hidden while no host vouches for the user. Once one does, the same element
  // gives its block, so eligibility is asked at conversion time.
  expect(blocksOf(element)).toEqual([]);
  apiHost.provide({ markReady: () => {}, isStagingEligibleUser: () => true, showMarkdownAlert: () => {} });
  expect(blocksOf(element)).toHaveLength(1);
});

test.each([
  null,
  { type: 'story_banner', banners: 7 },
  { type: 'slider_banner' },
  { type: 'products_grid', products: [null] },
  { type: 'sale_banner_cta' },
])('the broken element %j costs only itself', (element) => {
  // The timer after the broken element must be the sole block: the bad one yields nothing and does
  // not stop its neighbour.
  expect(blocksOf(element, { type: 'timer' })).toMatchObject([{ lay: 'lpTimer' }]);
});

test('a story is its slides without the cover', () => {
  const banners = [{ src: 'cover', slideDuration: 6 }, { src: 'slide' }];
  // The first banner is the cover. It supplies the timeout, here 6 from slideDuration, and is left
  // out of the stories.
  expect(storyAnswer({ type: 'story_banner', banners })).toEqual({ stories: [{ src: 'slide' }], timeout: 6 });
});
