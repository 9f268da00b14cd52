/*
 * Holds a prompt's text and its error, and lets the owner reach both through a ref. Typing and
 * submitting each clear the error before the caller hears of them, so an error that the caller
 * sets in answer to a submit is not wiped by that same submit. The default value is read at the
 * first render alone.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { OstrelInput, type OstrelInputHandle } from '@/components/forms/controls/OstrelInput';
import { css } from '@/styles/css';
import type { ModalInputProps } from './types';

/** The text field of a prompt, under its error. */
export function ModalInput({ ref, defaultValue = '', onSubmit, onChangeText, ...props }: ModalInputProps) {
  const [value, setValue] = useState(defaultValue);
  const [error, setError] = useState<string>();
  const field = useRef<OstrelInputHandle>(null);
  const look = css.login.not_new;

  // With no dependency list the handle is rebuilt on each render, so `getValue` answers the text
  // last rendered and not the first one.
  useImperativeHandle(ref, () => ({
    getValue: () => value,
    setError,
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
  }));

  return (
    <>
      {error ? (
        <OstrelText role="alert" p5 error translated>
          {error}
        </OstrelText>
      ) : null}
      <OstrelInput
        autoFocus
        containerStyle={[look.input, look.input_wrapper]}
        inputContainerStyle={look.input_inner}
        inputStyle={look.input_txt}
        underlineColorAndroid="transparent"
        returnKeyType="done"
        submitBehavior="submit"
        {...props}
        ref={field}
        value={value}
        onChangeText={(text) => {
          setValue(text);
          setError(undefined);
          onChangeText?.(text);
        }}
        onSubmitEditing={() => {
          setError(undefined);
          onSubmit?.(value);
        }}
      />
    </>
  );
}
