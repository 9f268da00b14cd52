/*
 * Holds the logging operations that take free values; most of them end in `write`, which appends
 * one entry. `createWriters` receives the `log` of one logger, and the operations that go through
 * it, such as `withLevel` and `logbox`, pick up whatever that `log` adds, for example a label.
 * Those that use `write` directly do not. The `announcers` do more than append: one repeats its
 * message on timers, the other shows a toast.
 */
import { type AnyRecord, isFunction, isObject, isRecord, isString } from '@/utils/data/typeTests';
import { toastPort } from '@/utils/ports/toastPort';
import { redact } from '@/utils/secrets/redact';
import { appendLog } from './buffer';
import { clog, colorsByName, isColorLog } from './clog';
import { buildPrettyMessage, dump2 } from './dump';
import { LogSettings } from './settings';

export type Write = (...values: unknown[]) => void;

const REPEAT_DELAYS_MS = [0, 500, 1000, 1500, 2000];

export const write: Write = (...args) => {
  appendLog({ args });
};

/**
 * A record counts as options only with a truthy `CLOG_ARGS`; other records are ordinary values to
 * show.
 */
const boolOptions = (value: unknown) => (isRecord(value) && value.CLOG_ARGS ? value : undefined);

function bool(value: unknown, ...values: unknown[]) {
  const shown = values.filter((item) => !boolOptions(item));
  const [first] = shown;
  // A leading text that ends in a question mark is taken out of `shown` and becomes the default
  // glue: `bool(0, 'online?', 'wifi')` logs 'FALSE' with ['wifi'] as values and 'online?' as glue.
  // `filter` made a new list, so `values` is unchanged.
  const question = isString(first) && first.endsWith('?') ? shown.shift() : '=?';
  const given = values.map(boolOptions).find(Boolean);
  // If `CLOG_ARGS` is itself a record, its members override those beside it.
  const options: AnyRecord = { ...given, ...(isRecord(given?.CLOG_ARGS) ? given.CLOG_ARGS : {}) };
  const { lvl = 3, reversed = true, glue = question } = options;
  const color = value ? clog.green : clog.red;
  write(value ? 'TRUE' : 'FALSE', color, color, shown, lvl, reversed, glue);
}

function boolLog(value: unknown, whenTrue?: unknown, whenFalse?: unknown) {
  const action = value ? whenTrue : whenFalse;
  // A function is run in place of logging; anything else, undefined included, is passed to `bool`
  // as the value to show.
  if (isFunction(action)) action();
  else bool(value, action, { CLOG_ARGS: true, lvl: 6 });
}

function printObjProp(
  record: unknown = { sample_prop: 'sample_value' },
  name = 'sample_prop',
  colors: unknown[] = [clog.dark, clog.light],
) {
  if (isObject(record) && Object.hasOwn(record, name)) {
    // The value is redacted inside a record under its own name, because the pair that gets logged
    // no longer has that name as a key to judge by.
    write([name, redact({ [name]: record[name] })[name]], colors, 2, true);
  } else write(`Given obj has no own property named '${name}'`, record);
}

function veryImportantLog(...args: unknown[]) {
  const [first] = args;
  // The first argument may choose the colour, as a name or as a colour log, and is then dropped
  // from the values. Otherwise the colour is `important` and the first argument is logged with the
  // rest.
  const chosen = isString(first) ? colorsByName.get(first) : first;
  const color = isColorLog(chosen) ? chosen : clog.important;
  const values = redact(color === chosen ? args.slice(1) : args);
  write(buildPrettyMessage(dump2(values)));
  // The values were redacted above, so the box and the repeats show the same text. Even the repeat
  // with delay 0 runs after the current call has returned.
  REPEAT_DELAYS_MS.forEach((delay, count) => {
    setTimeout(() => color(`#${count} repeating log for: ${values.join(', ')}`), delay);
  });
}

/** The operations that take free values. No build prints, so most are one and the same append. */
export function createWriters(log: Write) {
  function withLevel(level: number): LogSettings;
  function withLevel(level: number, ...values: unknown[]): void;
  // Without values this only makes the settings, to be passed on as a last argument:
  // `withLevel(3)` has level 3. With values it logs them one level higher, so `withLevel(3, 'a')`
  // ends its entry with level 4.
  function withLevel(level: number, ...values: unknown[]) {
    if (values.length === 0) return new LogSettings({ level });
    return log(...values, new LogSettings({ level: level + 1 }));
  }

  const essaSito: Write = (...values) => withLevel(3, 'essa sito', ...values);

  return {
    log,
    logN: write,
    prettyPrint: write,
    prettyLog: write,
    prettyWarn: write,
    prettyError: write,
    prettyDumpLog: write,
    debug: write,
    trace: write,
    depreceated: write,
    doublePrint: write,
    multiPrint: write,
    logStack: write,
    oldDumpObj: write,
    oldDumpLog: write,
    _getCallerName: write,
    // Values after the third are dropped.
    warn: (...values: unknown[]) => write(...values.slice(0, 3)),
    error: write,
    dumpLog: write,
    bool,
    boolLog,
    logbox: log,
    withLogbox(...values: unknown[]) {
      log(...values);
      withLevel(4, ...values);
    },
    withLevel,
    essaSito,
    essa: essaSito,
    sito: essaSito,
    hejka: (...values: unknown[]) => withLevel(3, 'hejka', ...values),
    logDouble(label: unknown, ...values: unknown[]) {
      write(3);
      clog.light(`() %c ${label}`, ...values);
    },
    printObjProp,
  };
}

export const announcers = {
  veryImportantLog,
  errorToast(failure: unknown) {
    // Without a provided toast nothing is shown, but the failure is still written.
    toastPort.peek()?.(String(failure));
    write(failure);
  },
};
