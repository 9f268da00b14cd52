/*
 * Merges outside data into a copy of the defaults and collects a text for each part it refuses.
 * The constructor settles whether the defaults have sections or must be wrapped as one, validation
 * walks the main keys, and a recursive step handles each section. Every level returns its own
 * value and errors, which the level above joins.
 */
import { cloneDeep } from 'es-toolkit';
import { isObject } from '@/utils/data/typeTests';

type Fields = Record<string, unknown>;

/**
 * Looks at own keys only, so a given key such as 'toString' counts as unknown and does not match
 * an inherited member.
 */
const ownValue = (record: Fields, key: string) => (Object.hasOwn(record, key) ? record[key] : undefined);

function typeName(value: unknown) {
  if (Array.isArray(value)) return 'array';
  return value === null ? 'NULL' : typeof value;
}

/**
 * The text must survive a round trip through Number: '12' and '1.5' do, while '012', '1.0' and
 * '12a' do not.
 */
const isNumberText = (value: unknown) =>
  typeof value === 'string' && Number.isFinite(Number(value)) && String(Number(value)) === value;

/**
 * Numbers and number texts stand in for each other in both directions, but nothing is converted: a
 * default of 5 accepts '12', and the result then holds the text '12'.
 */
const fits = (expected: unknown, given: unknown) =>
  typeName(expected) === typeName(given) ||
  (typeof expected === 'number' && isNumberText(given)) ||
  (typeof given === 'number' && isNumberText(expected));

/**
 * Checks outside data against a record of defaults that gives its shape. It never fails: unknown keys are
 * dropped, values of a wrong type give way to the defaults, and each becomes an error line.
 */
export class DataValidator {
  readonly label: string;
  readonly log_label: string;
  /** Flat defaults are validated as the one main key `data`. */
  private readonly wrapped: boolean;
  private readonly defaults: Fields;

  constructor(
    defaults: object,
    { label = '[Data]', log_label = label }: { label?: string; log_label?: string } = {},
  ) {
    this.label = label;
    this.log_label = log_label;
    // Only the first value decides: { a: 1, b: {} } is wrapped, although b is an object.
    this.wrapped = !isObject(Object.values(defaults)[0]);
    // Without wrapping, only the top level is copied. The sections stay shared with the caller's
    // object, which is why results are cloned before they are handed out.
    this.defaults = this.wrapped ? { data: defaults } : { ...defaults };
  }

  validate(data: unknown, withErrors?: false): Fields;
  validate(data: unknown, withErrors: true): [Fields, string[]];
  validate(data: unknown, withErrors = false): Fields | [Fields, string[]] {
    // Main keys absent from the data keep the values of this clone, and callers can change the
    // result without touching the defaults.
    const result = cloneDeep(this.defaults);
    const errors: string[] = [];
    try {
      for (const [key, given] of Object.entries(this.wrapped ? { data } : (data ?? {}))) {
        const defaults = ownValue(this.defaults, key);
        if (defaults === undefined) {
          errors.push(`Main key '${key}' does not exists`);
          continue;
        }
        const checked = this.validateSubData(defaults, given, [key]);
        result[key] = checked.validated;
        errors.push(...checked.errors);
      }
    } catch (failure) {
      // Sections merged before the failure stay in the result, and the remaining ones keep their
      // defaults.
      errors.push(String(failure));
    }
    return withErrors ? [result, errors] : result;
  }

  validateSubData(
    defaults: unknown,
    given: unknown,
    path: string[],
  ): { validated: unknown; errors: string[] } {
    const place = path.join('.');
    // Each level indents the lines it passes up, so the indents add up: an error at a path of
    // three keys gets 8 spaces there and 4 more one level up, 12 in all.
    const indent = '    '.repeat(path.length - 1);
    const outcome = (validated: unknown, errors: string[]) => ({
      validated: cloneDeep(validated),
      errors: errors.map((line) => indent + line),
    });

    if (!isObject(defaults)) {
      return outcome(defaults, [`'${place}' is an object, but it shouldn't be`]);
    }
    if (!isObject(given)) return outcome(defaults, [`'${place}' should be an object, but it isn't`]);
    if (Array.isArray(defaults)) {
      // A given list replaces the default list whole. Its elements are not checked.
      return Array.isArray(given)
        ? outcome(given, [])
        : outcome(defaults, [`'${place}' is an object, but it shouldn't be`]);
    }

    const validated = { ...defaults };
    const errors: string[] = [];
    for (const [key, value] of Object.entries(given)) {
      const expected = ownValue(defaults, key);
      if (expected === undefined) {
        errors.push(`key '${key}' in '${place}' does not exists`);
      } else if (typeName(expected) === 'object') {
        // The recursion starts from the section's own defaults, so a partial record keeps its
        // missing keys, and a value such as null brings back the whole section.
        const deeper = this.validateSubData(expected, value, [...path, key]);
        validated[key] = deeper.validated;
        errors.push(...deeper.errors);
      } else if (fits(expected, value)) {
        validated[key] = value;
      } else {
        errors.push(
          `value type for '${key}' in '${place}' should be ${typeName(expected)}, ${typeName(value)} given`,
        );
      }
    }
    return outcome(validated, errors);
  }
}
