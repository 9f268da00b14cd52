import { type ReactNode, useEffect, useState } from 'react';
import { InputAccessoryView, Keyboard, View } from 'react-native';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

export const ACCESSORY_ID = 'filtersSelectScreenAccessoryViewID';

/** A browser has no keyboard of its own to ride on, whichever paths it takes. */
const ridesOnKeyboard = os.isIOS && !os.isBrowser;

/** The submit button under the values. On iOS it moves onto the keyboard, and its place makes room for both. */
export function SubmitBar({ children }: { children: ReactNode }) {
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useEffect(() => {
    if (!ridesOnKeyboard) return;
    const listeners = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) =>
        setKeyboardHeight(Math.max(0, endCoordinates.height - css.bottom_bar_height - em(5.5))),
      ),
      Keyboard.addListener('keyboardWillHide', () => setKeyboardHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return (
    <>
      <View style={keyboardHeight > 0 && { marginTop: keyboardHeight, opacity: 0 }}>{children}</View>
      {ridesOnKeyboard && <InputAccessoryView nativeID={ACCESSORY_ID}>{children}</InputAccessoryView>}
    </>
  );
}
