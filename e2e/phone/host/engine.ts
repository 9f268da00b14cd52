import { readFileSync } from 'node:fs';
import { constants, createContext, runInContext, Script } from 'node:vm';
import { memoize, noop } from 'es-toolkit';
import type { Platform } from './basics';
import type { Clock } from './clock';

const FRAME_MS = 16;

/** What Node's engine has, or will have in a later version, and this app's Hermes does not. */
const HERMES_LACKS = `
  Array.fromAsync Array.prototype.toSorted Atomics FinalizationRegistry Iterator Map.groupBy Object.groupBy
  Promise.try Promise.withResolvers SharedArrayBuffer WebAssembly console
  Intl.DisplayNames Intl.DurationFormat Intl.ListFormat Intl.Locale Intl.PluralRules Intl.RelativeTimeFormat
  Intl.Segmenter Intl.supportedValuesOf`
  .trim()
  .split(/\s+/);

const REMOVE_WHAT_HERMES_LACKS = `{
  ${HERMES_LACKS.map((name) => `delete ${name};`).join('')}
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].keys()));
  for (const helper of Object.getOwnPropertyNames(iterator)) delete iterator[helper];
}`;

const compile = memoize((platform: Platform) => {
  const filename = `dist/phone/${platform}.js`;
  return new Script(readFileSync(filename, 'utf8'), { filename });
});

function onClock(date: DateConstructor, clock: Clock) {
  date.now = clock.now;
  return new Proxy(date, {
    construct: (target, args, kind) => Reflect.construct(target, args.length ? args : [clock.now()], kind),
  });
}

type Callback = (...args: unknown[]) => unknown;

function timersOf(clock: Clock) {
  // The clock waits for what a task gives back, and an app's timer may give a promise that needs time to pass.
  const timer =
    (start: Clock['every']) =>
    (run: Callback, ms = 0, ...args: unknown[]) =>
      start(ms, () => void run(...args));
  return {
    setTimeout: timer(clock.after),
    setInterval: timer(clock.every),
    requestAnimationFrame: (run: Callback) => clock.after(FRAME_MS, () => void run(clock.elapsed)),
    clearTimeout: clock.cancel,
    clearInterval: clock.cancel,
    cancelAnimationFrame: clock.cancel,
    nativePerformanceNow: () => clock.elapsed,
  };
}

/** A JavaScript context with nothing of Node's or a browser's in it. No package offers Hermes itself. */
export function createEngine(clock: Clock) {
  const global = createContext(constants.DONT_CONTEXTIFY);
  runInContext(REMOVE_WHAT_HERMES_LACKS, global);
  Object.assign(global, timersOf(clock), {
    Date: onClock(global.Date, clock),
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: noop },
    TextEncoder,
    atob,
    btoa,
    global,
    window: global,
  });
  return { global, run: (platform: Platform) => void compile(platform).runInContext(global) };
}
