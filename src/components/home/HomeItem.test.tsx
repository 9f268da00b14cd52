/*
 * Draws server-defined home blocks through `HomeItem` with a store, and checks what is shown,
 * which products are asked for and where a press leads. Navigation calls are replaced by spies,
 * and product loaders are passed in as functions. A few cases call the measuring and colour
 * helpers directly, without drawing.
 */
import { renderWithStore } from '@test/renderWithStore';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { transform } from '@/api/answers/page';
import { apiProducts } from '@/api/answers/products';
import type { HomeBlock, PlainBlock } from '@/api/records/page';
import type { PageElement, PageExtras } from '@/api/wire/page';
import { NavigationService } from '@/navigation/NavigationService';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { getBannerDims } from './banners/measures';
import { getTextColor } from './block/blockFields';
import { sectionStyle } from './block/blockSpacing';
import type { ProductLoader } from './block/types';
import { HomeItem } from './HomeItem';

/**
 * A list of one product, whose title serves as its id as well, so that a test can tell by the text
 * which load it came from.
 */
const productsNamed = (name: string) =>
  apiProducts([
    {
      id: name,
      towar_grupowanie_id: name,
      title: name,
      designer: { id: 1, name: 'Averel' },
      price: 100,
      currency: 'PLN',
    },
  ]);

/**
 * The category 378 is the one that the product queries and the product list are expected to carry
 * below.
 */
const draw = (data: PlainBlock, getProducts?: ProductLoader) =>
  renderWithStore(<HomeItem data={data} defaultCategory={378} getProducts={getProducts} />);

/**
 * The mock keeps the real navigation from running and answers true.
 */
const spyOn = (name: 'productList' | 'openDeepLink' | 'openDeepLinkFromPush') =>
  jest.spyOn(NavigationService, name).mockReturnValue(true);

// Puts back the navigation methods and `console.error`, so that calls recorded in one test do not
// count in the next.
afterEach(() => jest.restoreAllMocks());

// One "x" comes to 13, so "2x" gives 26. In the second row the top and bottom paddings of 13 each
// and the `bgSize` of 100 add up to a `minHeight` of 126, while `paddingLeft` overrides the
// general padding with 1.5 × 13 = 19.5.
test.each<[object, object]>([
  [{ paddingTop: '2x' }, { paddingTop: 26, minHeight: 26 }],
  [
    { padding: '1x', paddingLeft: '1.5x', bgSize: 100 },
    { paddingLeft: 19.5, paddingRight: 13, minHeight: 126 },
  ],
  [{ paddingTop: 2, paddingBottom: '1.125x' }, { minHeight: 0 }],
])('the extras %j', (extras: PageExtras, style) => {
  expect(sectionStyle(extras)).toMatchObject(style);
});

test('a block that cannot be drawn leaves a gap, and the others stay', async () => {
  // React logs errors that a boundary catches, which would fill the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The first block is a list without items, and the second has an object where a text belongs.
  const sent = [{ lay: 'list' }, { title: { odd: 1 } }, { title: 'Worn with' }] as HomeBlock[];
  await renderWithStore(
    <View>
      {Array.from(sent.entries(), ([position, block]) => (
        <HomeItem key={position} data={block} />
      ))}
    </View>,
  );
  expect(screen.getByText('Worn with')).toBeTruthy();
});

test('a sale banner without a picture shows the words that it has, and no placeholder', () => {
  // The banners pass through `transform` first, as a server answer would, so the test covers the
  // defaults set there as well as the drawing.
  const elements: PageElement[] = [{}, { title: { text: 'Sale' } }].map((banner) => ({
    type: 'sale_banner_cta',
    banner,
  }));
  const [untitled, titled] = transform({ homepage: { elements } }, 'V2').items;
  renderWithStore(
    <View>
      <HomeItem data={untitled as HomeBlock} />
      <HomeItem data={titled as HomeBlock} />
    </View>,
  );
  // `getByText` throws on more than one match, so the word must appear exactly once across both
  // banners.
  expect(screen.getByText(/sale/i)).toBeTruthy();
  expect(screen.queryByText(/placeholder/i)).toBeNull();
});

test('only the three named colours count, slide by slide', () => {
  // For slide 0 "white" is a known name and gives the palette's colour. For slide 1 "pink" is not,
  // so the block's `titleColor` is used.
  const block = { colors: { title: ['white', 'pink'] }, titleColor: 'teal' };
  expect([0, 1].map((slide) => getTextColor(block, 'title', slide))).toEqual([palette.white, 'teal']);
});

