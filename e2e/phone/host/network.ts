import { once } from 'node:events';
import { request as httpRequest, type IncomingMessage } from 'node:http';
import { text } from 'node:stream/consumers';
import type { SandboxControl } from '@sandbox/control/client';
import { PINNED_DEVICE_COOKIE } from '@sandbox/core/addresses';
import { noop } from 'es-toolkit';
import type { Fault, Platform } from './basics';
import type { Clock } from './clock';

const LATENCY_MS = 30;

/** The developer's computer, as an emulator and a simulator see it. */
const COMPUTER = { android: '10.0.2.2', ios: '127.0.0.1' };

export const sandboxSeenFrom = (platform: Platform) => `http://${COMPUTER[platform]}:4300`;
export const metroSeenFrom = (platform: Platform) => `http://${COMPUTER[platform]}:8081`;
const reactDevToolsSeenFrom = (platform: Platform) => `http://${COMPUTER[platform]}:8097`;

export type Header = [name: string, value: string];
export type Call = { url: string; method?: string; headers?: Header[]; body?: Uint8Array | string };
export type Answer = { url: string; status: number; headers: Header[]; body: string };

/** Everything that leaves the phone. It reaches the sandbox, and a vendor's server where a stand-in plays one. */
export function createNetwork(platform: Platform, sandbox: SandboxControl, clock: Clock, fault: Fault) {
  async function askSandbox({ url, method, headers = [], body }: Call): Promise<Answer> {
    const { host, pathname, search } = new URL(url);
    const cookie = `${PINNED_DEVICE_COOKIE}=${sandbox.deviceId}`;
    const sent = httpRequest(`${sandbox.origin}${pathname}${search}`, {
      method,
      headers: { ...Object.fromEntries(headers), host, cookie },
    }).end(body);
    const answer: IncomingMessage = (await once(sent, 'response'))[0];
    const content = await text(answer);
    if (answer.headers.location) return deliver({ url: new URL(answer.headers.location, url).href });
    return {
      url,
      status: answer.statusCode ?? 0,
      headers: Object.entries(answer.headers).map(([name, value]) => [name, String(value)]),
      body: content,
    };
  }

  const servers = new Map([[sandboxSeenFrom(platform), askSandbox]]);
  const tools = [metroSeenFrom(platform), reactDevToolsSeenFrom(platform)];
  let unanswered = 0;
  let isDead = false;

  /** Whether the app may turn to this address. One that it may not is a fault. */
  function admits(address: string) {
    if (!/^(http|ws)s?:/.test(address)) return true;
    const { origin } = new URL(address.replace(/^ws/, 'http'));
    if (servers.has(origin) || tools.includes(origin)) return true;
    fault(`A request to an outside host: ${address}`);
    return false;
  }

  function deliver(call: Call): Promise<Answer> {
    const server = admits(call.url) && servers.get(new URL(call.url).origin);
    if (!server) throw new Error(`No route to ${call.url}`);
    return server(call);
  }

  return {
    admits,
    isIdle: () => unanswered === 0,
    serve: (origin: string, server: typeof askSandbox) => void servers.set(origin, server),

    request(call: Call): Promise<Answer> {
      if (isDead) return new Promise(noop);
      unanswered++;
      return clock.later(LATENCY_MS, () => deliver(call)).finally(() => unanswered--);
    },

    /** From now on nothing is answered or refused, as on a line that has gone dead. */
    goDead() {
      isDead = true;
    },

    /** Plays a provider's own server, which tells the shop of a payment. */
    async tellSandbox(path: string, message: object) {
      const { body } = await askSandbox({
        url: `${sandboxSeenFrom(platform)}${path}`,
        method: 'POST',
        body: JSON.stringify(message),
      });
      return JSON.parse(body);
    },
  };
}

export type Network = ReturnType<typeof createNetwork>;
