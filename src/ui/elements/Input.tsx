import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { os } from '@/platform/os/os';
import { ElementInput, type InputProps } from './ElementInput';

const START_DELAY = 100;

/**
 * Works around two faults of Android's text field: one that is editable from the start offers no paste menu,
 * and a password field loses its font whenever it is emptied.
 */
export function AndroidInput({ ref, editable = true, onChangeText, ...props }: InputProps) {
  const field = useRef<TextInput>(null);
  const [isPassword] = useState(props.secureTextEntry);
  const [isStarting, setStarting] = useState(editable);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => field.current, []);

  useEffect(() => {
    const timer = isStarting ? setTimeout(() => setStarting(false), START_DELAY) : undefined;
    return () => clearTimeout(timer);
  }, [isStarting]);

  // The toolkit asks for the focus only once, while the field still refuses it.
  useEffect(() => {
    if (props.autoFocus && !isStarting) field.current?.focus();
  }, [props.autoFocus, isStarting]);

  function restoreStyle() {
    if (isPassword) field.current?.setNativeProps({ style: props.inputStyle });
  }
  useEffect(restoreStyle);

  function change(text: string) {
    if (text.length < 2) restoreStyle();
    onChangeText?.(text);
  }

  return <ElementInput {...props} ref={field} editable={editable && !isStarting} onChangeText={change} />;
}

/** A framed text field with an optional label, icons and error line. Its `ref` is the text field. */
export const Input = os.isAndroid && !os.isBrowser ? AndroidInput : ElementInput;
