/*
 * Sends whole answers through the transformer's public functions, so that route keys, wire readers
 * and converters are tested together. Most cases are table rows with a key, an answer and the part
 * of the result that matters; toMatchObject ignores fields a row does not name, and toEqual is
 * used where something must be absent. Fixed cases come first, and a property test at the end
 * feeds random answers to the known routes to show that nothing throws and no input is changed.
 */
import fc from 'fast-check';
import { ANSWER_TABLE } from '@/api/endpoints/table';
import type { ApiProduct } from '@/api/records/product';
import { config } from '@/config/config';
import { _ } from '@/i18n/translate';
import { getSizedOstrelImg } from './images';
import { OstrelApiTransformer } from './OstrelApiTransformer';
import { rowOf } from './transformAnswer';

const { v2PendulraResponse, oldResponse, product } = OstrelApiTransformer;
const { base_url } = config.app;

/**
 * Shared by several tests, so a change here shifts their expected values. Prices and the
 * designer's id are strings to show that they are read as needed, and the size carries an ean that
 * has to disappear. The group is 1 and the variant 12, which makes a mix-up of the two visible.
 */
const COAT = {
  id: 12,
  towar_grupowanie_id: 1,
  title: 'Coat',
  designer: { id: '746', name: 'Vey' },
  price: '750.10',
  old_price: '1000.20',
  diccount: '250.1',
  is_sale: true,
  photo: { md: 'https://cdn.example/p/md/1.jpg' },
  photos: ['https://cdn.example/p/md/1.jpg'],
  sizes: [{ id: 12, name: 'M', stock: 3, ean: '590' }],
  label_new: 'New',
  premiere_date: 'Premiere: 01.03.2025',
};

// The method is split from the path, and an id becomes the placeholder, whether it stands in the
// path or follows the method as _one. Parts after the id, such as price, are dropped. Underscores
// inside a route name stay, and a key without a method is read as a get.
test.each([
  ['order/A-4711_get', 'order:get:id'],
  ['product/77/price_patch', 'product:patch:id'],
  ['cart/Sh.55_delete', 'cart:delete:id'],
  ['cart_delete_one', 'cart:delete:id'],
  ['log_in_by_token_get', 'log_in_by_token:get'],
  ['designer', 'designer:get'],
])('the key %s is read as %s', (key, normalised) => expect(rowOf(key)).toBe(normalised));

// The size folder is replaced, or filled in where it is empty, and the nophoto picture carries its
// size in the file name as well. A value that is not a string comes back as it was.
test.each([
  ['https://a.example/p/md/1.jpg', 'https://a.example/p/lg/1.jpg'],
  ['https://a.example/p//1.jpg', 'https://a.example/p/lg/1.jpg'],
  ['/md/nophoto-md.jpg', '/md/nophoto-lg.jpg'],
  [7, 7],
])('%s sized large is %s', (address, sized) => expect(getSizedOstrelImg(address, 'lg')).toBe(sized));

test('a product of a list becomes a tile', () => {
  // A product takes two steps, from the wire to a list record and from there to a tile, so the
  // result of the first is checked before it feeds the second.
  const [source] = v2PendulraResponse('product_get', { products: [COAT] }).products as [ApiProduct];
  expect(source.price).toMatchObject({ discount_percent: 25, discount_amount: 250.1 });
  const tile = product(source, 'list');
  expect(tile).toMatchObject({
    id: 1,
    towar_id: 12,
    price: 750.1,
    discount: { amount: 250.1, perc: 25 },
    img_big: 'https://cdn.example/p/lg/1.jpg',
    premiere_date: '01.03.2025',
    labels: [{ name: 'new', text: 'New' }],
    isLV: true,
  });
  // toEqual is stricter than the match above: it fails if the ean is still there.
  expect(tile?.sizes).toEqual([{ id: 12, name: 'M', stock: 3 }]);
  // A product with nothing but an id cannot become a tile. By default the result is undefined,
  // while true as the third argument makes the call throw.
  expect(product({ id: 1 } as ApiProduct, 'home')).toBeUndefined();
  expect(() => product({ id: 1 } as ApiProduct, 'list', true)).toThrow();
});

// The towar_id '2' belongs to size M, so M is chosen although S comes first. M has no stock of its
// own and gets 0, not the 4 of S. The discount compares price_gross 100 with price 30, which gives
// 70 off and 70 percent.
test('a mock product takes the size of its own variant', () => {
  const sizes = { S: { towar_id: '1', stock: 4 }, M: { towar_id: '2' } };
  const mock = {
    product_id: '9',
    towar_id: '2',
    sizes,
    colors: { 5: 'czarny' },
    price: 30,
    price_gross: 100,
    is_sale: 1,
  };
  expect(product(mock, 'list-fake')).toMatchObject({
    size: { id: '2', name: 'M' },
    color: { id: '5' },
    stock: 0,
    discount: { amount: 70, perc: 70 },
  });
});

