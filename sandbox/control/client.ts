/*
 * Lets a test steer a running sandbox over HTTP. `createControl` picks a device id, and every
 * command and scenario goes through `send`, which posts the arguments to that device and gives
 * back the result or throws. The types come from the sandbox's own tables, so a command whose
 * arguments change there no longer compiles here.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Scenarios } from '@sandbox/areas';
import { CONTROL_PATH } from '@sandbox/core/addresses';
import type { Device } from '@sandbox/core/device';
import type { Commands } from './commands';
import type { Target } from './interference';

/**
 * Leaves out the device, which the server adds from the path.
 */
type Args<Operation> = Operation extends (device: Device, ...args: infer List) => unknown ? List : never;
type Result<Operation> = Operation extends (...args: never[]) => infer Value ? Awaited<Value> : never;

const POLL_MS = 20;
/**
 * With the pause between polls, a wait gives up after some 20 seconds, plus the time of the calls
 * themselves.
 */
const MAX_POLLS = 1000;

/** A test's handle on one fresh device of a running sandbox. */
export function createControl(origin: string) {
  const deviceId = randomUUID();

  async function send<Value>(name: string, args: unknown[]): Promise<Value> {
    const response = await fetch(`${origin}${CONTROL_PATH}/${deviceId}/${name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(args),
    });
    // Read before the status is checked, because a refusal has its reason in the body too.
    const { result, error } = await response.json();
    if (!response.ok) throw new Error(`The sandbox refused "${name}": ${error}`);
    return result;
  }

  const command =
    <Name extends keyof Commands>(name: Name) =>
    (...args: Args<Commands[Name]>) =>
      send<Result<Commands[Name]>>(name, args);
  const requests = command('requests');

  return {
    origin,
    deviceId,
    /** Runs a scenario that an area declares. */
    seed: <Name extends keyof Scenarios>(name: Name, ...args: Args<Scenarios[Name]>) =>
      send<Result<Scenarios[Name]>>(name, args),
    fault: command('fault'),
    clearFaults: command('clearFaults'),
    hold: command('hold'),
    release: command('release'),
    directive: command('directive'),
    expireToken: command('expireToken'),
    answerInOtherForms: command('answerInOtherForms'),
    requests,

    /** Gives the target's nth request once it has arrived. */
    async waitForRequest(target: Target, nth = 1) {
      for (let poll = 0; poll < MAX_POLLS; poll++) {
        // Requests come oldest first and `nth` counts from 1. The whole list is read each time, so
        // one that arrived before the wait began counts too.
        const request = (await requests(target))[nth - 1];
        if (request) return request;
        await sleep(POLL_MS);
      }
      throw new Error(`Request ${nth} to "${target}" never arrived`);
    },
  };
}

export type SandboxControl = ReturnType<typeof createControl>;
