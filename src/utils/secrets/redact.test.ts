import { redact } from './redact';

test.each([
  'password',
  'password2',
  'newPassword',
  'card_pin',
  'cvv',
  'cardNumber',
  'X-Api-Key',
  'X-Auth-Token',
  'Secret',
  'Authorization',
  'deploymentKey',
  'encryptedCardNumber',
  'blik_code',
])('the value under %s is masked at any depth', (key) => {
  const given = { body: [{ [key]: 'value' }] };
  expect(redact(given)).toEqual({ body: [{ [key]: '[redacted]' }] });
  expect(given.body[0]?.[key]).toBe('value');
});

test('what only resembles a secret stays', () => {
  const plain = {
    shipping: 'DHL',
    key: 'cart:get',
    ean: '5901234123457',
    has_password: true,
    token: null,
    text: 'Basic essentials',
  };
  expect(redact(plain)).toEqual(plain);
});

test.each([
  [
    '{"login":"anna","password":"a\\"b","pin":1234}',
    '{"login":"anna","password":"[redacted]","pin":"[redacted]"}',
  ],
  [
    '/login?a=1&user%5Bpassword%5D=abc&key=k#top',
    '/login?a=1&user%5Bpassword%5D=[redacted]&key=[redacted]#top',
  ],
  ['Basic dXNlcjpwYXNz', 'Basic [redacted]'],
  ['https://user:pass@shop.example/', 'https://[redacted]@shop.example/'],
  ['paid by 4111 1111 1111 1111 today', 'paid by [redacted] today'],
  ['order 4111111111111112', 'order 4111111111111112'],
])('the text %s', (text, masked) => {
  expect(redact(text)).toBe(masked);
});
