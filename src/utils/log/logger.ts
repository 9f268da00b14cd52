/*
 * Assembles the `Logger` object from the writers, callers, colours and dump helpers of the
 * neighbouring modules. `createOperations` builds one set of operations around a given `log`, and
 * `createLogger` adds `register`, which builds a complete new logger around a labelled `log`. The
 * exported `Logger` is the root of these and uses the plain `write`.
 */
import { redactText } from '@/utils/secrets/redact';
import { pushBounded } from './buffer';
import { createCallers } from './callers';
import {
  clog,
  colorsByName,
  defineLog,
  extractColorFromArgs,
  mapColor,
  mapColors,
  mapColorsToStyles,
} from './clog';
import { userDefineCustomLog, userDefineCustomLog2 } from './customLogs';
import { buildPrettyMessage, dump, dump2 } from './dump';
import { extractLevelFromArgs, LogSettings } from './settings';
import { announcers, createWriters, type Write, write } from './writers';

/** No build prints to a console: the logger only fills the lists that the developer screens show. */
export const LOG_ENABLED: boolean = false;

function playDemo(writers: ReturnType<typeof createWriters>) {
  for (const [name, operation] of Object.entries(writers)) {
    // Names with a leading underscore are left out of the demo. `Reflect.apply` lets one text
    // argument go to operations with differing parameter types.
    if (!name.startsWith('_')) Reflect.apply(operation, undefined, [`Logger.${name}()`]);
  }
  for (const [name, color] of colorsByName) {
    color(`Logger.clog.${name}()`);
    color.reversed(`Logger.clog.${name}.reversed()`);
  }
}

function createOperations(log: Write) {
  const writers = createWriters(log);
  const callers = createCallers();
  // Created anew for each logger, so a key used on `Logger` can still run once on a logger made by
  // `register`.
  const one_time_calls: string[] = [];
  return {
    ...writers,
    ...callers,
    ...announcers,
    one_time_calls,
    clog,
    defineLog,
    dump,
    dump2,
    buildPrettyMessage,
    mapColors,
    mapColorsToStyles,
    extractColorFromArgs,
    extractLevelFromArgs,
    userDefineCustomLog,
    userDefineCustomLog2,
    logOnce<Values extends unknown[]>(operation: (...values: Values) => unknown, ...values: Values) {
      const key = redactText(values.join('..'));
      if (one_time_calls.includes(key)) return;
      // The key is stored before the operation runs, so an operation that throws is not tried
      // again on the next call.
      pushBounded(one_time_calls, key);
      operation(...values);
    },
    userDefinedLog(color: unknown, reset?: unknown): Write {
      return (...values) => {
        // The reset happens at each call of the returned writer, before the colour logs, and not
        // when the writer is made.
        if (reset !== undefined) callers.resetCallers(true);
        mapColor(color)(...values);
      };
    },
    /** Caller names are read from the stack only for printing, so there are none. */
    _getStack(_failure?: unknown, _depth = 2, _count = 5) {
      const names: string[] = [];
      return { names, print: () => log(...names) };
    },
    playDemo: () => playDemo(writers),
    initUnwantedRerendersLogging() {},
  };
}

export type DeveloperLogger = ReturnType<typeof createOperations> & {
  /** A logger whose `log` says where its lines come from. */
  register(name: string): DeveloperLogger;
};

function createLogger(log: Write): DeveloperLogger {
  return {
    ...createOperations(log),
    // The label goes after the first value, and the settings go last because
    // `extractLevelFromArgs` looks only there. Since this calls `write` and not the outer `log`,
    // `register('a').register('b')` labels its lines with `b` alone. Operations that call `write`
    // directly, such as `error` and `warn`, carry no label.
    register: (name) =>
      createLogger((first, ...others) =>
        write(first, `[FROM ${name}]`, ...others, new LogSettings({ level: 4 })),
      ),
  };
}

export const Logger = createLogger(write);
