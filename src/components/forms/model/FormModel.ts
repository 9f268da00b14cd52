/*
 * Holds the state of one form and carries out what its controls and its screen ask for.
 * Definitions become groups and fields once, in the constructor; later props reach the model
 * through `receive`. A change is cleaned, stored through `update`, which tells the subscribers of
 * `changed`, and then reported to `onSave`. A submit validates first, then locks the form and
 * calls the handler. Two timers run beside this: one delays the save after a blur, the other
 * delays the signal that a submit was refused.
 */
import { isEqual, keyBy, noop } from 'es-toolkit';
import type { OstrelInputHandle } from '@/components/forms/controls/OstrelInput';
import type { FormHandle, FormProps, ShowMode } from '@/components/forms/formProps';
import { phoneRules, regionOfNumber } from '@/components/forms/phone/phoneNumbers';
import type { FormValue, FormValues, HeldValue, InitialValue } from '@/components/forms/types';
import { getCountry } from '@/i18n/language';
import { createSignal } from '@/utils/async/emitter';
import { Logger } from '@/utils/log/logger';
import { cleanText } from './cleanText';
import { FormValidator } from './FormValidator';
import { buildGroups, type Field, type Group, initialValueOf } from './fields';

const SAVE_ON_BLUR_DELAY = 250;

type FormState = {
  values: Record<string, HeldValue>;
  error?: string;
  submitting: boolean;
  /** The field that has the focus. */
  focused?: string;
  invalid_fields: string[];
  barcode_reader_open_for?: string;
};

class PhoneNumber {
  constructor(
    readonly number: string,
    readonly country_id: string,
  ) {}
  /**
   * Lets code that treats the value as text still get the full number.
   */
  toString() {
    return this.number;
  }
}

/** The values and the rules of one form. Every operation takes effect at once, before the next drawing. */
export class FormModel implements FormHandle {
  readonly groups: Group[];
  readonly fields: Field[];
  readonly validator = new FormValidator();
  readonly changed = createSignal();
  /** A submit was refused, and the reason has been drawn. */
  readonly refused = createSignal();
  /** The mounted controls that can take the focus. */
  readonly controls = new Map<string, OstrelInputHandle | null>();
  /** The field that gets the focus when the form is shown. */
  readonly autoFocused?: Field;
  state: FormState;

  private readonly byName: Record<string, Field>;
  private readonly initialValues: FormState['values'];
  private saveTimer?: ReturnType<typeof setTimeout>;
  private refusalTimer?: ReturnType<typeof setTimeout>;

  constructor(private props: FormProps) {
    this.groups = buildGroups(props.inputs);
    this.fields = this.groups.flatMap(({ members }) => members);
    // Names are unique here, because `buildGroups` drops a repeated one.
    this.byName = keyBy(this.fields, ({ name }) => name);
    const values = Object.fromEntries(
      this.fields.map((field) => [field.name, initialValueOf(field, props.initialVals?.[field.name])]),
    );
    this.initialValues = values;
    this.state = { values, submitting: Boolean(props.disabled), invalid_fields: [] };
    // The first field that starts out empty: with `login` filled in and `pass` not, it is `pass`.
    // An unchecked checkbox counts as empty too.
    this.autoFocused = props.autoFocus ? this.fields.find(({ name }) => !values[name]) : undefined;
  }

  receive(props: FormProps) {
    const disabledChanged = Boolean(props.disabled) !== Boolean(this.props.disabled);
    if (props.error && props.error !== this.props.error) this.announceRefusal();
    this.props = props;
    // An error goes before a change of `disabled`: when both arrive together, the form ends up
    // unlocked.
    if (props.error) this.update({ error: props.error, submitting: false });
    else if (disabledChanged) this.update({ submitting: Boolean(props.disabled) });
  }

  /** A save that is still waiting runs now, so that nothing typed is lost. */
  close() {
    clearTimeout(this.refusalTimer);
    if (this.saveTimer !== undefined) this.saveIfLeft();
  }

