/*
 * Draws a confirm button at the bottom of the screen and, on iOS outside a browser, a second copy
 * attached to the keyboard. The keyboard's events decide which of the two is seen.
 */
import { useEffect, useState } from 'react';
import { InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { os } from '@/platform/os/os';
import { topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/**
 * A text input shows the bar above its keyboard only if it names this id as its
 * `inputAccessoryViewID`.
 */
export const ACCESSORY_ID = 'vatmodal';

function useKeyboardShown() {
  const [keyboardShown, setKeyboardShown] = useState(false);
  useEffect(() => {
    // React Native sends these two events on iOS only; elsewhere the state stays false and the bar
    // visible.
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

/** At the bottom of the screen, and on an iPhone above the keyboard while that is shown. */
export function ConfirmBar({ onPress }: { onPress: () => void }) {
  const hasAccessory = os.isIOS && !os.isBrowser;
  const keyboardShown = useKeyboardShown();
  const button = <OstrelButton fullWidth upper={false} title="order.fv.modal.confirm" onPress={onPress} />;
  return (
    <>
      <View style={[styles.bar, hasAccessory && keyboardShown && styles.hidden]}>{button}</View>
      {hasAccessory && (
        <InputAccessoryView nativeID={ACCESSORY_ID}>
          <View style={styles.bar}>{button}</View>
        </InputAccessoryView>
      )}
    </>
  );
}

/**
 * Opacity hides the bar but keeps its height, so the layout does not jump with the keyboard.
 */
const styles = StyleSheet.create({
  bar: { ...topLine(palette.light), padding: em(1), backgroundColor: palette.white },
  hidden: { opacity: 0 },
});
