import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { os } from '@/platform/os/os';
import { noFlex } from '@/styles/fragments';

const RIPPLE_COLOR = 'rgba(0,0,0,0.1)';
const canRipple = os.isAndroid && !os.isBrowser;

export type NativeFeedbackProps = Omit<PressableProps, 'style' | 'children' | 'android_ripple'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  flex?: number;
  ripple?: boolean;
  rippleRadius?: number;
  /** Draws the ripple over the content. */
  useForeground?: boolean;
  /** Lets the ripple leave the box. */
  bgBorderless?: boolean;
  /** The opacity while pressed, where there is no ripple. 1 switches all feedback off. */
  activeOpacity?: number;
  /** The background while pressed, where there is no ripple. */
  underlayColor?: string;
};

/** Answers a touch as the platform does: with a ripple on Android, and a fade elsewhere. */
export function NativeFeedbackTouchable({
  style,
  flex,
  ripple = true,
  rippleRadius,
  useForeground = true,
  bgBorderless = false,
  activeOpacity = 0.6,
  underlayColor,
  ...props
}: NativeFeedbackProps) {
  const ripples = canRipple && ripple && activeOpacity < 1;
  const hasUnderlay = underlayColor !== undefined && underlayColor !== 'transparent';
  return (
    <Pressable
      role="button"
      {...props}
      android_ripple={
        ripples
          ? {
              color: RIPPLE_COLOR,
              radius: rippleRadius,
              borderless: bgBorderless,
              foreground: useForeground && !bgBorderless,
            }
          : undefined
      }
      style={({ pressed }) => [
        flex === 0 ? noFlex : flex !== undefined && { flex },
        style,
        pressed &&
          !ripples && [
            activeOpacity < 1 && { opacity: activeOpacity },
            hasUnderlay && { backgroundColor: underlayColor },
          ],
      ]}
    />
  );
}