  get hasPhone() {
    return this.fields.some(({ type }) => type === 'phone');
  }

  textOf(name: string) {
    const value = this.state.values[name];
    return typeof value === 'string' ? value : '';
  }

  /**
   * The region stored under the companion name wins, then the one read from the initial number,
   * then the app's country. With no companion value, an initial '+4915123456789' gives 'DE'. The
   * companion needs no field of its own, since `store` accepts other names and
   * `getInputKeyValuePairs` hands out only fields.
   */
  regionOf(name: string) {
    return (
      this.textOf(`${name}_country_id`) ||
      regionOfNumber(String(this.initialValues[name])) ||
      getCountry() ||
      ''
    );
  }

  fieldAfter({ name }: Field) {
    return this.fields[this.fields.findIndex((field) => field.name === name) + 1];
  }

  getInputKeyValuePairs(): FormValues {
    const handedOut = ({ name, type }: Field): FormValue => {
      const held = this.state.values[name] ?? '';
      if (type === 'checkbox') return Boolean(held);
      // An empty phone stays an empty string, which the validator's phone rule skips, so an
      // optional phone may be left out.
      return type === 'phone' && held ? new PhoneNumber(String(held), this.regionOf(name)) : held;
    };
    return Object.fromEntries(this.fields.map((field) => [field.name, handedOut(field)]));
  }

  saveInputData(name: string, value?: InitialValue, isDeleting = false) {
    this.change(name, cleanText(this.byName[name], value, isDeleting));
  }

  silentUpdateInputValue(name: string, value?: InitialValue, done?: () => void) {
    // Neither calls `onSave` nor takes the focus from other fields. The new value is already in
    // the state when `done` runs.
    this.store(name, cleanText(this.byName[name], value));
    done?.();
  }

  toggleInputValue(name: string) {
    // Goes past `cleanText`, which would turn the boolean into text.
    this.change(name, !this.state.values[name]);
  }

  /**
   * With `false` it only gives the verdict and leaves the state alone. Otherwise it also marks the
   * invalid fields, and the messages go into `error` for `true` or to the function given.
   */
  isValid(show: ShowMode = true) {
    if (this.props.doNotValidate) return true;
    const passes = this.validator.isValid(this.byName, this.getInputKeyValuePairs());
    if (show === false) return passes;

    const messages = this.validator.getErrors();
    this.update({ invalid_fields: this.validator.getInvalidKeys() });
    if (messages && show === true) this.update({ error: messages.join('\n') });
    else if (messages && show !== true) show(messages);
    return passes;
  }

  canSubmit() {
    return this.isValid(false);
  }

  submit() {
    // Phone numbers are judged by rules that load on demand, so the submit waits for them. A
    // failed load is logged and the submit goes on.
    if (this.hasPhone && !phoneRules.get())
      phoneRules
        .load()
        .catch(Logger.error)
        .then(() => this.submitNow());
    else this.submitNow();
  }

  cancel() {
    this.update({ submitting: false, error: undefined });
    this.props.onCancel?.();
  }

  focus() {
    if (this.fields[0]) this.focusInput(this.fields[0].name);
  }

  focusInput(name: string) {
    this.controls.get(name)?.focus();
  }

  blur() {
    this.noteFocus(undefined);
  }

  blurOthers(except?: string) {
    for (const [name, control] of this.controls) {
      if (name !== except && control?.isFocused()) control.blur();
    }
  }

  isFocused() {
    return this.state.focused !== undefined;
  }

  /** The field that has the focus now, if any. */
  noteFocus(name: string | undefined) {
    this.update({ focused: name });
    clearTimeout(this.saveTimer);
    // Moving between fields restarts the wait, and the focus is looked at only when it ends: after
    // going from `login` to `pass` the form still has the focus, so nothing is saved.
    this.saveTimer = this.props.saveOnBlur && setTimeout(() => this.saveIfLeft(), SAVE_ON_BLUR_DELAY);
    if (name === undefined && this.props.validateOnBlur) this.isValid();
  }

