/*
 * Draws a button from finished styles: an outer box, a touchable face inside it, and in the face
 * either a spinner or a title with an optional icon. It flattens the face first, because the
 * resulting background decides how the touchable gives feedback and whether it may cast a shadow.
 * Colours for a particular look come from the caller; the values here are fallbacks.
 */
import type { ComponentType, ReactNode } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { os } from '@/platform/os/os';
import { fontFamilyBook, withFace } from '@/styles/fonts';
import { centered, row } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { constructShadow } from '@/styles/shadows';
import { IconNode, type IconSource } from '@/ui/icon/IconNode';
import { withHairSpace } from '@/ui/text/hairSpace';
import { type NativeFeedbackProps, NativeFeedbackTouchable } from '@/ui/touch/NativeFeedbackTouchable';

export type ButtonBaseProps = Omit<NativeFeedbackProps, 'children' | 'onPress'> & {
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Spread after the title's own style, so a `style` in here replaces that style rather than
   * adding to it. `allowFontScaling` is set later still and wins over one given here.
   */
  titleProps?: TextProps;
  allowFontScaling?: boolean;
  onPress?: () => unknown;
  TouchableComponent?: ComponentType<NativeFeedbackProps>;
  /** Of the face, after `style`. */
  buttonStyle?: StyleProp<ViewStyle>;
  /** Of the box around the face. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Makes the background transparent after every other face style, `buttonStyle` and
   * `disabledStyle` included.
   */
  clear?: boolean;
  raised?: boolean;
  /** Shows a spinner in place of the icon and the title. */
  loading?: boolean;
  loadingStyle?: StyleProp<ViewStyle>;
  /**
   * Spread last on the spinner, so a `style` in here replaces its padding, its flex and
   * `loadingStyle`.
   */
  loadingProps?: ActivityIndicatorProps;
  icon?: IconSource;
  iconContainerStyle?: StyleProp<ViewStyle>;
  iconRight?: boolean;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTitleStyle?: StyleProp<TextStyle>;
};

/**
 * Shared by the title and the spinner, so that both have the same space around them by default.
 */
const TITLE_PADDING = 8;

const styles = {
  face: { ...row, ...centered, borderRadius: 3, backgroundColor: colors.primary },
  disabled: { backgroundColor: colors.light, ...(os.isAndroid && { borderRadius: 2 }) },
  raised: {
    ...constructShadow({ opacity: 0.4, offsetX: 1, offsetY: 1, blur: 1 }),
    ...(os.isAndroid && { backgroundColor: colors.white, elevation: 2 }),
  },
  title: {
    flexShrink: 1,
    color: colors.white,
    fontFamily: fontFamilyBook,
    fontSize: os.isIOS ? 18 : 16,
    textAlign: 'center',
    padding: TITLE_PADDING,
  },
  disabledTitle: { color: '#F3F4F5' },
  icon: { marginHorizontal: 5 },
} as const;

export function ButtonBase({
  title = '',
  titleStyle,
  titleProps,
  allowFontScaling,
  TouchableComponent = NativeFeedbackTouchable,
  style,
  buttonStyle,
  containerStyle,
  clear,
  raised,
  loading,
  loadingStyle,
  loadingProps,
  icon,
  iconContainerStyle,
  iconRight,
  disabled,
  disabledStyle,
  disabledTitleStyle,
  ...props
}: ButtonBaseProps) {
  // Later entries win: defaults, `style`, `buttonStyle`, then the disabled styles. A caller's
  // background is thus covered by the disabled one while the button is disabled.
  const face = StyleSheet.flatten<ViewStyle>([
    styles.face,
    style,
    buttonStyle,
    disabled ? [styles.disabled, disabledStyle] : null,
    clear && { backgroundColor: 'transparent' },
  ]);
  // Android draws an elevation shadow for the outline of a view, which would show around a face
  // without a background. The elevation is therefore set to 0 below.
  const isTransparent = face.backgroundColor === 'transparent';
  // The spinner takes over the padding and flex of the title it replaces: a title style with a
  // padding of 12 gives a spinner with 12, and one without gives 8.
  const { padding = TITLE_PADDING, flex } = StyleSheet.flatten([titleStyle]);
  const drawnIcon = <IconNode icon={icon} containerStyle={[styles.icon, iconContainerStyle]} />;

  // The props before `{...props}` are defaults that a caller can replace; those after it are
  // fixed. While loading, the title is not drawn, so a string title becomes the accessible name
  // unless the caller passes an `aria-label`. An empty title draws no text at all, which leaves an
  // icon on its own without the title's padding.
  return (
    <View style={[containerStyle, raised && styles.raised]}>
      <TouchableComponent
        activeOpacity={0.75}
        aria-busy={loading}
        aria-label={loading && typeof title === 'string' ? title : undefined}
        flex={0}
        {...props}
        ripple
        bgBorderless={isTransparent}
        disabled={disabled}
        style={[face, isTransparent && { elevation: 0 }]}
      >
        {loading ? (
          <ActivityIndicator
            aria-hidden
            color={colors.white}
            size="small"
            style={[{ padding, flex }, loadingStyle]}
            {...loadingProps}
          />
        ) : (
          <>
            {!iconRight && drawnIcon}
            {title ? (
              <Text
                style={withFace(
                  StyleSheet.flatten<TextStyle>([
                    styles.title,
                    titleStyle,
                    disabled ? [styles.disabledTitle, disabledTitleStyle] : null,
                  ]),
                )}
                {...titleProps}
                allowFontScaling={allowFontScaling}
              >
                {typeof title === 'string' ? withHairSpace(title) : title}
              </Text>
            ) : null}
            {iconRight && drawnIcon}
          </>
        )}
      </TouchableComponent>
    </View>
  );
}
