/*
 * Finds out what a request asks for and which device sent it. `identify` runs before the handlers:
 * it merges query and body into `params`, picks a device and stores both in the context.
 * `endpointOf` only reads the request, so later code may call it again.
 */
import { createHash } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import { getCookie } from 'hono/cookie';
import { isRecord } from '@/utils/data/typeTests';
import { parseUriQuery } from '@/utils/web/url';
import { API_PATH, PINNED_DEVICE_COOKIE, VISITOR_COOKIE } from './addresses';
import type { SandboxEnv } from './area';
import type { Devices } from './device';
import { badRequest } from './errors';
import { Input } from './input';

/** `key` is the row of the endpoint table for a call of the API, and the path for anything else. */
export function endpointOf({ req }: Context) {
  if (!req.path.startsWith(`${API_PATH}/`)) return { key: req.path, id: '', suffix: '' };
  const [name, id = '', ...suffix] = req.path.slice(API_PATH.length + 1).split('/');
  // GET on psrProduct/12/a/b gives the key "psrProduct:get:id", the id "12" and the suffix "a/b";
  // without an id the key ends at the method.
  return { key: `${name}:${req.method.toLowerCase()}${id && ':id'}`, id, suffix: suffix.join('/') };
}

async function readBody({ req }: Context): Promise<unknown> {
  if (/form-/.test(req.header('Content-Type') ?? '')) return req.parseBody({ all: true });
  return JSON.parse((await req.text()) || '{}');
}

async function readParams(c: Context) {
  // A body that cannot be parsed becomes undefined and ends as a 400. Body fields win over query
  // fields of the same name.
  const body = c.req.method === 'GET' ? {} : await readBody(c).catch(() => undefined);
  return isRecord(body) ? { ...parseUriQuery(c.req.url), ...body } : badRequest('The body is not a record');
}

/** The same phone gets its cart back with a new token. */
function idOfPhone(params: Record<string, unknown>) {
  const uuid = new Input(params).record('device').text('uuid');
  // 32 hex digits satisfy the pattern for device ids and hold no dot, at which tokens are split.
  return createHash('sha256').update(uuid).digest('hex').slice(0, 32);
}

/** Reads a request's parameters and finds its device. */
export const identify =
  (devices: Devices): MiddlewareHandler<SandboxEnv> =>
  async (c, next) => {
    const params = await readParams(c);
    const pinned = getCookie(c, PINNED_DEVICE_COOKIE);
    const device =
      endpointOf(c).key === 'authHello:post'
        ? devices.find(pinned, idOfPhone(params))
        : devices.find(c.req.header('X-Auth-Token')?.split('.')[0], pinned, getCookie(c, VISITOR_COOKIE));
    c.set('params', params);
    c.set('device', device ?? devices.get('stranger'));
    await next();
  };
