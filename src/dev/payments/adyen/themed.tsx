/*
 * Wraps a page, a text and an input so that the demo screens follow the device's light or dark
 * scheme. Each reads its colours through useScheme while rendering, so a change of scheme redraws
 * it.
 */
import {
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextProps,
  useColorScheme,
  View,
  type ViewProps,
} from 'react-native';
import { css } from '@/styles/css';
import { fontFamilyBook } from '@/styles/fonts';
import { em } from '@/styles/units';

/**
 * Both palettes need the same keys, because the components read them by name from whichever is
 * active.
 */
const LIGHT = { page: 'white', text: 'black', field: 'lightgrey', hint: 'dimgrey' };
const DARK = { page: 'black', text: 'white', field: 'grey', hint: 'lightgrey' };

/**
 * A device that reports no preference gets the light palette.
 */
const useScheme = () => (useColorScheme() === 'dark' ? DARK : LIGHT);

export function DemoPage({ centred, children }: Pick<ViewProps, 'children'> & { centred?: boolean }) {
  const backgroundColor = useScheme().page;
  return <View style={[css.flex1, { backgroundColor }, centred && styles.centred]}>{children}</View>;
}

export function DemoText({ style, ...props }: TextProps) {
  return <Text {...props} style={[css.p3, { fontFamily: fontFamilyBook, color: useScheme().text }, style]} />;
}

/**
 * The hint colour stands before the spread, so a caller can replace it. The caller's style is
 * merged last and wins over the themed colours.
 */
export function DemoField({ style, ...props }: TextInputProps) {
  const { text, field, hint } = useScheme();
  return (
    <TextInput
      placeholderTextColor={hint}
      {...props}
      style={[css.p3, styles.field, { color: text, backgroundColor: field }, style]}
    />
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', gap: em(), padding: em() },
  field: { fontFamily: fontFamilyBook, borderRadius: 4, padding: em(0.6), textAlign: 'left' },
});
