import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import type { Endpoints } from '@/api/endpoints/table';
import type { Envelope } from '@/api/wire/common';
import type { Call } from './call';
import type { Device } from './device';

export type SandboxEnv = {
  Bindings: HttpBindings;
  Variables: {
    device: Device;
    /** The request's query or body. */
    params: Record<string, unknown>;
  };
};

export type WebApp = Hono<SandboxEnv>;

/** What the app reads as `Wire` may come with numbers for texts, and with null or false for what is absent. */
export type Sent<Wire> = Wire extends string
  ? Wire | (string extends Wire ? number : never)
  : Wire extends readonly (infer Entry)[]
    ? Sent<Entry>[]
    : Wire extends undefined
      ? undefined | null | false
      : Wire extends object
        ? { [Name in keyof Wire]: Sent<Wire[Name]> }
        : Wire;

/** A poll that finds no change is answered with the time stamp alone. */
type Unchanged<Key> = Key extends `${string}IfChanged${string}` ? { tm: number } : never;

type Routes<Keys extends keyof Endpoints> = {
  [Key in Keys]: (call: Call) => (Sent<Endpoints[Key]['wire']> & Envelope) | Unchanged<Key>;
};

export type Area = {
  /** The API's endpoints, under their keys in the app's endpoint table. */
  routes?: Partial<Routes<keyof Endpoints>>;
  /** Ways for a test to arrange or inspect a device's state. Arguments and results travel as JSON. */
  scenarios?: Record<string, (device: Device, ...args: never[]) => unknown>;
  /** Pages and web services at addresses of their own. */
  web?: (app: WebApp) => void;
  /** Pages for frames and fetches alone: the same address opened in a tab starts the app. */
  shopPages?: (app: WebApp) => void;
};

/** Keeps the names of the area's routes and scenarios in its type. */
export const defineArea = <
  Keys extends keyof Endpoints = never,
  Scenarios extends Area['scenarios'] = Record<never, never>,
>(
  area: Omit<Area, 'routes'> & { routes?: Routes<Keys>; scenarios?: Scenarios },
): Omit<Area, 'routes' | 'scenarios'> & { routes?: Routes<Keys>; scenarios?: Scenarios } => area;