  /** The next field may have announced its focus already. */
  noteBlur(name: string) {
    const { focused } = this.state;
    // When another field already has the focus, clearing it here would make the form look left and
    // let the save run. Validation on blur happens in both branches, in the first through
    // `noteFocus`.
    if (focused === undefined || focused === name) this.noteFocus(undefined);
    else if (this.props.validateOnBlur) this.isValid();
  }

  toggleBarcodeReader(field: Field) {
    const opens = this.state.barcode_reader_open_for !== field.name;
    this.update({ barcode_reader_open_for: opens ? field.name : undefined });
    (opens ? field.onScannerOpen : field.onScannerClose)?.();
  }

  readBarcode(code: string) {
    const field = this.fields.find(({ name }) => name === this.state.barcode_reader_open_for);
    if (!field) return;
    // Has to run while the reader is still open for this field, since that is what makes the
    // toggle close it.
    this.toggleBarcodeReader(field);
    this.saveInputData(field.name, code);
  }

  private submitNow() {
    const { onSubmit, dontSubmit, dontHideSubmitButton } = this.props;
    // `noop` marks the invalid fields but drops the messages, which the update below sets together
    // with the unlocking.
    if (!this.isValid(noop)) {
      // Only a required field without a value draws the focus; a filled one that breaks another
      // rule does not.
      const empty = this.fields.find(({ name, required }) => required && !this.state.values[name]);
      this.update({ submitting: false, error: this.validator.getErrors('\n') });
      this.announceRefusal(empty);
      return;
    }
    if (this.state.submitting || !onSubmit) return;
    // With `dontSubmit` the form is never locked: the handler runs only if the button is kept, and
    // its failure callback does nothing.
    if (!dontSubmit) this.send(onSubmit);
    else if (dontHideSubmitButton) onSubmit(this.getInputKeyValuePairs(), noop);
  }

  /** The focus goes first, since it may scroll the screen too. */
  private announceRefusal(toFocus?: Field) {
    clearTimeout(this.refusalTimer);
    // The delay lets the caller finish first: `receive` announces the refusal before it stores the
    // error.
    this.refusalTimer = setTimeout(() => {
      if (toFocus) this.focusInput(toFocus.name);
      this.refused.emit();
    }, 0);
  }

  private async send(onSubmit: NonNullable<FormProps['onSubmit']>) {
    // Also handed to the submit handler. Called without a message, it unlocks the form and clears
    // the error without announcing a refusal.
    const fail = (error?: string) => {
      this.update({ submitting: false, error });
      if (error) this.announceRefusal();
      this.props.onError?.();
    };
    // Locked before the handler is called, so a second submit in the same turn is already ignored.
    this.update({ submitting: true, error: undefined });
    try {
      // A handler that succeeds leaves the form locked until `cancel`, `fail` or new props unlock
      // it.
      await onSubmit(this.getInputKeyValuePairs(), fail);
    } catch (error) {
      Logger.error(error);
      fail(typeof error === 'string' ? error : 'alerts.general_error');
    }
  }

  private saveIfLeft() {
    clearTimeout(this.saveTimer);
    // Tells `close` that no save is waiting, so the same blur is not saved twice.
    this.saveTimer = undefined;
    if (!this.isFocused()) this.props.saveOnBlur?.(this.getInputKeyValuePairs());
  }

  private change(name: string, value: HeldValue) {
    // Read before storing, since `onSave` gets the old value as well.
    const previous = this.state.values[name] ?? '';
    this.blurOthers(name);
    this.store(name, value);
    this.props.onSave?.(name, value, previous);
  }

  private store(name: string, value: HeldValue) {
    this.update({ values: { ...this.state.values, [name]: value } });
  }

  private update(changes: Partial<FormState>) {
    const next = { ...this.state, ...changes };
    // Compared by content, so an equal state neither replaces the object nor redraws. The hook
    // tells a change by the identity of `state`, so changing it in place would go unnoticed.
    if (isEqual(next, this.state)) return;
    this.state = next;
    this.changed.emit();
  }
}
