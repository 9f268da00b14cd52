/*
 * Draws one item of the top bar in one of two ways. A button with a `component` hosts that
 * registered widget inside a bare pressable; any other becomes a labelled control that shows its
 * icon, or its text if it has no icon. Both hand presses to the same `onPress`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import type { TopBarButton } from '@/platform/navigator/options';
import { os } from '@/platform/os/os';
import { Glyph } from './Glyph';
import { Hosted } from './Hosted';
import { fontOf, INK } from './look';

type Props = { componentId: string; button: TopBarButton; onPress: () => void };

export function BarButton({ componentId, button, onPress }: Props) {
  // A widget is given only its own `props` and the screen's id; `enabled`, `color` and `label` act
  // on the drawn button alone.
  const { id, text, icon, iconInsets, component, color, enabled = true, label } = button;

  if (component) {
    // The widget is the control; this only reports the presses that the widget leaves alone.
    return (
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.button, styles.widget]}>
        <Hosted id={componentId} name={component.name} props={component.props} />
      </Pressable>
    );
  }

  const insets = iconInsets && {
    paddingTop: iconInsets.top,
    paddingRight: iconInsets.right,
    paddingBottom: iconInsets.bottom,
    paddingLeft: iconInsets.left,
  };
  // Without a label or text the id is read out, so an icon with only the id `save` is announced as
  // "save".
  return (
    <Pressable
      role="button"
      aria-label={label ?? text ?? id}
      disabled={!enabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, insets, (pressed || !enabled) && styles.faded]}
    >
      {icon ? (
        <Glyph icon={icon} color={color} />
      ) : (
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={[styles.text, fontOf(button), { color: color ?? INK }]}
        >
          {text}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * `fontOf(button)` comes after `text` in the style list, so a button's own font settings replace
 * the size and spacing given here.
 */
const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  // The margin that iOS gives a bar's own views, which widgets reckon with.
  widget: { marginHorizontal: os.isIOS ? 6 : 0 },
  faded: { opacity: 0.4 },
  text: { paddingHorizontal: 10, fontSize: 13, letterSpacing: 0.4 },
});
