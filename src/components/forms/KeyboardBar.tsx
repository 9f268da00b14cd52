import { type PropsWithChildren, useEffect, useState } from 'react';
import { InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';
import { os } from '@/platform/os/os';
import { topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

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
      <View style={[styles.bar, hasAccessory && keyboardShown && styles.hidden]}>{children}</View>
      {hasAccessory && (
        <InputAccessoryView nativeID={accessoryId}>
          <View style={styles.bar}>{children}</View>
        </InputAccessoryView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { ...topLine(palette.light), padding: em(1), backgroundColor: palette.white },
  hidden: { opacity: 0 },
});
