/*
 * Runs a real ShopApiClient against a scripted server, with fakes for storage, secrets and
 * network, and checks what goes over the wire as well as what the caller gets. A test queues
 * answers by route, makes a client, calls it, then compares the recorded routes and headers, or
 * the text a call rejects with. Uptime is moved by hand, because the quiet time of directives and
 * the hard error are measured with performance.now(). The stores outlive a client within one test,
 * which is how restarts are played, and are emptied before the next.
 */
import { passUptime, type Reply, reply, scriptedApi } from '@test/apiServer';
import { apiHost } from '@/api/ports';
import { config } from '@/config/config';
import versions from '@/platform/device/versions.json';
import { storedEntries } from '@/platform/keyValue/keyValue.fake';
import { network, networkControls } from '@/platform/network/network.fake';
import { storedSecrets } from '@/platform/secureStore/secureStore.fake';
import { withId } from './endpointKey';
import { ShopApiClient } from './ShopApiClient';
import type { ApiEvents } from './types';

const api = scriptedApi();
const markReady = jest.fn();
const CART = { items: [{ id: 7, count: '2' }], tm: 1 };

beforeEach(() => {
  storedEntries.clear();
  storedSecrets.clear();
  markReady.mockClear();
  // Clients live as long as the app, so those of earlier tests must not hear this one's network.
  jest.spyOn(network, 'subscribe').mockReturnValue(() => {});
  networkControls.setConnected(true);
  // Provided before a client is made, since the end of `start` reports through `markReady`.
  apiHost.provide({ markReady, isStagingEligibleUser: () => false, showMarkdownAlert: () => {} });
});
// Restores real timers even when the test that fakes them fails halfway; otherwise waits in later
// tests would hang.
afterEach(() => jest.useRealTimers());

/**
 * Gives a client past its handshake and past the two seconds in which directives are skipped. The
 * handshake's requests are dropped from the record, so `api.routes()` lists just what the test
 * itself causes.
 */
async function started() {
  const client = await new ShopApiClient().init();
  passUptime();
  api.received.length = 0;
  return client;
}

/**
 * Subscribe before the act that raises the event: apart from "init" and "server_unavailable", an
 * event that has passed is not replayed, and the promise would stay open.
 */
const next = (client: ShopApiClient, event: keyof ApiEvents) =>
  new Promise((resolve) => client.on(event, () => resolve(event)));

describe('the handshake', () => {
  test('a first start obtains a token, keeps it secret, and brings the server up to date', async () => {
    api.answer('GET authToken', { os_version: '14', version: versions.android });
    api.answer('POST authToken', { country_id: null });
    const client = await new ShopApiClient().init();

    expect(api.routes()).toEqual(['POST authHello', 'GET authToken', 'POST authToken', 'POST country']);
    expect(api.received.at(-1)).toMatchObject({
      body: '{"country_id":"PL"}',
      headers: {
        'x-auth-token': 'first-token',
        'x-api-key': config.api.key,
        'x-user-lang': client.getHeaders()['X-User-Lang'],
        authorization: `Basic ${btoa(`${config.api.auth.username}:${config.api.auth.password}`)}`,
      },
    });
    expect([...storedSecrets.values()]).toEqual(['first-token']);
    expect([...storedEntries.values()]).not.toContain('first-token');
    expect(markReady).toHaveBeenCalledWith(true);
    // "init" was raised before this line; the promise still resolves because a late listener for
    // it runs at once.
    await expect(next(client, 'init')).resolves.toBe('init');
  });

  // No authHello is sent here: a stored token is used as it is, which leaves GET authToken as the
  // whole handshake.
  test('a token of an older version moves to the secure store', async () => {
    storedEntries.set('@ostrelapprn:api_v2_token', 'old-token');
    expect((await new ShopApiClient().init()).token).toBe('old-token');
    expect(api.routes()).toEqual(['GET authToken']);
    expect([...storedSecrets.values()]).toEqual(['old-token']);
    expect([...storedEntries.values()]).not.toContain('old-token');
  });

  test('the token outlives a restart, but not a reinstall that leaves the keychain behind', async () => {
    const hellos = () => api.routes().filter((route) => route === 'POST authHello');
    await new ShopApiClient().init();
    await new ShopApiClient().init();
    expect(hellos()).toHaveLength(1);

    // Plays the reinstall: the secret is still there, yet a second hello follows. What lies in the
    // secure store counts only together with something in the plain one.
    storedEntries.clear();
    await new ShopApiClient().init();
    expect(hellos()).toHaveLength(2);
  });

  test('a start without network completes, and the token comes with the connection', async () => {
    networkControls.setConnected(false);
    const client = await new ShopApiClient().init();
    expect(markReady).toHaveBeenCalledWith('Error: api.error.offline');
    await expect(client.call('cart:get')).rejects.toBe('api.error.offline');
    expect(api.received).toEqual([]);

    api.answer('GET cart', CART);
    // Called directly because `subscribe` is mocked. The handshake this starts is not awaited; the
    // cart call made right after it polls for the token, so it goes out last and carries it.
    client._handleConnectionChanged(true);
    await client.call('cart:get');
    expect(api.received.at(-1)?.headers['x-auth-token']).toBe('first-token');
  });

  test('without a token calls fail hard for five seconds, and otherwise go out after twenty', async () => {
    api.answer('POST authHello', reply(403));
    api.answer('GET cart', CART);
    const client = await started();
    // The hard error begins one second after the request time-out, counted from the start of the
    // failed handshake, and lasts five seconds. This jump lands inside that window, and the
    // further 5000 ms leave it.
    passUptime(44_000);
    await expect(client.call('cart:get')).rejects.toBe('api.error.init_token');
    passUptime(5000);

    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
    const call = client.call('cart:get');
    // Eighty polls of 250 ms make twenty seconds. At 19,900 ms the 79th has ended and nothing is
    // sent; 100 ms later the last one ends and the request leaves without a token.
    await jest.advanceTimersByTimeAsync(19_900);
    expect(api.received).toEqual([]);
    await jest.advanceTimersByTimeAsync(100);
    await call;
    expect(api.received[0]?.headers).not.toHaveProperty('x-auth-token');
  });

  test('callAfterInit waits for it', async () => {
    api.answer('GET appConfig', { on: 1 });
    const client = new ShopApiClient();
    // `callAfterInit` comes first in the list, so it finds `initialized` false and has to wait at
    // least one step.
    const [answer] = await Promise.all([client.callAfterInit('appConfig:get'), client.init()]);
    expect(answer).toEqual({ on: 1 });
  });
});