/**
 * Quantity and prices are strings, as in the other fixtures. 100 reduced to 80 gives the amount of
 * 20 and the 20 percent expected of the order below.
 */
const LINE = { id: 3, product_id: 12, quantity: '2', final_price: '80', without_discount_price: '100' };
const ADDRESS = {
  first_name: 'Ada',
  last_name: 'Nowak',
  street: 'Długa',
  street_number: '5',
  zip_code: '00-1',
  city: 'Łódź',
};

// Several rows fix a rule by number or order. Cart entries without their id are dropped, so one
// item and one product remain. A price range widens to tens, 123 down to 120 and 987 up to 990. A
// category name loses its first level. Of two notifications the later one comes first. An order
// both cancelled and rejected is grey, an all-zero date reads as undefined, and a quantity of 'x'
// adds nothing to a cart. An explicit unavailable of false holds although similar groups are
// present.
test.each<[string, object, object]>([
  ['product_get', { products: [{ id: 'Sh.1' }] }, { products: [{ img: '', is_psr: true }] }],
  [
    'product/12_get',
    { product: { ...COAT, description: ' Wool' }, similar_products: [{ products: [COAT] }] },
    {
      product: {
        id: 12,
        product_id: 1,
        desc_md: 'Wool',
        unavailable: true,
        similar_products: [{ products: [{ id: 1 }] }],
      },
    },
  ],
  [
    'product/12_get',
    { product: { id: 12, unavailable: false, similar_products: [{}] } },
    { product: { unavailable: false } },
  ],
  [
    'cart/5_put',
    { items: [{ count: 2 }, { id: 7, count: '1' }], products: [{ id: 1 }, { towar_id: 7, stock: '3' }] },
    { items: [{ towar_id: 7, count: 1 }], products: [{ stock: 3 }], total_duties: 0 },
  ],
  [
    'favProductIfChangedNew_get',
    { items: [1, 2, 3], products: [{ id: 1 }] },
    { count: 3, prods: [{ id: 1 }] },
  ],
  [
    'productResultsSummary_get',
    { count: '4', priceMin: 123, priceMax: '987' },
    { count: 4, price_min: 120, price_max: 990 },
  ],
  [
    'discount_get',
    { discounts: { a: 30, b: 'up to 30', c: '30%' } },
    { discounts: { a: '30%', b: 'up to 30%', c: '30%' } },
  ],
  [
    'size_get',
    { sizes: { EU: { 7: 38 }, US: [{ id: 1 }] } },
    { sizes: { EU: [{ key: '38', name: '38' }], US: [{ id: 1 }] } },
  ],
  [
    'searchSuggestion_get',
    {
      categories: [
        { id: 1, name: 'Women &raquo; Bags &amp; belts &raquo; Totes', cnt: 2 },
        { id: 2, name: 'Boots' },
      ],
    },
    {
      suggestions: {
        designers: [],
        categories: [{ name: 'Bags & belts &raquo; Totes', count: 2 }, { name: 'Boots' }],
      },
    },
  ],
  [
    'designer_get',
    {
      designers: [
        { id: 1, name: '' },
        { id: 2, name: 7 },
        { id: 3, name: 'Vey' },
      ],
    },
    { designers: [{ name: 'Vey' }] },
  ],
  ['country_get', { countries: { 0: { id: 'PL' }, 1: {} } }, { countries: [{ country_id: 'PL' }] }],
  ['appMainConfig_get', { app: {} }, { CONSTANTS: { COUNTRIES_WITH: { PSR: ['--'] } } }],
  ['authLogin_post', { user: {} }, { authenticated: false, login_token: '' }],
  [
    'order/1_get',
    {
      order: {
        id: 1,
        status: 'Sent',
        is_cancelled: 1,
        is_rejected: 1,
        delivery_address: ADDRESS,
        items: [LINE],
      },
    },
    {
      order: {
        status_text: 'Sent',
        status_text_color: 'grey',
        address: { name: 'Ada Nowak', addr: ['Długa 5', '00-1 Łódź'] },
        items: [{ towar_id: 12, count: 2, discount: { amount: 20, perc: 20 } }],
      },
    },
  ],
  [
    'orderStatus/1_get',
    { order_status: { paid: 'd1', sent: null } },
    { statuses: [{ key: 'paid' }, { key: 'sent' }] },
  ],
  [
    'lastMobileOrder_get',
    { order: { id: 1, created: '2025-03-01', realized: '0000-00-00 00:00:00' } },
    { order: { created: '2025-03-01', realized: undefined } },
  ],
  ['hotelPromoCode_get', { date: '2025-03-01', hotel_url: 'h' }, { date_formatted: '01.03', url: 'h' }],
  [
    'notification_get',
    { notifications: [{ date: '2025-01-02 09:00' }, { date: '2025-01-02 10:00', content: 'Hi' }] },
    { notifications: [{ message: 'Hi' }, {}] },
  ],
  [
    'exponeaCart_get',
    {
      product_list: [
        { quantity: '3', price: 0.1, price_pln: 0.4 },
        { quantity: 'x', price: 5 },
      ],
    },
    { total_quantity: 3, total_price: 1.2, total_price_local_currency: 0.3 },
  ],
  [
    'psrItems_get',
    {
      items: {
        main_status: 'REJECTED',
        recomended_price: { amount: 5 },
        items: { images: 'https://a.example/1' },
      },
    },
    {
      items: [
        {
          main_status: 'completed',
          rejected: true,
          img: 'https://a.example/1',
          recommended_price: { amount: 5 },
        },
      ],
    },
  ],
  [
    'psrFormValues_get',
    { values: { size: [], color: [{ id: 1 }] } },
    { values: { size: { type: 'text' }, color: [{ id: 1 }] } },
  ],
])('%s (%#)', (key, answer, expected) => expect(v2PendulraResponse(key, answer)).toMatchObject(expected));

