/*
 * Runs `FormValidator` over one field called `it` and compares the verdict, the distinct messages
 * and the number of broken rules. A second test checks which names `getValidKeys` finds for a
 * form.
 */
import { getValidKeys, inputs } from '@/components/forms/inputs';
import { phoneRules } from '@/components/forms/phone/phoneNumbers';
import type { FormFieldDefinition, FormValue } from '@/components/forms/types';
import { FormValidator } from './FormValidator';

beforeAll(() => phoneRules.load());

/**
 * The label is given as 'It'; messages carry it in lower case.
 */
const REQUIRED = "The field 'it' is required";
const INVALID = "Invalid value in a 'it' field";

// Each row holds a definition, a value, the messages expected (undefined for a pass) and the count
// of broken rules. The count can exceed the messages, as '4242' breaks two rules with the same
// text. It is 0 beside a message when a rule could not be applied, as with a pattern on `true`.
test.each<[FormFieldDefinition, FormValue | undefined, string[] | undefined, number]>([
  [{ required: true, is_email: true }, '', [REQUIRED, INVALID], 2],
  [{ is_email: true }, 'a.b@c', [INVALID], 1],
  [{ is_email: true }, 'a@.c', [INVALID], 1],
  [{ is_email: true }, 'a@b.c', undefined, 0],
  [{ min_length: 3 }, 'ab', ["The minimum length of field 'it' is '3' characters"], 1],
  [{ max_length: 2 }, 'abc', ["The maximum length of field 'it' is '2' characters"], 1],
  [{ min_length: 3 }, true, undefined, 0],
  [{ type: 'phone' }, '', undefined, 0],
  [{ type: 'phone' }, { number: '+48600100200', country_id: 'PL' }, undefined, 0],
  [{ type: 'phone' }, { number: '+34922123456', country_id: 'IC' }, undefined, 0],
  [{ type: 'phone' }, { number: '+48100100200', country_id: 'PL' }, [INVALID], 1],
  [inputs.pay_card.number, '4242 4242 4242 4242', undefined, 0],
  [inputs.pay_card.number, '4242 4242 4242 4243', [INVALID], 1],
  [inputs.pay_card.number, '4242', [INVALID], 2],
  [{ pattern: '^a' }, true, ['The form contains errors'], 0],
  [{ max_length: 1 }, undefined, ['The form contains errors'], 0],
])('case %#: a value is judged by every rule of its field', (field, value, errors, brokenRules) => {
  const validator = new FormValidator();
  // An undefined value leaves the name out altogether, which is not the same as an empty string: a
  // length rule then throws.
  const passes = validator.isValid(
    { it: { ...field, label: 'It' } },
    value === undefined ? {} : { it: value },
  );
  expect([passes, validator.getErrors(), validator.getInvalidKeys().length]).toEqual([
    !errors,
    errors,
    brokenRules,
  ]);
});

test('the keys of a form are its fields and the members of its groups', () => {
  expect(getValidKeys('pay_card')).toEqual(['owner', 'number', 'month', 'year', 'cvv', 'agreement_rules']);
  // This form is in `inputs` but not among the base forms, and only those are found by name.
  expect(getValidKeys('reset_pass')).toEqual([]);
});
