/*
 * Pins which paths `getFullUrl` joins to the shop's address, which it leaves whole, and that "@"
 * or "." at the start cannot alter the host.
 */
import { config } from './config';
import { getFullUrl } from './fullUrl';

const base = config.app.base_url;

test.each([
  ['/pl/faq', `${base}/pl/faq`],
  ['pl/faq', `${base}/pl/faq`],
  ['@other.example/x', `${base}/@other.example/x`],
  ['.other.example', `${base}/.other.example`],
  ['https://cdn.example/a.jpg', 'https://cdn.example/a.jpg'],
  ['//cdn.example/a.jpg', `${new URL(base).protocol}//cdn.example/a.jpg`],
  ['', base],
  [null, base],
])('the full address of %p', (path, url) => {
  expect(getFullUrl(path)).toBe(url);
});
