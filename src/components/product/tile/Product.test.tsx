/*
 * Renders whole tiles against a store and checks what they show for different records: prices,
 * unavailable states, labels and icons, and how a tile recovers from a failed render or a failed
 * removal. The cases lay a few fields over one basic coat, so they state just what differs from
 * it. Icons are found by role and accessible name.
 */
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { _ } from '@/i18n/translate';
import { palette } from '@/styles/palette';
import { Product } from './Product';
import type { ProductProps, TileProduct } from './types';

const sandbox = setUpSandbox();

/**
 * In stock, not on sale and without labels, so whatever a test sees beyond a plain price comes
 * from its own fields.
 */
const coat: TileProduct = {
  id: 1,
  towar_id: 11,
  title: 'Wool coat',
  designer: { id: 7, name: 'Aster' },
  price: 1234.5,
  currency: 'USD',
  stock: 3,
};

/**
 * The extra props come last, so a test can replace the grid layout as well.
 */
const tile = (data: TileProduct, props?: Partial<ProductProps>) => (
  <Product lay="grid" data={{ ...coat, ...data }} {...props} />
);
/**
 * A query gives null instead of throwing, which allows checks for absence. The name is that of the
 * adding state, so a product already in the cart would not be found.
 */
const cartIcon = () => screen.queryByRole('button', { name: 'Add to shopping bag' });

// The currency may be a text of its own, as with CHF, and a sale without an old price shows a
// single price.
test.each<[TileProduct, string[]]>([
  [{}, ['$ 1,234.50']],
  [{ currency: 'CHF', price: 10 }, ['10.00', 'CHF']],
  [{ is_sale: true, old_price: 2000 }, ['$ 2,000.00', '$ 1,234.50']],
  [{ is_sale: true }, ['$ 1,234.50']],
])('the prices of %j are %j', (data, texts) => {
  renderWithStore(tile(data));
  // The pattern gathers the price texts in drawing order, so a surplus price or a swapped pair
  // fails the comparison. getByText also throws when a text is missing or appears twice.
  expect(screen.getAllByText(/\d\.\d\d|CHF/)).toEqual(texts.map((text) => screen.getByText(text)));
});

// The booleans are itemSoon and whether the state speaks of "sold". The third case is in stock but
// marked as coming soon, so it too loses its price and cart icon without being sold out.
test.each<[TileProduct, boolean, boolean]>([
  [{ stock: 0 }, true, true],
  [{ is_available: false }, false, true],
  [{}, true, false],
])(
  'an unavailable tile (%j) has its state in place of the price and the cart icon',
  (data, itemSoon, isSoldOut) => {
    renderWithStore(tile(data, { markUnavailable: true, itemSoon }));
    expect(screen.queryByText(/sold/i) !== null).toBe(isSoldOut);
    expect(screen.queryByText(/1,234/)).toBeNull();
    expect(cartIcon()).toBeNull();
  },
);

test('a label without a text hides no other, promotion lines take their colour, and corner labels depend on the layout', () => {
  // The empty first label and the empty second promotion line must be passed over without hiding
  // their neighbours.
  const promoted: TileProduct = {
    labels: [{ name: '' }, { name: 'new', text: 'New season' }],
    promo_description: { first: { text: 'Members first', color: 'iRed' }, second: '' },
    premiere_date: '01.03.2027',
    discount: { perc: 20 },
  };
  renderWithStore(tile(promoted, { renderLabels: true }));
  expect(screen.getByText('New season')).toBeTruthy();
  expect(screen.getByText('Members first')).toHaveStyle({ color: palette.iRed });
  expect(screen.getByText('-20%')).toBeTruthy();

  // The layout is among the values that redraw a memoised tile, so the same product is drawn anew,
  // and "mini" drops the discount.
  screen.rerender(tile(promoted, { renderLabels: true, lay: 'mini' }));
  expect(screen.getByText('01.03.2027')).toBeTruthy();
  expect(screen.queryByText('-20%')).toBeNull();
});

test("the outside brand's tile has no icons, and a tile that cannot be drawn leaves the next product alone", () => {
  // React reports the error that the boundary catches, so the console is silenced for this one
  // render.
  const logged = jest.spyOn(console, 'error').mockImplementation();
  // A number has no find method, so drawing the label throws.
  renderWithStore(tile({ labels: 5 as never }, { lay: 'full' }));
  expect(screen.queryByTestId('product-tile')).toBeNull();
  logged.mockRestore();

  // The new id gives the boundary a new subject, and the tile is drawn again. Being isLV, it shows
  // its title but no icons.
  screen.rerender(tile({ id: 2, isLV: true }));
  expect(screen.getByText('Wool coat')).toBeTruthy();
  expect(cartIcon()).toBeNull();
});

test('a removal that fails takes the covering loader away again', async () => {
  await apiInstance.init();
  // The fault is set before the press, so the one delete request meets it.
  await sandbox.fault('favProduct:delete:id', { status: 422 });
  renderWithStore(tile({}, { iconRemove: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Remove from favorites' }));

  await screen.findByLabelText(_('app.loading'));
  // The cover replaces the whole bar, so the cart icon is gone too while the removal waits.
  expect(cartIcon()).toBeNull();
  await screen.findByRole('button', { name: 'Remove from favorites' });
  expect(await sandbox.requests('favProduct:delete:id')).toHaveLength(1);
});
