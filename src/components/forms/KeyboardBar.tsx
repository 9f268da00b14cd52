import { type PropsWithChildren, useEffect, useState } from 'react';
import { InputAccessoryView, Keyboard, View } from 'react-native';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';

const { wrapper, shown } = css.accessory_buttons;

function useKeyboardShown() {
  const [keyboardShown, setKeyboardShown] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', () => setKeyboardShown(true)),
      Keyboard.addListener('keyboardWillHide', () => setKeyboardShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return keyboardShown;
}

/** A form's buttons: at the bottom of the screen, and on an iPhone above the keyboard of the fields that name `accessoryId`. */
export function KeyboardBar({ accessoryId, children }: PropsWithChildren<{ accessoryId: string }>) {
  const hasAccessory = os.isIOS && !os.isBrowser;
  const keyboardShown = useKeyboardShown();
  return (
    <>
      <View style={[wrapper, hasAccessory && keyboardShown && shown]}>{children}</View>
      {hasAccessory && (
        <InputAccessoryView nativeID={accessoryId}>
          <View style={wrapper}>{children}</View>
        </InputAccessoryView>
      )}
    </>
  );
}
