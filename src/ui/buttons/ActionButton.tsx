/*
 * Draws a round main button that toggles a menu of labelled actions above it, over an overlay that
 * closes the menu when pressed. One `isOpen` state drives the overlay, the menu, the turn of the
 * main icon and the back button subscription. Picking an action closes the menu first and then
 * hands its handler to `onTouchPress`.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import { centered, centeredRow, circle, fill } from '@/styles/fragments';
import { em } from '@/styles/units';
import { Text } from '@/ui/text/Text';
import { NativeFeedbackTouchable } from '@/ui/touch/NativeFeedbackTouchable';
import { onTouchPress } from '@/ui/touch/onTouchPress';
import { ActionButtonIcon, type ActionIconProps, mainIcon, smallIcon } from './ActionButtonIcon';
import { useBackToClose } from './useBackToClose';

export type FloatingAction = ActionIconProps & {
  label?: string;
  title?: string;
  /**
   * Given to `circle` for the disc behind the icon, in place of the width of `smallIcon`. The icon
   * itself keeps its own `size`.
   */
  buttonSize?: number;
  onPress?: () => unknown;
};

export type ActionButtonProps = {
  buttons: FloatingAction[];
  icon?: ActionIconProps;
  /**
   * Takes the place of `icon` on screen, but the turn is still worked out from `icon.name`. With
   * the default 'add' a custom icon therefore turns by 45 degrees unless `degrees` is 0.
   */
  renderIcon?: () => ReactNode;
  /** How far the main icon turns while the menu is open. By default a plus turns into a cross. */
  degrees?: number;
  buttonColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

/**
 * In milliseconds, shared by the fades and the turn of the icon so that they end together.
 */
const DURATION = 200;
const sheet = css.action_button;

/**
 * `box-none` lets touches beside the buttons reach the content below the wrapper, while the
 * overlay takes them when the menu is open. The shared sheet is spread first, so the values
 * written here win over it.
 */
const styles = StyleSheet.create({
  wrapper: {
    ...sheet.wrapper_new,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: em(2),
    pointerEvents: 'box-none',
  },
  overlay: { ...fill, backgroundColor: sheet.bgColor },
  action: { ...centeredRow, alignSelf: 'flex-end', marginVertical: Math.trunc(mainIcon.size / 4) },
  label: {
    ...sheet.label,
    ...sheet.text,
    paddingVertical: em(0.4),
    paddingHorizontal: em(0.8),
    marginRight: em(0.5),
  },
});

/**
 * An empty label falls back to the title as well, because of `||`.
 */
const labelOf = ({ label, title }: FloatingAction) => label || title;
/**
 * Serves both as React key and to merge duplicates. The Map in `ActionButton` keeps the place of
 * the first and the value of the last: keys a, b, a give the second a, then b. Actions without any
 * text share a key when their names match.
 */
const keyOf = (action: FloatingAction) => `${action.name}-${labelOf(action)}`;

/**
 * A whole number wins, 0 included, which holds the icon still. Anything else falls through to the
 * name: 22.5 with 'add' gives 45, and with 'menu' gives 0.
 */
function rotationOf(degrees: number | undefined, iconName = '') {
  if (degrees !== undefined && Number.isInteger(degrees)) return degrees;
  return /add|plus/.test(iconName) ? 45 : 0;
}

/** A floating button in the bottom right corner of its parent that opens a menu of actions. */
export function ActionButton({
  buttons,
  icon = { name: 'add' },
  renderIcon,
  degrees,
  buttonColor = mainIcon.bgColor,
  containerStyle,
  'aria-label': label = _('actions.more'),
}: ActionButtonProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useBackToClose(isOpen, close);
  // Of two actions with the same icon and label, the later one counts.
  const actions = [...new Map(buttons.map((action) => [keyOf(action), action]))];

  // An action without a handler just closes the menu.
  function run({ onPress }: FloatingAction) {
    close();
    if (onPress) onTouchPress(onPress);
  }

  // Later siblings are drawn on top, so the overlay must come before the menu and the main button,
  // or it would cover them and take their presses.
  return (
    <View style={[styles.wrapper, containerStyle]}>
      {isOpen && (
        <>
          <Animated.View entering={FadeIn.duration(DURATION)} style={styles.overlay}>
            <Pressable role="button" aria-label={_('actions.cancel')} style={fill} onPress={close} />
          </Animated.View>
          <Animated.View role="menu" entering={FadeIn.duration(DURATION)} style={{ marginBottom: em(0.5) }}>
            {actions.map(([key, action]) => (
              <NativeFeedbackTouchable
                key={key}
                role="menuitem"
                ripple={false}
                style={styles.action}
                onPress={() => run(action)}
              >
                <Text translated style={styles.label}>
                  {getTranslatedOrNot(labelOf(action) ?? '')}
                </Text>
                <View style={{ minWidth: mainIcon.width, alignItems: 'center' }}>
                  <View
                    style={[
                      centered,
                      circle(action.buttonSize ?? smallIcon.width),
                      { backgroundColor: smallIcon.bgColor },
                    ]}
                  >
                    <ActionButtonIcon {...action} />
                  </View>
                </View>
              </NativeFeedbackTouchable>
            ))}
          </Animated.View>
        </>
      )}
      <NativeFeedbackTouchable
        aria-label={label}
        aria-expanded={isOpen}
        ripple={false}
        style={[centered, circle(mainIcon.width), { backgroundColor: buttonColor }]}
        onPress={() => setOpen(!isOpen)}
      >
        <Animated.View
          style={{
            transform: [{ rotate: `${isOpen ? rotationOf(degrees, icon.name) : 0}deg` }],
            transitionProperty: 'transform',
            transitionDuration: DURATION,
          }}
        >
          {renderIcon ? renderIcon() : <ActionButtonIcon {...icon} isMain />}
        </Animated.View>
      </NativeFeedbackTouchable>
    </View>
  );
}
