import type { Area } from '@sandbox/core/area';
import type { Device, Devices } from '@sandbox/core/device';
import { badRequest, notFound } from '@sandbox/core/errors';
import { answerStyle } from '@sandbox/core/otherForms';
import { remove } from 'es-toolkit';
import { Hono } from 'hono';
import type { Directive } from '@/api/wire/common';
import { type Fault, interference, matches, type Target } from './interference';

const commands = {
  /** Spoils or delays the target's answers. Faults and holds apply in the order given. */
  fault(device: Device, target: Target, fault: Fault) {
    interference(device).rules.push({ ...fault, target });
  },

  clearFaults(device: Device) {
    remove(interference(device).rules, (rule) => !rule.hold);
  },

  /** Requests take effect, but their answers wait for `release`. With `times: 1` later ones overtake. */
  hold(device: Device, target: Target, { times }: { times?: number } = {}) {
    interference(device).rules.push({ target, times, hold: true });
  },

  /** Ends the hold and sends what it kept back, one answer after another. */
  async release(device: Device, target: Target, order: 'in order' | 'reversed' = 'in order') {
    const { rules, held } = interference(device);
    remove(rules, (rule) => rule.hold === true && rule.target === target);
    const answers = remove(held, ({ endpoint }) => matches(target, endpoint));
    for (const { send } of order === 'reversed' ? answers.reverse() : answers) await send();
  },

  /** Answers the target's next request with a directive. */
  directive(device: Device, directive: Directive, target: Target = '*') {
    const body = { error: `The server asks for "${directive}"`, directive };
    interference(device).rules.push({ target, times: 1, status: 409, body });
  },

  /** Every call is answered with a 410 until the app has asked for a new token. */
  expireToken(device: Device) {
    device.expireTokens();
  },

  /** From now on the API words its answers in the other forms that the app must understand. */
  answerInOtherForms(device: Device) {
    answerStyle(device).otherForms = true;
  },

  /** Oldest first. */
  requests(device: Device, target: Target = '*') {
    return interference(device).requests.filter(({ endpoint }) => matches(target, endpoint));
  },
};

export type Commands = typeof commands;

/** POST /<device>/<command or scenario> with the list of its arguments. */
export function control(devices: Devices, areas: readonly Area[]) {
  const operations = new Map<string, (device: Device, ...args: never[]) => unknown>();
  const tables = [commands, ...areas.map((area) => area.scenarios ?? {})];
  for (const [name, operation] of tables.flatMap((table) => Object.entries(table))) {
    if (operations.has(name)) throw new Error(`Two scenarios are called "${name}"`);
    operations.set(name, operation);
  }

  return new Hono()
    .get('/health', (c) => c.text('ok'))
    .post('/:device/:name', async (c) => {
      const { device: id, name } = c.req.param();
      const device = devices.find(id) ?? badRequest('Not a device id');
      const operation = operations.get(name) ?? notFound(`Unknown command or scenario "${name}"`);
      const args: unknown = await c.req.json().catch(() => undefined);
      if (!Array.isArray(args)) return badRequest('The body is not a list of arguments');
      // JSON has turned the arguments that were left out into nulls.
      const given = args.map((arg) => arg ?? undefined);
      return c.json({ result: await Reflect.apply(operation, undefined, [device, ...given]) });
    });
}
