import { omitBy } from 'es-toolkit';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { Logger } from '@/utils/log/logger';
import { convertToDate, type DateInput } from '@/utils/time/dates';
import { getLang } from './language';
import { localesFor } from './serviceLangs';

const FIELDS = ['day', 'month', 'year', 'hour', 'minute', 'second'] as const;
type Field = (typeof FIELDS)[number];

/** A field set to false is left out. */
export type DateOptions = Omit<Intl.DateTimeFormatOptions, Field> & {
  [Name in Field]?: Intl.DateTimeFormatOptions[Name] | false;
};

const DEFAULTS: DateOptions = {
  day: '2-digit',
  month: '2-digit',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
  // `hour12: false` would write midnight as 24:00 in English.
  hourCycle: 'h23',
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

const LETTERS: Record<string, (date: Date) => string | number> = {
  d: (date) => twoDigits(date.getDate()),
  j: (date) => date.getDate(),
  m: (date) => twoDigits(date.getMonth() + 1),
  n: (date) => date.getMonth() + 1,
  y: (date) => twoDigits(date.getFullYear() % 100),
  Y: (date) => date.getFullYear(),
  H: (date) => twoDigits(date.getHours()),
  G: (date) => date.getHours(),
  i: (date) => twoDigits(date.getMinutes()),
  s: (date) => twoDigits(date.getSeconds()),
};

/** Local time by the letters d j m n y Y H G i s; a backslash escapes. An invalid date gives an empty text. */
export function getPHPLikeFormattedDate(date: DateInput, format: string): string {
  try {
    const moment = convertToDate(date);
    const text = format.replace(
      /\\(.?)|./gs,
      (letter, escaped?: string) => escaped ?? String(LETTERS[letter]?.(moment) ?? letter),
    );
    return Number.isNaN(moment.getTime()) ? '' : text;
  } catch (error) {
    // A format that is no text must not break the screen that shows the date.
    Logger.error(error);
    crashReporter.leaveBreadcrumb('getPHPLikeFormattedDate Error:', { error: String(error), date, format });
    return format;
  }
}

function intlOptions(options: DateOptions): Intl.DateTimeFormatOptions {
  const styled = Boolean(options.dateStyle || options.timeStyle);
  const isField = (name: unknown) => FIELDS.some((field) => field === name);
  const dropped = (value: unknown, name: unknown) => isField(name) && (styled || value === false);
  return omitBy({ ...DEFAULTS, ...options }, dropped) as Intl.DateTimeFormatOptions;
}

/** In the language's own format or, given a format text, in that one. An invalid date gives an empty text. */
export function getFormattedDate(
  date: DateInput,
  lang = getLang(),
  options: DateOptions | string = {},
): string {
  if (typeof options === 'string') return getPHPLikeFormattedDate(date, options);
  const moment = convertToDate(date);
  const opts = intlOptions(options);
  const text = Number.isNaN(moment.getTime()) ? '' : moment.toLocaleString(localesFor(lang), opts);
  const intl_info = { available: 'DateTimeFormat' in Intl, text };
  crashReporter.leaveBreadcrumb('getFormattedDate', { date, lang, options, opts, intl_info });
  return text;
}