test('the payment method is named by its type, else as the server names it', () => {
  const name = OstrelApiTransformer.getPaymentMethod;
  // An unknown type has no translation, so the server's name is used; with no fields at all the
  // unknown-method text is the last resort.
  expect(name({ mobile_data: { payment_type: 'nothing_known' }, payment_method: 'Wire' })).toBe('Wire');
  expect(name({})).toBe(_('payments.unknown_payment_method'));
});

test('warnings are kept, debugging data is not, and a failure leaves only warnings', () => {
  // toEqual proves that debug is gone, while the warning list passes through beside the data.
  expect(v2PendulraResponse('pingPong_get', { a: 1, warning: ['w'], debug: {} })).toEqual({
    a: 1,
    warning: ['w'],
  });
  // The number 7 is no list of items, so the transform fails. The earlier warning stays in front
  // of the failure's text, and no cart data is returned.
  expect(v2PendulraResponse('cart_get', { items: 7, warning: ['w'] })).toEqual({
    warning: ['w', expect.any(String)],
  });
  // An unknown path of the older generation ends the same way, with its error text as the sole
  // warning.
  expect(oldResponse('x', {})).toEqual({ warning: ['Not implemented transform case: x'] });
});

test('orders of the older generation are its numbered fields', () => {
  const order = { id: 4, data: '2020-01-01', items: [{ qty: '2', price: 5, price_without_discount: 10 }] };
  // The is_old flag is no order and entry 1 has no id, so a single order must remain. Its date
  // lies far beyond the return period, and the price falling from 10 to 5 makes 50 percent.
  expect(oldResponse('orders', { is_old: true, 0: order, 1: {} })).toMatchObject({
    orders: [{ id: 4, can_return: false, items: [{ count: 2, discount: { perc: 50 } }] }],
  });
});

// A null in the last column means that the value must stay as given. Those rows cover a longer
// host that merely starts like the shop's, a development host, embedded picture data and an empty
// string. The others show a relative picture path completed, also inside a list, and a shop
// address in mixed case replaced within a sentence without losing the full stop.
test.each([
  ['photo_fn', '/a.jpg', `${base_url}/a.jpg`],
  ['photos', ['/a.jpg'], [`${base_url}/a.jpg`]],
  ['body', 'See HTTP://api2.ostrel.example/a.', `See ${base_url}/a.`],
  ['link', 'https://ostrel.example.other.example/a', null],
  ['img', 'https://anna.ostrel-dev.example/a.jpg', null],
  ['icon_data_image', 'data:image/png;base64,AAAA', null],
  ['logo', '', null],
])('the address in %s, %s', (field, given, rewritten) => {
  // The field sits in a record inside a list, so the rewriting has to reach nested data.
  const answer = { list: [{ [field]: given }] };
  expect(v2PendulraResponse('pingPong_get', answer)).toEqual({ list: [{ [field]: rewritten ?? given }] });
  // Translations are exempt from rewriting: the same answer must come back equal under this key.
  expect(v2PendulraResponse('translation_get', answer)).toEqual(answer);
});

test('no answer makes a transform throw, or is changed by it', () => {
  // These are field names that converters read, so the random values land where they can do harm
  // and are not just passed through.
  const names = fc.constantFrom(
    'items',
    'products',
    'product',
    'orders',
    'order',
    'homepage',
    'sizes',
    'values',
  );
  // Route rows are turned back into keys: cart:delete:id becomes cart_delete_one. Taking them from
  // the table means that a new route is covered without touching this test.
  fc.assert(
    fc.property(
      fc.constantFrom(...[...ANSWER_TABLE.keys()].map((row) => row.replace(':id', '_one').replace(':', '_'))),
      fc.dictionary(names, fc.jsonValue()),
      (key, answer) => {
        // The text taken before the call is compared with one taken after it, which reveals a
        // change made in place at any depth. A throw fails the property by itself, so the result
        // of the transform is not looked at.
        const before = JSON.stringify(answer);
        v2PendulraResponse(key, answer);
        return JSON.stringify(answer) === before;
      },
    ),
  );
});