test('a banner keeps the server’s ratio', () => {
  const size = { width: 1200, height: 600 };
  // The picture is half as high as it is wide, and so is the banner: taking em(2) off the width
  // takes em(1) off the height.
  expect(getBannerDims(size)).toEqual({ width: vw() - em(2), height: vw(50) - em(1) });
  expect(getBannerDims({ ...size, extras: { fullWidth: true } })).toEqual({ width: vw(), height: vw(50) });
});

test('a slider loads the products of every slide, and shows and opens those of the slide in view', async () => {
  const productList = spyOn('productList');
  // Names the product after the designer in the query, which ties each visible coat to one slide's
  // filters.
  const getProducts = jest.fn(({ designers }) => ({ products: productsNamed(`Coat ${designers}`) }));
  const filters = [{ designers: [1] }, { designers: [2] }];
  draw(
    { lay: 'card', multiple: true, img: ['a', 'b'], title: ['One', 'Two'], desc: 'Both', prods: 2, filters },
    getProducts,
  );

  await screen.findByText(/Coat 1/);
  // One call for each slide, in order, with the default category added to the slide's own filters
  // and `prods` as the limit.
  expect(getProducts.mock.calls.map(([query]) => query)).toEqual(
    filters.map((own) => ({ ...own, categories: [378], offset: 0, limit: 2 })),
  );

  // Ending the swipe one screen width to the right makes the second slide the current one. The
  // test renderer does not scroll by itself, so the event is sent by hand.
  fireEvent(screen.getByRole('link', { name: 'One' }), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x: vw() } },
  });
  expect(screen.getByText(/Coat 2/)).toBeTruthy();
  expect(screen.queryByText(/Coat 1/)).toBeNull();
  fireEvent.press(screen.getByRole('link', { name: 'Two' }));
  // The press leads to the product list asynchronously, hence the wait. The query has the slide's
  // filters but no limit.
  await waitFor(() =>
    expect(productList).toHaveBeenCalledWith({ designers: [2], categories: [378], offset: 0 }, true),
  );
});

test('a failed load leaves no placeholders, and a horizontal banner goes with its products', async () => {
  draw({ lay: 'horizontal', img: 'a', title: 'Beside', prods: 3, filters: [{}] }, () =>
    Promise.reject('api.error.50x'),
  );
  // The three placeholders come from `prods` and are there before the rejected load is handled.
  // The banner's text is checked at this stage too, so that its absence later is a real change.
  expect(screen.getAllByTestId('product-tile')).toHaveLength(3);
  expect(screen.getByText(/Beside/i)).toBeTruthy();

  await waitFor(() => expect(screen.queryByTestId('product-tile')).toBeNull());
  expect(screen.queryByText(/Beside/i)).toBeNull();
});

test('a button opens its own target, or else the block’s, which may be a push-style link', async () => {
  // The spies stand for the three ways a press can go: a product list, a plain deep link and a
  // push-style link.
  const [list, link, push] = [spyOn('productList'), spyOn('openDeepLink'), spyOn('openDeepLinkFromPush')];
  const as_push = { data: { deep_link: 'ostrel://open/faq' } };
  draw({
    filters: { as_push },
    btn: [{ title: 'Own', deep_link: 'ostrel://open/cart' }, { title: 'Block' }],
  });

  fireEvent.press(screen.getByRole('button', { name: /Own/i }));
  await waitFor(() => expect(link).toHaveBeenCalledWith('ostrel://open/cart'));
  // The second button has no link of its own, so the block's `as_push` object is passed on whole.
  fireEvent.press(screen.getByRole('button', { name: /Block/i }));
  await waitFor(() => expect(push).toHaveBeenCalledWith(as_push));
  expect(list).not.toHaveBeenCalled();
});

test('a failed video gives way to the alternative text', () => {
  // There is no picture here, only a video and `alt`, whose slash is shown as a space.
  draw({ video: ['a.mp4'], alt: 'Quill/Sable' });
  fireEvent(screen.getByTestId('video'), 'error');
  expect(screen.queryByTestId('video')).toBeNull();
  expect(screen.getByText(/Quill Sable/i)).toBeTruthy();
});
