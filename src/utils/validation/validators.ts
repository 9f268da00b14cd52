/*
 * Builds property checks that return an Error or undefined and never throw it themselves. A plain
 * test of a value is wrapped into a validator, then usually made optional and given a required
 * variant. The combinators at the end run such validators on bare values or list items and wrap
 * their verdict in a new one, so everything composes through the same function shape.
 */
import { isNil } from 'es-toolkit';
import { isValidElement } from 'react';
import { isColorText } from '@/utils/color/isColorText';
import {
  type AnyRecord,
  isArray,
  isBoolean,
  isFunction,
  isNumber,
  isRecord,
  isString,
} from '@/utils/data/typeTests';

/** Gives a failure when the named property is not acceptable. For values that the compiler cannot vouch for. */
export type Validator = (props: AnyRecord, propName: string, componentName: string) => Error | undefined;
export type Requirable = Validator & { isRequired: Validator };

function expecting(expected: string, accepts: (value: unknown) => boolean): Validator {
  return (props, name, component) => {
    const value = props[name];
    if (accepts(value)) return undefined;
    return new Error(
      `Invalid prop '${name}' with value '${String(value)}' supplied to '${component}', expected ${expected}.`,
    );
  };
}

const present: Validator = (props, name, component) =>
  isNil(props[name]) ? new Error(`The prop '${name}' is marked as required in '${component}'.`) : undefined;

/**
 * The second validator runs only when the first finds no failure, so its message never hides the
 * first one's.
 */
function both(first: Validator, second: Validator): Validator {
  return (...args) => first(...args) ?? second(...args);
}

/**
 * Adds the variant to the validator passed in and returns that same function. Presence is tested
 * first, so a missing value is reported as required and not as a wrong type.
 */
const requirable = (validator: Validator): Requirable =>
  Object.assign(validator, { isRequired: both(present, validator) });

/**
 * Null and undefined pass before the test runs, so the test itself need not handle them.
 */
const optional = (expected: string, accepts: (value: unknown) => boolean) =>
  requirable(expecting(expected, (value) => isNil(value) || accepts(value)));

/**
 * Wraps a bare value as a one-property record to fit the validator's signature. Only the verdict
 * is used; the message is dropped.
 */
const passes = (validator: Validator, value: unknown) => !validator({ value }, 'value', '');
/**
 * Symbols are ruled out first because Number throws on them. Null and true convert, to 0 and 1,
 * while undefined gives NaN.
 */
const convertsToNumber = (value: unknown) => typeof value !== 'symbol' && !Number.isNaN(Number(value));
const isRenderable = (value: unknown) => isValidElement(value) || isFunction(value);
const isStyle = (value: unknown): boolean =>
  isNil(value) || isRecord(value) || isNumber(value) || (isArray(value) && value.every(isStyle));
/**
 * parseInt drops the fraction, so 2.5 is compared with 2 and fails. Zero passes through the first
 * half, as do null and undefined, which keeps the check optional.
 */
const isWhole = (value: unknown) => !value || value === Number.parseInt(String(value), 10);

const string = optional('a text', isString);
const number = optional('a number', isNumber);
const style = optional('a style', isStyle);

/**
 * Two entries have no required variant, url and range, since both already refuse undefined. Range
 * still takes null, because Number(null) is 0.
 */
const named = {
  string,
  number,
  bool: optional('a flag', isBoolean),
  object: optional('a record', isRecord),
  array: optional('a list', isArray),
  func: optional('a function', isFunction),
  element: optional('an element', isValidElement),
  elementType: optional(
    'an element type',
    (value) =>
      isString(value) ||
      isFunction(value) ||
      (isRecord(value) && '$$typeof' in value && !isValidElement(value)),
  ),
  any: optional('anything', () => true),
  url: both(
    string.isRequired,
    expecting('valid URL', (value) => /^https?:\/\/.{5}/.test(String(value))),
  ),
  style,
  css: style,
  integer: requirable(both(number, expecting('valid Integer', isWhole))),
  numeric: optional('valid numeric value', convertsToNumber),
  range: expecting('valid numeric value', convertsToNumber),
  renderable: optional('an element or a function', isRenderable),
  icon: optional('an icon', (value) => isRenderable(value) || isRecord(value) || isString(value)),
  color: requirable(expecting('valid color', (value) => value === undefined || isColorText(value))),
};

type Choice = Validator | keyof typeof named;

/**
 * One passing choice is enough, and a name stands for the entry in the table above. The result is
 * optional even when a choice is a required validator.
 */
function oneOfType(choices: readonly Choice[]): Requirable {
  return optional('one of the allowed types', (value) =>
    choices.some((choice) => passes(isString(choice) ? named[choice] : choice, value)),
  );
}

function allowing(exception: null | false) {
  return (validator: Validator & { isRequired?: Validator }): Requirable => {
    // The exception skips the inner validator and everything else reaches it:
    // nullOr(array.isRequired) takes null but still refuses undefined.
    const check: Validator = (props, name, component) =>
      props[name] === exception ? undefined : validator(props, name, component);
    // The required variant is the inner validator's own, without the exception. A validator that
    // has none stands in for itself.
    return Object.assign(check, { isRequired: validator.isRequired ?? validator });
  };
}

export const validators = {
  ...named,
  // Matching is strict, without conversion: 1 does not match '1'.
  oneOf: (values: readonly unknown[]) =>
    optional(`one of ${values.join(', ')}`, (value) => values.includes(value)),
  oneOfType,
  // An empty list passes, and so do null items when the item validator is optional.
  arrayOf: (validator: Validator) =>
    optional(
      'a list of the allowed type',
      (value) => isArray(value) && value.every((item) => passes(validator, item)),
    ),
  or: Object.assign((...choices: Choice[]) => oneOfType(choices), {
    // Sits on the factory itself, so or.isRequired('color', integer) takes the choices directly.
    isRequired: (...choices: Choice[]) => oneOfType(choices).isRequired,
  }),
  nullOr: allowing(null),
  falseOr: allowing(false),
};
