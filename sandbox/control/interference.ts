import { setTimeout as sleep } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { SandboxEnv } from '@sandbox/core/area';
import { deviceState } from '@sandbox/core/device';
import { endpointOf } from '@sandbox/core/request';
import type { Context, MiddlewareHandler } from 'hono';
import type { Endpoints } from '@/api/endpoints/table';

/** An endpoint of the API, the path of a page or web service, or "*" for the whole API. */
export type Target = keyof Endpoints | `/${string}` | '*';

export type Fault = {
  /** How many requests it meets; all of them when absent. */
  times?: number;
  /** Milliseconds by which the answer is late. */
  delay?: number;
  status?: number;
  /** The JSON to answer in place of the real one. */
  body?: unknown;
  malformed?: keyof typeof MALFORMED;
  /** Breaks the connection in the middle of the answer. */
  drop?: boolean;
  /** The request takes effect although its answer is spoilt. */
  takesEffect?: boolean;
};

export type ReceivedRequest = {
  endpoint: string;
  path: string;
  id: string;
  params: Record<string, unknown>;
  /** Names in lower case. */
  headers: Record<string, string>;
  /** Absent until it is answered. */
  status?: number;
  /** A test's fault replaced the answer. */
  faulted: boolean;
};

type Rule = Fault & { target: Target; hold?: boolean };

const MAX_REMEMBERED_REQUESTS = 2000;
const JSON_TYPE = 'application/json';
const MALFORMED = {
  html: ['text/html', '<!doctype html><title>Gateway</title><h1>Please try again</h1>'],
  cut: [JSON_TYPE, '{"items":[{"id":'],
  empty: [JSON_TYPE, ''],
} as const;

export const interference = deviceState(() => ({
  rules: [] as Rule[],
  held: [] as { endpoint: string; send: () => Promise<unknown> }[],
  requests: [] as ReceivedRequest[],
}));

export const matches = (target: Target, endpoint: string) =>
  target === endpoint || (target === '*' && !endpoint.startsWith('/'));

function takeRule(rules: Rule[], endpoint: string) {
  const rule = rules.find(({ target, times }) => times !== 0 && matches(target, endpoint));
  if (rule?.times) rule.times--;
  return rule;
}

function spoiltAnswer({ status = 200, body, malformed }: Fault) {
  const json = JSON.stringify(body === undefined ? { error: `The server failed (${status})` } : body);
  const [type, content] = malformed ? MALFORMED[malformed] : [JSON_TYPE, json];
  return new Response(content || null, { status, headers: { 'Content-Type': type } });
}

/** Browsers quietly repeat a request that got no byte back, so the answer is begun first. */
function dropConnection({ env: { outgoing } }: Context<SandboxEnv>) {
  outgoing.writeHead(200, { 'Content-Type': JSON_TYPE, 'Content-Length': 1000 });
  outgoing.write('{', () => outgoing.destroy());
  return RESPONSE_ALREADY_SENT;
}

function awaitRelease(c: Context<SandboxEnv>, endpoint: string) {
  const closed = new Promise((resolve) => c.env.outgoing.once('close', resolve));
  return new Promise<void>((resolve) => {
    const send = () => {
      resolve();
      return closed;
    };
    interference(c.var.device).held.push({ endpoint, send });
  });
}

/** Records every request of a device, and applies the faults and holds that a test has asked for. */
export const interfere: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  const { rules, requests } = interference(c.var.device);
  const { key: endpoint, id } = endpointOf(c);
  const rule: Partial<Rule> = takeRule(rules, endpoint) ?? {};
  const faulted = Boolean(rule.status || rule.malformed || rule.drop) || rule.body !== undefined;
  const request: ReceivedRequest = {
    endpoint,
    path: c.req.path,
    id,
    params: c.var.params,
    headers: c.req.header(),
    faulted,
  };
  if (requests.push(request) > MAX_REMEMBERED_REQUESTS) requests.shift();

  const released = rule.hold ? awaitRelease(c, endpoint) : undefined;
  if (!faulted || rule.takesEffect) await next();
  if (rule.delay) await sleep(rule.delay, undefined, { ref: false });
  await released;

  if (faulted) {
    // Assigning over an answer would carry its headers along.
    c.res = undefined;
    c.res = rule.drop ? dropConnection(c) : spoiltAnswer(rule);
  }
  request.status = c.res.status;
};