describe('a call', () => {
  test('gives the transformed answer, or the keys asked for', async () => {
    api.answer('PUT cart/Sh.5', CART);
    const client = await started();
    const key = withId('cart:put', 'Sh.5');
    // A single key gives the field itself, a list gives a record of those keys. The line's id 7
    // comes back as `towar_id`, its count "2" as a number, and `total_duties`, which the server
    // did not send, as 0.
    expect(await client.call(key, {}, 'items')).toEqual([{ towar_id: 7, count: 2 }]);
    expect(await client.call(key, {}, ['tm', 'total_duties'])).toEqual({ tm: 1, total_duties: 0 });
  });

  // Slash, question mark and colon in an id are escaped, so it stays one path segment. Escaping
  // would leave ".." as it is, so `withId` throws. A key written by hand with "%2E." fails before
  // a request is made.
  test('cannot be sent to another path by its id', async () => {
    const client = await started();
    await client.call(withId('product:patch', '../userData?a:b', 'price')).catch(() => {});
    expect(() => withId('product:get', '..')).toThrow();
    await expect(client.call('product:get:%2E./userData')).rejects.toBe('api.error.unknown_error_on_call');
    expect(api.routes()).toEqual(['PATCH product/..%2FuserData%3Fa%3Ab/price']);
  });

  test.each<[string, Reply, string]>([
    ['an empty record', {}, 'api.error.empty_data'],
    ['a missing key', { items: [] }, 'api.error.unexpected_response'],
    ['no lines', { tm: 1, items: null }, 'api.error.unexpected_response'],
    ['lines of a wrong type', { tm: 1, items: 'none' }, 'api.error.unexpected_response'],
    ['an error', { error: 'Sold out' }, 'Sold out'],
    ['form errors', { error: { count: 'Too many' } }, '{"count":"Too many"}'],
    ['a 404 with a message', reply(404, { message: 'No such size' }), 'No such size'],
    ['a 403 without one', reply(403, { code: 1 }), 'Bad response. Status code: 403'],
    ['HTML', reply(200, '<html>', 'text/html'), 'api.error.empty_data'],
    ['cut-off JSON', reply(200, '{"items":['), 'api.error.unknown_error_on_call'],
    ['a dropped connection', (response) => response.destroy(), 'api.error.unknown_error_on_call'],
    ['an unknown directive', { error: 'x', directive: 'dance' }, 'api.error.unknown_directive'],
  ])('answered with %s fails, and is not repeated', async (_name, answer, error) => {
    // The call asks for `items` and `tm`, which is why `{ items: [] }` fails. The server's own
    // message reaches the caller word for word and form errors as JSON text.
    api.answer('POST cart', answer);
    const client = await started();
    await expect(client.call('cart:post', {}, ['items', 'tm'])).rejects.toBe(error);
    expect(api.routes()).toEqual(['POST cart']);
  });

  test('for the whole answer fails too when that cannot be read', async () => {
    // No keys are asked for, so none can be missing: the rejection comes from reading `items`,
    // which is a number here.
    api.answer('GET psrItems', { items: 7 });
    await expect((await started()).call('psrItems:get')).rejects.toBe('api.error.unexpected_response');
  });

  test('to log out clears the cookies and the cache', async () => {
    api.answer('GET faq', { faq: [] });
    api.answer('POST authLogout', { authenticated: false });
    const client = await started();
    // Four calls make three requests. The second `faq` comes from the cache, and the last one is
    // sent again because the logout emptied it.
    for (const key of ['faq', 'faq', 'authLogout:post', 'faq'] as const) await client.call(key);
    expect(api.routes()).toEqual(['GET faq', 'POST authLogout', 'GET faq']);
    expect(api.received[1]?.headers).toMatchObject({ 'clear-site-data': '*', cookie: ';' });
  });
});

