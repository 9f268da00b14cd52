/*
 * Exercises `FormModel` without drawing anything: each test builds a form through `formOf`, calls
 * its methods as a screen would, and checks its state, its values or the calls that reach the
 * handlers. The phone rules are loaded once for all tests. Timers are faked, so a delayed save
 * runs only when a test moves the clock or closes the form.
 */
import type { FormProps } from '@/components/forms/formProps';
import { inputs, withAttributes } from '@/components/forms/inputs';
import { phoneRules } from '@/components/forms/phone/phoneNumbers';
import { FormModel } from './FormModel';

const filled = { inputs: inputs.login, initialVals: { login: 'ada@mail.example', pass: 'secret' } };
const formOf = (props: Partial<FormProps>) => new FormModel({ ...filled, ...props });

beforeAll(() => phoneRules.load());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('initial values are read by kind, and never mark the shared definitions', () => {
  const form = formOf({
    inputs: withAttributes(inputs.account, { sex_id: { value: 1 }, first_name: { value: 'Ada' } }),
    initialVals: { first_name: 'Ewa', last_name: 'Nowak', phone: '+4915123456789', newsletter_confirm: 1 },
  });
  const values = form.getInputKeyValuePairs();
  // A definition's own `value` wins over `initialVals`, hence Ada and not Ewa, and the number 1
  // for `sex_id` finds the choice with the key '1'.
  expect(values).toEqual({
    first_name: 'Ada',
    last_name: 'Nowak',
    country_id: '',
    phone: { number: '+4915123456789', country_id: 'DE' },
    sex_id: '1',
    newsletter_confirm: true,
  });
  expect(String(values.phone)).toBe('+4915123456789');
  expect(formOf({ inputs: inputs.account }).getInputKeyValuePairs()).toMatchObject({
    sex_id: '2',
    phone: '',
  });
});

test('a change is cleaned and reported, a silent one only cleaned', () => {
  const onSave = jest.fn();
  const form = formOf({
    inputs: { iban: { autoCapitalize: 'characters', autoReplace: ['\\s', '', 'g'] } },
    onSave,
  });
  form.silentUpdateInputValue('iban', 'de 1');
  // The silent change stored 'DE1' without a call, so it shows up here only as the previous value.
  form.saveInputData('iban', 'pl 61 10');
  expect(onSave.mock.calls).toEqual([['iban', 'PL6110', 'DE1']]);
});

test.each<[string, (form: FormModel) => void]>([
  ['cancel', (form) => form.cancel()],
  ['an incoming error', (form) => form.receive({ ...filled, error: 'Refused' })],
  ['the end of `disabled`', (form) => [true, false].map((disabled) => form.receive({ ...filled, disabled }))],
])('a submitted form ignores further submits until %s', (_name, unlock) => {
  const onSubmit = jest.fn();
  const form = formOf({ onSubmit });
  form.submit();
  form.submit();
  // The handler has returned, yet the form stays locked: success alone does not unlock it.
  expect([onSubmit.mock.calls.length, form.state.submitting]).toEqual([1, true]);
  unlock(form);
  expect(form.state.submitting).toBe(false);
});

test('a submit handler that fails unlocks the form', async () => {
  const form = formOf({ onSubmit: () => Promise.reject('api.error.offline') });
  form.submit();
  await jest.runAllTimersAsync();
  expect(form.state).toMatchObject({ submitting: false, error: 'api.error.offline' });
});

test.each([
  [false, 0],
  [true, 1],
])('with dontSubmit and the button kept: %s, the handler runs %i times', (dontHideSubmitButton, calls) => {
  const onSubmit = jest.fn();
  const form = formOf({ dontSubmit: true, dontHideSubmitButton, onSubmit });
  form.submit();
  expect([onSubmit.mock.calls.length, form.state.submitting]).toEqual([calls, false]);
});

test('values are saved once the focus has left for good, even if the form closes first', () => {
  const saveOnBlur = jest.fn();
  const form = formOf({ saveOnBlur });
  form.noteFocus('login');
  form.noteFocus('pass');
  form.noteBlur('login');
  // The timer does run out here, but `pass` holds the focus by then, so nothing is saved.
  jest.advanceTimersByTime(1000);
  expect(saveOnBlur).not.toHaveBeenCalled();

  form.noteBlur('pass');
  jest.advanceTimersByTime(250);
  expect(saveOnBlur.mock.calls).toEqual([[filled.initialVals]]);

  form.blur();
  // Closing saves at once and stops the timer started by `blur`, so the last second adds no third
  // call.
  form.close();
  jest.advanceTimersByTime(1000);
  expect(saveOnBlur).toHaveBeenCalledTimes(2);
});
