/*
 * Puts the buttons under the form and hands a second copy to the keyboard accessory. Where
 * accessories exist, the copy under the form takes another style while the keyboard is up.
 */
import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { css } from '@/styles/css';
import { hasAccessories, KeyboardAccessory } from '@/ui/elements/KeyboardAccessory';

type Props = PropsWithChildren<{ accessoryId: string; buttons: ReactNode }>;

const { wrapper, shown } = css.accessory_buttons;

/**
 * Starts as false and follows the keyboard from the next event on. React Native sends the `will`
 * events on iOS, before the keyboard moves.
 */
function useKeyboardShown() {
  const [keyboardShown, setKeyboardShown] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', () => setKeyboardShown(true)),
      Keyboard.addListener('keyboardWillHide', () => setKeyboardShown(false)),
    ];
    // Without this the listeners would outlive the form.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return keyboardShown;
}

/** A form over its buttons. On an iPhone these are also above the keyboard of the fields that name `accessoryId`. */
export function KeyboardBar({ accessoryId, buttons, children }: Props) {
  const keyboardShown = useKeyboardShown();
  return (
    <KeyboardAccessory id={accessoryId} content={<View style={wrapper}>{buttons}</View>}>
      {children}
      <View style={[wrapper, hasAccessories() && keyboardShown && shown]}>{buttons}</View>
    </KeyboardAccessory>
  );
}