describe('directives', () => {
  const REFRESH = { error: 'Bad token', directive: 'token_refresh' };

  // The old token is forgotten before the hello, hence no token header there. The repeat is sent
  // with whatever token is current by then.
  test('a token refresh repeats the call with the new token', async () => {
    api.answer('GET country', REFRESH, { countries: [] });
    await expect((await started()).call('country:get')).resolves.toEqual({ countries: [] });
    expect(api.received.map(({ route, headers }) => [route, headers['x-auth-token']])).toEqual([
      ['GET country', 'first-token'],
      ['POST authHello', undefined],
      ['GET authToken', 'second-token'],
      ['GET country', 'second-token'],
    ]);
  });

  test('a call is repeated once at most, however slow the server', async () => {
    api.answer('POST cart', (response) => {
      // Lets the quiet time go by before each answer, so it is not the two-second rule that ends
      // the repeating.
      passUptime();
      reply(200, { error: 'x', directive: 'logout' })(response);
    });
    const failure = 'api.error.directive_failed for cart:post > logout';
    await expect((await started()).call('cart:post')).rejects.toBe(failure);
    expect(api.routes()).toEqual(['POST cart', 'POST cart']);
  });

  test('they are skipped just after start and in quick succession', async () => {
    api.answer('GET cart', { error: 'Too old', directive: 'update_app' });
    // Not `started()`, which would already have moved the clock past the quiet time after
    // creation.
    const client = await new ShopApiClient().init();
    const update = jest.fn();
    client.on('update_app', () => {
      throw new Error('A broken listener');
    });
    client.on('update_app', update);
    const counts = [];
    // Traced: at 0 ms the directive is skipped, after 2000 ms it runs, straight afterwards it is
    // skipped, and 2000 ms later it runs again. The call rejects with the same text each time, so
    // the count alone tells the cases apart.
    for (const wait of [0, 2000, 0, 2000]) {
      passUptime(wait);
      await expect(client.call('cart:get')).rejects.toBe(
        'api.error.directive_failed for cart:get > update_app',
      );
      counts.push(update.mock.calls.length);
    }
    expect(counts).toEqual([0, 1, 1, 2]);
  });

  // Both answers raise `do_logout` once. After a 401 the token stays, while the 400 with this text
  // also renews it.
  test.each([
    [reply(401), 'first-token'],
    [reply(400, 'USER does not exist', 'text/plain'), 'second-token'],
  ])('a lost session logs out and fails (%#)', async (answer, token) => {
    api.answer('GET userData', answer);
    const client = await started();
    const logOut = jest.fn();
    client.on('do_logout', logOut);
    await expect(client.call('userData:get')).rejects.toBe('api.error.unauthorized_user');
    expect([logOut.mock.calls.length, client.token]).toEqual([1, token]);
  });

  // Unlike a `token_refresh` directive in the answer, a 410 does not lead to a repeat of the call.
  test('a 410 fails the call and renews the token for the next', async () => {
    api.answer('GET cart', reply(410), CART);
    const client = await started();
    await expect(client.call('cart:get')).rejects.toBe('api.error.empty_data');
    await client.call('cart:get');
    expect(api.received.at(-1)?.headers['x-auth-token']).toBe('second-token');
  });
});

// Each round adds two failed requests, the cart's and the ping's. Successes of the handshake are
// still among the latest six after two rounds; the third pushes them out.
test('the server is unavailable once none of the last six requests succeeded', async () => {
  api.answer('POST cart', reply(503));
  const client = await started();
  const down = jest.fn();
  client.on('server_unavailable', down);
  const counts = [];
  for (const _ of [1, 2, 3]) {
    api.answer('GET pingPong', (response) => response.destroy());
    // Subscribed before the call, because the ping it waits for is set off by the cart's failure.
    const pingFailed = next(client, 'error');
    await client.call('cart:post').catch(() => {});
    await pingFailed;
    // The error event is raised before the ping's rejection reaches the check that counts
    // failures. One timer turn lets that check finish.
    await new Promise((resolve) => setTimeout(resolve));
    counts.push(down.mock.calls.length);
  }
  expect(counts).toEqual([0, 0, 1]);
});
