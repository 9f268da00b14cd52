/*
 * Turns the areas' route tables into one Hono handler that answers calls of the API. A call first
 * passes the header and token checks, then its key picks a route, and the object that the route
 * returns is sent as JSON, reworded when the device asks for other forms. The device and params
 * must already be in the context, where `identify` puts them. Refusals are thrown as `ApiError`.
 */
import type { Context, Handler } from 'hono';
import { setCookie } from 'hono/cookie';
import { VISITOR_COOKIE } from './addresses';
import type { Area, SandboxEnv } from './area';
import { type Call, createCall } from './call';
import { ApiError, notFound } from './errors';
import { Input } from './input';
import { answerStyle, inOtherForms } from './otherForms';
import { endpointOf } from './request';

/** What the app sends when none of its settings is given. */
export const API_HEADERS = {
  'X-Api-Version': '2.0',
  'X-Api-Key': 'sandbox-apikey',
  Secret: 'sandbox-apikey',
  Authorization: `Basic ${btoa('ostrel:sandbox123')}`,
};

/**
 * Compared whole with the key from `endpointOf`, so the method belongs to the name.
 */
const NEED_NO_TOKEN = ['authHello:post', 'pingPong:get'];
/** The app reports an empty answer under this prefix. */
const FAILURE_REPORT = '_call_after_fail';

function routeTable(areas: readonly Area[]) {
  const table = new Map<string, (call: Call) => object>();
  for (const [key, route] of areas.flatMap((area) => Object.entries(area.routes ?? {}))) {
    // `Map.set` would silently replace the first area's route, so a duplicate stops the setup
    // instead.
    if (table.has(key)) throw new Error(`Two areas answer "${key}"`);
    table.set(key, route);
  }
  return table;
}

function checkAccess(c: Context<SandboxEnv>, key: string) {
  for (const [name, value] of Object.entries(API_HEADERS)) {
    if (c.req.header(name) !== value) throw new ApiError(403, `Missing or wrong header "${name}"`);
  }
  // A missing token is read as empty text, which names no device and so gets the 410.
  if (!NEED_NO_TOKEN.includes(key) && !c.var.device.accepts(c.req.header('X-Auth-Token') ?? '')) {
    throw new ApiError(410, 'The device token is not valid');
  }
}

export function api(areas: readonly Area[]): Handler<SandboxEnv> {
  const routes = routeTable(areas);
  return (c) => {
    const { key, id, suffix } = endpointOf(c);
    const { device, params } = c.var;
    checkAccess(c, key);
    // Answered before the lookup, since these keys need no route of their own.
    if (key.startsWith(FAILURE_REPORT)) return c.json({ saved: true });
    if (key === 'authHello:post') setCookie(c, VISITOR_COOKIE, device.id, { maxAge: 365 * 24 * 3600 });

    const route = routes.get(key) ?? notFound(`Unknown endpoint "${key}"`);
    const lang = c.req.header('X-User-Lang') ?? 'en';
    const origin = new URL(c.req.url).origin;
    const answer = route(createCall({ device, input: new Input(params), lang, origin, id, suffix }));
    const sent = answerStyle(device).otherForms ? inOtherForms(key, answer) : answer;
    // Chromium queues identical requests behind its cache unless the answer may not be stored.
    return c.json(sent, 200, { 'Cache-Control': 'no-store' });
  };
}
