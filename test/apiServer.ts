import { createServer, type RequestListener, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { runInThisContext } from 'node:vm';
import { API_PATH } from '@/config/apiSettings';
import { config } from '@/config/config';
import versions from '@/platform/device/versions.json';

/** Serves the API on a loopback port for the tests of this file, over real HTTP. */
function serveApi(listener: RequestListener) {
  const server = createServer(listener);
  beforeAll(async () => {
    // The preset's fetch is a stub; Node's own lives outside the test's context.
    globalThis.fetch = runInThisContext('fetch');
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    config.api.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}${API_PATH}`;
  });
  afterAll(async () => {
    server.closeAllConnections();
    await new Promise((resolve) => server.close(resolve));
  });
}

export type Received = { route: string; query: string; headers: Record<string, unknown>; body: string };

/** A record is sent as JSON with the status 200. */
export type Reply = Record<string, unknown> | ((response: ServerResponse) => unknown);

export const reply =
  (status: number, body: unknown = '', type = 'application/json; charset=utf-8') =>
  (response: ServerResponse) =>
    response
      .writeHead(status, { 'Content-Type': type })
      .end(typeof body === 'string' ? body : JSON.stringify(body));

/**
 * An API that knows the handshake and otherwise answers what a test scripts for a route ("GET cart").
 * Call it at the top of the file, and start clients after it (in a test or a later hook).
 */
export function scriptedApi() {
  const received: Received[] = [];
  const replies = new Map<string, Reply[]>();
  /** The last reply is given from then on. */
  const answer = (route: string, ...inTurn: Reply[]) => void replies.set(route, inTurn);

  serveApi(async (request, response) => {
    const [path = '', query = ''] = String(request.url)
      .slice(API_PATH.length + 1)
      .split('?');
    const route = `${request.method} ${path}`;
    received.push({
      route,
      query: decodeURIComponent(query),
      headers: request.headers,
      body: await text(request),
    });
    const scripted = replies.get(route) ?? [];
    const next = (scripted.length > 1 ? scripted.shift() : scripted[0]) ?? reply(404);
    (typeof next === 'function' ? next : reply(200, next))(response);
  });
  beforeEach(() => {
    received.length = 0;
    replies.clear();
    answer('POST authHello', { auth_token: 'first-token' }, { auth_token: 'second-token' });
    answer('GET authToken', { os_version: '15', version: versions.android, country_id: 'PL' });
  });
  return { answer, received, routes: () => received.map(({ route }) => route) };
}

/** Moves the monotonic clock on. Directives are skipped for two seconds after start and after one another. */
export function passUptime(ms = 2000) {
  const now = performance.now.bind(performance);
  performance.now = () => now() + ms;
}
