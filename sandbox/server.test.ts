/*
 * Tests a running sandbox over HTTP: device state, error answers, login, injected faults, held
 * answers and refused file paths. Some tests use send, a bare fetch that exposes the status and
 * takes odd headers or broken bodies. The others use sandbox.call, which rejects when a call
 * fails. Both talk to the one sandbox set up here.
 */
import { setUpSandbox } from '@test/sandbox';
import { API_PATH } from './core/addresses';
import { API_HEADERS } from './core/api';
import { sampleAccounts } from './data/sampleAccounts';

const sandbox = setUpSandbox();
const { email, password } = sampleAccounts.member;

/**
 * The caller's headers are spread last, so a test can replace a default one, and the presence of a
 * body decides between POST and GET.
 */
const send = (path: string, headers: object, body?: string) =>
  fetch(`${sandbox.origin}${API_PATH}/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { ...API_HEADERS, ...headers },
    body,
  });

/**
 * Greets the server as the phone with this uuid and returns the new token as a header, ready to
 * spread into the next request.
 */
async function hello(uuid: string) {
  const body = JSON.stringify({ app: { version: '1.0.0' }, device: { uuid, version: '15' } });
  return { 'X-Auth-Token': (await (await send('authHello', {}, body)).json()).auth_token };
}

test('each phone has its own state, and keeps it across tokens', async () => {
  await send('country', await hello('one'), '{"country_id":"GB"}');
  const countryOf = async (uuid: string) =>
    (await (await send('authToken', await hello(uuid))).json()).country_id;
  // countryOf greets the server again, so phone "one" reads its country back with another token
  // than the one that set it.
  expect([await countryOf('one'), await countryOf('two')]).toEqual(['GB', null]);
});

// Each row changes one thing in an otherwise valid request. "constructor" is a name that every
// plain object inherits, so a careless lookup by endpoint name would find something. The guest has
// a token but no login, hence 401 and not the 410 of a missing token.
test.each([
  ['a wrong key', 'appConfig', { 'X-Api-Key': 'other' }, undefined, 403],
  ['no token', 'appConfig', { 'X-Auth-Token': '' }, undefined, 410],
  ['an unknown endpoint', 'constructor', {}, undefined, 404],
  ['cut-off JSON', 'country', {}, '{"country', 400],
  ['a field of the wrong kind', 'country', {}, '{"country_id":{}}', 400],
  ['a guest', 'userData', {}, undefined, 401],
])('%s gets the error form', async (_name, path, headers, body, status) => {
  // The row's headers come after the token from hello, which lets the empty X-Auth-Token replace
  // it.
  const response = await send(path, { ...(await hello('phone')), ...headers }, body);
  expect([response.status, await response.json()]).toEqual([status, { error: expect.any(String) }]);
});

test('a login needs the password, and lasts until the logout', async () => {
  await expect(
    sandbox.call('authLogin:post', { user: email, password: 'no' }, { lang: 'pl' }),
  ).rejects.toThrow('422 Nieprawidłowy');
  await sandbox.call('authLogin:post', { user: email, password });
  expect((await sandbox.call('userData:get')).user?.email_address).toBe(email);
  await sandbox.call('authLogout:post');
  await expect(sandbox.call('userData:get')).rejects.toThrow('401');
});

test.each([
  [{ status: 503 }, '503'],
  [{ malformed: 'html' }, 'JSON'],
  [{ malformed: 'cut' }, 'JSON'],
  [{ drop: true }, 'terminated'],
] as const)('the fault %j spoils one request, which has no effect', async (fault, failure) => {
  // With times set to 1 the fault is used up by the next call, so the same call further down can
  // succeed.
  await sandbox.fault('country:post', { ...fault, times: 1 });
  await expect(sandbox.call('country:post', { country_id: 'DE' })).rejects.toMatchObject({
    message: expect.stringContaining(failure),
  });
  // A country that is still null shows that the spoilt request changed nothing on the server.
  expect((await sandbox.call('authToken:get')).country_id).toBeNull();
  expect(await sandbox.call('country:post', { country_id: 'DE' })).toMatchObject({ currency_id: 'EUR' });
});

test('held answers can be released out of order', async () => {
  const arrived: string[] = [];
  const choose = async (country_id: string) => {
    arrived.push((await sandbox.call('country:post', { country_id })).country_id ?? '');
  };
  await sandbox.hold('country:post');
  const first = choose('DE');
  // Waiting for the first request before sending the second fixes their order of arrival, without
  // which "reversed" would have no definite meaning.
  await sandbox.waitForRequest('country:post');
  const second = choose('GB');
  expect((await sandbox.waitForRequest('country:post', 2)).params).toEqual({ country_id: 'GB' });
  // Both requests have reached the server by now, so an empty list proves that their answers are
  // being held.
  expect(arrived).toEqual([]);

  await sandbox.release('country:post', 'reversed');
  await Promise.all([first, second]);
  expect(arrived).toEqual(['GB', 'DE']);
});

// %2f, %5c and %2e are an encoded slash, backslash and dot. Encoded like this, fetch does not
// resolve the steps upwards itself, and the server receives them as written.
test.each(['/assets/..%2f..%2f..%2fpackage.json', '/_expo/%2e%2e%5c%2e%2e%5cpackage.json', '/package.json'])(
  '%s serves no file',
  async (path) => expect((await fetch(sandbox.origin + path)).status).toBe(404),
);
