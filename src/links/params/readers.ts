import { camelCase, mapKeys } from 'es-toolkit';
import { ALLOWED_ORIGINS } from '@/config/origins';
import { inertText } from '@/ui/text/inlineLinks';
import { asArray, textOf } from '@/utils/data/conversions';
import { isRecord } from '@/utils/data/typeTests';
import { isAllowedOrigin } from '@/utils/web/origin';

/** Makes a parameter of whatever a link holds in its place, or gives nothing. */
export type Reader<Value> = (given: unknown) => Value | undefined;

const FLAGS = new Map([
  ['1', true],
  ['true', true],
  ['0', false],
  ['false', false],
]);

const matching =
  (form: RegExp): Reader<string> =>
  (given) => {
    const [first] = asArray(given);
    const word = typeof first === 'object' || first === undefined ? '' : String(first);
    return form.test(word) ? word : undefined;
  };

/** An id or a slug: one word that can be neither a path nor markup. */
export const id = matching(/^[^\s<>&/\\?#.][^\s<>&/\\?#]*$/);

export const decimal = matching(/^\d+(\.\d+)?$/);

export const whole: Reader<number> = (given) => {
  const digits = matching(/^\d{1,15}$/)(given);
  return digits === undefined ? undefined : Number(digits);
};

export const flag: Reader<boolean> = (given) => FLAGS.get(id(given) ?? '');

/** A flag as the API takes it. */
export const bit: Reader<0 | 1> = (given) => {
  const isSet = flag(given);
  if (isSet === undefined) return undefined;
  return isSet ? 1 : 0;
};

/** Words to show or search for. A link writes a text with a comma as a list. */
export const plainText: Reader<string> = (given) =>
  inertText(asArray(given).filter(textOf).join(',')) || undefined;

export const textByLanguage: Reader<string | Record<string, string>> = (given) => {
  if (!isRecord(given)) return plainText(given);
  const texts = Object.entries(given).flatMap(([language, value]) => {
    const text = plainText(value);
    return text && /^[a-z]{2}$/.test(language) ? [[language, text] as const] : [];
  });
  return texts.length > 0 ? Object.fromEntries(texts) : undefined;
};

export const shopAddress: Reader<string> = (given) =>
  isAllowedOrigin(given, ALLOWED_ORIGINS) ? textOf(given) : undefined;

export const oneOf =
  <const Word extends string>(...words: Word[]): Reader<Word> =>
  (given) =>
    words.find((word) => word === given);

/** A link writes a list of one as a plain text. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (given) => {
    const items = asArray(given).flatMap((item) => read(item) ?? []);
    return items.length > 0 ? items : undefined;
  };

type Readers = Record<string, Reader<unknown>>;
type Read<Fields extends Readers> = { [Name in keyof Fields]: NonNullable<ReturnType<Fields[Name]>> };

/**
 * Keeps the named members, written in snake or camel case; without a `required` one there is no record.
 * A member that is given but unreadable stays as undefined, which takes back what an earlier link gave a tab.
 */
export function record<Fields extends Readers, Required extends keyof Fields = never>(
  fields: Fields,
  ...required: Required[]
): Reader<Partial<Read<Fields>> & Pick<Read<Fields>, Required>>;
export function record(fields: Readers, ...required: string[]): Reader<object> {
  return (given) => {
    if (!isRecord(given)) return undefined;
    const members = mapKeys(given, (_value, name) => camelCase(name));
    const kept = Object.fromEntries(
      Object.entries(fields)
        .filter(([name]) => Object.hasOwn(members, camelCase(name)))
        .map(([name, read]) => [name, read(members[camelCase(name)])]),
    );
    return required.every((name) => kept[name] !== undefined) ? kept : undefined;
  };
}

/** For a record that needs one of its members, whichever it is. */
export const filled =
  <Value extends object>(read: Reader<Value>): Reader<Value> =>
  (given) => {
    const value = read(given);
    return value && Object.values(value).some((member) => member !== undefined) ? value : undefined;
  };
