/*
 * Draws a message bar whose shown flag and timer live in `useSnackbar`. The bar stays mounted
 * while hidden: a value running between 0 and 1 fades it and shifts it beyond its edge of the
 * screen. Inside it stands either the owner's own content or a label with a button, a close icon
 * or both. Through the ref an owner can also show and dismiss the bar without changing `visible`.
 */
import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { _ } from '@/i18n/translate';
import { outOfReach } from '@/platform/os/outOfReach';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import type { IconSpec } from '@/styles/icons/types';
import { em } from '@/styles/units';
import { Button } from '@/ui/buttons/Button';
import { IconBase } from '@/ui/icon/IconBase';
import { Text } from '@/ui/text/Text';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { type SnackbarBehaviour, useSnackbar } from './useSnackbar';

/**
 * `dismiss` hides the bar in any case; `onDismiss` hides it if it is dismissable or timed, and
 * then calls the owner's `onDismiss`.
 */
export type SnackbarHandle = Pick<ReturnType<typeof useSnackbar>, 'show' | 'dismiss' | 'onDismiss'>;

export type SnackbarProps = SnackbarBehaviour & {
  ref?: Ref<SnackbarHandle>;
  label?: ReactNode;
  labelProps?: Partial<ComponentProps<typeof Text>>;
  color?: string;
  background?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Gives way to `undo` when both are passed, though its colour is still used for the button and
   * the close icon.
   */
  action?: ComponentProps<typeof Button>;
  iconProps?: IconSpec;
  /** At the top of the screen; a number above 1 is the distance from it. */
  top?: boolean | number;
  /**
   * Has no effect when `top` is set.
   */
  fromBottom?: number;
  /**
   * Replaces the label, button and close icon, and is called while the bar is hidden too.
   */
  renderContent?: (state: { hidden: boolean }) => ReactNode;
};

const { snackbar } = css;

/** A short message that slides in at an edge of the screen and hides itself. */
export function Snackbar(props: SnackbarProps) {
  const { top, fromBottom = 0, background, renderContent } = props;
  const { hidden, canBeDismissed, show, dismiss, onDismiss } = useSnackbar(props);
  useImperativeHandle(props.ref, () => ({ show, dismiss, onDismiss }));

  // A `top` of 24 gives 24, while true or 1 gives 0. A `top` of 0 is falsy, so the bar then stands
  // at the bottom.
  const fromTop = typeof top === 'number' && top > 1 ? top : 0;
  // The shift that brings the bar from its resting place to its hidden one. With `fromBottom` 20
  // and a hidden bottom of -100 it is 120 downwards, so the hiding place is the same whatever the
  // distance from the edge.
  const away = top ? snackbar.hidden_top.top - fromTop : fromBottom - snackbar.hidden.bottom;
  const presence = useDerivedValue(() => withTiming(hidden ? 0 : 1, { duration: 300 }));
  // At a presence of 0.25 the bar is still three quarters of `away` from its place.
  const motion = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: (1 - presence.get()) * away }],
  }));

  return (
    <Animated.View
      role="status"
      aria-live="polite"
      {...outOfReach(hidden)}
      style={[
        snackbar.outer,
        top ? { top: fromTop, zIndex: snackbar.shown_top.zIndex } : { bottom: fromBottom },
        background ? { backgroundColor: background } : null,
        props.style,
        hidden && styles.untouchable,
        motion,
      ]}
    >
      {renderContent ? (
        renderContent({ hidden })
      ) : (
        <Content {...props} onClose={canBeDismissed && props.dismissable !== false ? onDismiss : undefined} />
      )}
    </Animated.View>
  );
}

/** For owners that keep room for the bar. */
Snackbar.height = snackbar.outer.maxHeight;

/**
 * With an `action` the close icon stands before the label; with neither `action` nor `undo` it
 * takes the button's place; with `undo` alone the undo button stands by itself. `onClose` is
 * undefined when the bar may not be closed by hand, and then no icon is drawn.
 */
function Content({ action, undo, color, onClose, ...props }: SnackbarProps & { onClose?: () => void }) {
  const button = undo ? { title: 'actions.undo', onPress: undo } : action;
  const buttonColor = action?.color ?? snackbar.btn_color;
  const closeIcon = onClose && (
    <TouchableNiceBase role="button" aria-label={_('actions.close')} hitSlop={em()} onPress={onClose}>
      <IconBase name="close" type="material" color={buttonColor} {...props.iconProps} />
    </TouchableNiceBase>
  );

  return (
    <>
      <View style={styles.message}>
        {action && closeIcon}
        <Text {...props.labelProps} style={[snackbar.txt, color ? { color } : null, props.labelStyle]}>
          {props.label}
        </Text>
      </View>
      {button ? (
        <Button clear buttonTextStyle={[snackbar.btn_txt, { color: buttonColor }]} {...button} />
      ) : (
        closeIcon
      )}
    </>
  );
}

/**
 * A hidden bar is still mounted, so it has to let touches through to whatever lies beneath.
 */
const styles = StyleSheet.create({
  message: { ...centeredRow, flex: 1, gap: em(0.5) },
  untouchable: { pointerEvents: 'none' },
});
