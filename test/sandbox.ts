import { createControl, type SandboxControl } from '@sandbox/control/client';
import { API_PATH, PINNED_DEVICE_COOKIE } from '@sandbox/core/addresses';
import { API_HEADERS } from '@sandbox/core/api';
import { startSandbox } from '@sandbox/server';
import type { Endpoints, WireOf } from '@/api/endpoints/table';
import { os } from '@/platform/os/os';
import type { Id } from '@/utils/data/ids';
import { urlWithParams } from '@/utils/web/url';

type CallOptions = { id?: Id; lang?: string };

/**
 * Runs the sandbox for a test file, with a fresh device for each test. Whatever the app fetches from its
 * configured server reaches that device, whichever token it still holds from an earlier test.
 */
export function setUpSandbox() {
  const realFetch = globalThis.fetch;
  let server: Awaited<ReturnType<typeof startSandbox>>;

  const sent: Promise<unknown>[] = [];

  const reroute: typeof fetch = (address, init) => {
    const url = String(address);
    if (!url.startsWith(`${os.sandboxOrigin}/`)) return realFetch(address, init);
    const headers = new Headers(init?.headers);
    const token = headers.get('X-Auth-Token');
    headers.set('Cookie', `${PINNED_DEVICE_COOKIE}=${sandbox.deviceId}`);
    headers.set('X-Forwarded-Host', new URL(os.sandboxOrigin).host);
    if (token) headers.set('X-Auth-Token', token.replace(/^[^.]+/, sandbox.deviceId));
    const answer = realFetch(url.replace(os.sandboxOrigin, server.origin), { ...init, headers });
    sent.push(answer);
    return answer;
  };

  /** Calls the API as the test's device without the app's client. A failure is thrown as "<status> <error>". */
  async function call<Key extends keyof Endpoints>(key: Key, params: object = {}, options: CallOptions = {}) {
    const [name, method = 'get'] = key.split(':');
    const url = [server.origin + API_PATH, name, options.id].filter(Boolean).join('/');
    const response = await realFetch(method === 'get' ? urlWithParams(url, params) : url, {
      method: method.toUpperCase(),
      headers: {
        ...API_HEADERS,
        'X-Auth-Token': `${sandbox.deviceId}.0`,
        'X-User-Lang': options.lang ?? 'en',
      },
      body: method === 'get' ? undefined : JSON.stringify(params),
    });
    const answer = JSON.parse(await response.text());
    if (!response.ok) throw new Error(`${response.status} ${answer.error}`);
    return answer as WireOf<Key>;
  }

  const sandbox: SandboxControl & { call: typeof call } = { ...createControl(''), call };

  beforeAll(async () => {
    server = await startSandbox({ port: 0 });
    Object.assign(sandbox, createControl(server.origin));
    globalThis.fetch = reroute;
  });

  afterEach(() => {
    Object.assign(sandbox, createControl(server.origin));
  });

  // What the app still asks in the background fails here and now, so that no time-out outlives the file.
  afterAll(async () => {
    globalThis.fetch = () => Promise.reject(new TypeError('The sandbox has stopped'));
    await server.stop();
    await Promise.allSettled(sent);
  });

  return sandbox;
}
