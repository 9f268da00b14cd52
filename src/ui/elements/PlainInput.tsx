import type { Ref } from 'react';
import { Keyboard, TextInput, type TextInputProps } from 'react-native';

/** The bare text field, which puts the keyboard away on submit. */
export function PlainInput({ onSubmitEditing, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  return (
    <TextInput
      {...props}
      onSubmitEditing={(event) => {
        onSubmitEditing?.(event);
        Keyboard.dismiss();
      }}
    />
  );
}
