/*
 * Chooses the styles of a form, framed by default and underlined when `new` is set, and pairs each
 * with an optional override that comes second and so wins.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

/** Of a field's outer box, its frame and its text, and of the submit area. */
export type FormCss = {
  input_wrapper?: ViewStyle;
  input_inner?: ViewStyle;
  input_txt?: TextStyle;
  submit?: ViewStyle;
};

const framed = css.login.not_new;

export function formCss({ new: underlined, overridenCss }: { new?: boolean; overridenCss?: FormCss }) {
  const set = underlined ? { ...css.login, input_inner: css.login.input } : framed;
  // Overrides count only for the framed look: with `new` set they are dropped, even the one for
  // the submit area.
  const over = underlined ? undefined : overridenCss;
  return {
    input_wrapper: [set.input_wrapper, over?.input_wrapper],
    input_inner: [set.input_inner, over?.input_inner],
    input_txt: [set.input_txt, over?.input_txt],
    placeholderColor: set.input_placeholder.color,
    submit: [framed.submit.btn, over?.submit],
  };
}

export const FIELD_GAP = em(1);
