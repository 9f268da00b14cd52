/*
 * Puts the same button in two places, the keyboard accessory and the space below the values.
 * Keyboard events set a height; while it is above zero the lower copy turns invisible but still
 * takes up its room.
 */
import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { hasAccessories, KeyboardAccessory } from '@/ui/elements/KeyboardAccessory';

export const ACCESSORY_ID = 'filtersSelectScreenAccessoryViewID';

/** The values over the submit button. On iOS it moves onto the keyboard, and its place makes room for both. */
export function SubmitBar({ button, children }: PropsWithChildren<{ button: ReactNode }>) {
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useEffect(() => {
    // Without accessories no listener is set, so the height stays 0 and the button below the
    // values stays visible.
    if (!hasAccessories()) return;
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
    <KeyboardAccessory id={ACCESSORY_ID} content={button}>
      {children}
      <View style={keyboardHeight > 0 && { marginTop: keyboardHeight, opacity: 0 }}>{button}</View>
    </KeyboardAccessory>
  );
}
