/*
 * Exercises address handling in both directions: merging parameters into a query, reading it back,
 * encoding an id for a path, and deciding which origins and schemes are accepted. The tables pair
 * each input with its exact outcome, since a single character can move the host or the query.
 */
import { canOpenScheme, isAllowedOrigin } from './origin';
import { encodePathSegment, parseUriQuery, stringifyQuery, urlWithParams } from './url';

// Null is written as an empty value and undefined is left out. Only the first '?' and the first
// '#' divide the address, so later ones stay in the query or the fragment.
test.each([
  ['/p?page=1#top', { page: 2, sort: 'price' }, '/p?page=2&sort=price#top'],
  ['/p', undefined, '/p'],
  ['/p?a=1&a=2', { b: null, c: undefined }, '/p?a=2&b='],
  ['/p?a[]=1&a[]=2', {}, '/p?a%5B0%5D=1&a%5B1%5D=2'],
  ['/p?back=/q?x#one#two', { f: { on: true } }, '/p?back=%2Fq%3Fx&f%5Bon%5D=true#one#two'],
])('%s with %j', (url, params, expected) => {
  expect(urlWithParams(url, params)).toBe(expected);
});

test('a query keeps long lists and never reaches a prototype', () => {
  // Forty entries exceed the default list limit of qs, 20, so this fails if the larger limit is
  // not passed on.
  const ids = Array.from({ length: 40 }, (_item, index) => String(index));
  expect(parseUriQuery(`/p?${stringifyQuery({ ids })}`)).toEqual({ ids });
  // The fragment is not cut off here, so it ends up in the last value.
  expect(parseUriQuery('/p?__proto__[x]=1&constructor[prototype][x]=1&ok=1#end')).toEqual({ ok: '1#end' });
  // A fresh object would show x if parsing had written to the shared prototype.
  expect({}).not.toHaveProperty('x');
});

test('an id stays one path segment', () => {
  expect(encodePathSegment('../user?x#y')).toBe('..%2Fuser%3Fx%23y');
  // Encoding leaves dots as they are, so '..' would still climb a level when the address is
  // resolved.
  for (const id of ['', '.', '..']) expect(() => encodePathSegment(id)).toThrow();
});

// The host must match to its end and the port counts, while http and https are treated as equal.
test.each([
  ['https://shop.example', true],
  ['http://shop.example/pl?x', true],
  ['https://shop.example?next=/a', true],
  ['https://shop.example.evil.example/', false],
  ['https://shop.example@evil.example/', false],
  ['https://shop.example\\@evil.example/', false],
  ['https://shop.example:8443/', false],
  ['https://evil.example/https://shop.example/', false],
  ['javascript://shop.example/%0aalert(1)', false],
  [undefined, false],
])('%s has the shop origin: %s', (address, allowed) => {
  expect(isAllowedOrigin(address, ['', 'https://shop.example'])).toBe(allowed);
});

test('only harmless schemes open', () => {
  const harmless = ['HTTPS://a.example', 'mailto:a@b.example', 'tel:+48123', 'ostrel://open/cart'];
  const harmful = [
    'javascript:alert(1)',
    ' javascript:1',
    'file:///etc',
    'intent://x',
    'data:text/html,',
    '/tel:1',
  ];
  // The scheme must start at the first character, which rules out the entries with a leading space
  // or slash.
  expect([...harmless, ...harmful].filter(canOpenScheme)).toEqual(harmless);
});
