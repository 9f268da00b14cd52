import { number as validateCardNumber } from 'card-validator';
import { validatePhoneNumber } from '@/components/forms/phone/phoneNumbers';
import type {
  FailureKind,
  FormFieldDefinition,
  FormInputs,
  FormValue,
  FormValues,
} from '@/components/forms/types';
import { _, translateDynamic } from '@/i18n/translate';

type Failure = [kind: FailureKind, limit?: number];

/** Characters, an at sign, characters, a full stop, characters; found without backtracking. */
function holdsEmail(text: string) {
  const at = text.indexOf('@', 1);
  return at > 0 && text.slice(at + 2, -1).includes('.');
}

/** Every rule that the value breaks. Throws at a rule that cannot be applied to it. */
function* failuresOf(field: FormFieldDefinition, value: FormValue | undefined): Generator<Failure> {
  const { pattern, min_length = 0, max_length = 0 } = field;
  function text() {
    if (typeof value !== 'string') throw new TypeError('The rule needs a text');
    return value;
  }
  const hasLength = value === undefined || typeof value === 'string';

  if (field.required && !value) yield ['empty'];
  if (field.is_email && !holdsEmail(text())) yield ['invalid'];
  if (pattern && !new RegExp(pattern).test(text())) yield ['invalid'];
  if (hasLength && min_length > 0 && text().length < min_length) yield ['min_length', min_length];
  if (hasLength && max_length > 0 && text().length > max_length) yield ['max_length', max_length];
  if (
    field.type === 'phone' &&
    typeof value === 'object' &&
    !validatePhoneNumber(value.number, value.country_id)
  )
    yield ['invalid'];
  if (field.autoReplace === 'credit-card' && !validateCardNumber(text()).isValid) yield ['invalid'];
}

/** Checks values against their definitions, and keeps the result of its last run. */
export class FormValidator {
  /** A check that broke has no field. */
  private found: { name?: string; message: string }[] = [];

  validate(definitions: FormInputs, values: FormValues) {
    this.found = [];
    for (const [name, field] of Object.entries(definitions)) {
      const nameText = (field.label || field.placeholder || name).toLowerCase();
      try {
        for (const [kind, limit] of failuresOf(field, values[name])) {
          const key = field[`msg_${kind}`] ?? `form.error.${kind}`;
          this.found.push({ name, message: translateDynamic(key, limit ? [nameText, limit] : [nameText]) });
        }
      } catch {
        this.found.push({ message: _('form.has_errors') });
      }
    }
  }

  /** Without arguments, the verdict of the last run. */
  isValid(definitions?: FormInputs, values?: FormValues) {
    if (definitions && values) this.validate(definitions, values);
    return this.found.length === 0;
  }

  /** Each message once. */
  getErrors(): string[] | undefined;
  getErrors(separator: string): string;
  getErrors(separator?: string) {
    const errors = [...new Set(this.found.map(({ message }) => message))];
    if (separator !== undefined) return errors.join(separator);
    return errors.length > 0 ? errors : undefined;
  }

  /** A name for every broken rule. */
  getInvalidKeys() {
    return this.found.flatMap(({ name }) => name ?? []);
  }

  getFirstError(name: string) {
    return this.found.find((failure) => failure.name === name)?.message;
  }
}
