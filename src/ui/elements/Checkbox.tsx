/*
 * Draws a checkbox as an icon and an optional title inside one pressable row. No state is kept
 * here: the caller passes `checked` and changes it from its own press handler, which travels with
 * the remaining props to the touchable. `Checkbox` only adds the app's styles, icon and size to
 * `CheckBoxBase`.
 */
import type { ComponentType, ReactElement } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { fontFamilyBook } from '@/styles/fonts';
import { centeredRow, frame } from '@/styles/fragments';
import type { IconType } from '@/styles/icons/types';
import { colors, palette } from '@/styles/palette';
import { IconBase } from '@/ui/icon/IconBase';
import { TouchableNiceBase, type TouchableNiceBaseProps } from '@/ui/touch/TouchableNiceBase';

type CheckBoxBaseProps = Omit<TouchableNiceBaseProps, 'style' | 'children'> & {
  /**
   * Stands in for `TouchableNiceBase` and receives the same props, so it has to pass on the role,
   * the checked state and the children.
   */
  component?: ComponentType<TouchableNiceBaseProps>;
  checked?: boolean;
  /** Shown as given. */
  title?: string | ReactElement;
  /**
   * Replaces a title that is a non-empty string while the box is checked. With an element as
   * title, or with none, it is not used.
   */
  checkedTitle?: string;
  iconRight?: boolean;
  /**
   * Wins over `right` when both are set, because its style comes later in the list.
   */
  center?: boolean;
  right?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  fontFamily?: string;
  iconType?: IconType;
  checkedIcon?: string;
  uncheckedIcon?: string;
  checkedColor?: string;
  uncheckedColor?: string;
  size?: number;
};

const styles = {
  container: { margin: 5, marginLeft: 10, marginRight: 10, padding: 10 },
  titled: { ...frame(colors.light), borderRadius: 3, backgroundColor: palette.ultra_light },
  title: {
    flexShrink: 1,
    marginLeft: 10,
    marginRight: 10,
    color: colors.semi_dark,
    fontFamily: fontFamilyBook,
  },
} as const;

export function CheckBoxBase({
  component: Touchable = TouchableNiceBase,
  checked = false,
  title,
  checkedTitle,
  iconRight,
  center,
  right,
  containerStyle,
  wrapperStyle,
  textStyle,
  fontFamily,
  iconType = 'material-community',
  checkedIcon = 'checkbox-marked',
  uncheckedIcon = 'checkbox-blank-outline',
  checkedColor = colors.primary,
  uncheckedColor = colors.mid,
  size,
  ...props
}: CheckBoxBaseProps) {
  // An undefined `size` falls back to the default of `IconBase`, 24.
  const icon = (
    <IconBase
      type={iconType}
      name={checked ? checkedIcon : uncheckedIcon}
      color={checked ? checkedColor : uncheckedColor}
      size={size}
    />
  );
  // The role and `ripple` stand before the spread, so a caller can replace them; the style stands
  // after it and is set through `containerStyle`. The frame and background need a title, so an
  // icon alone keeps just the margins and padding.
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      ripple={false}
      {...props}
      style={[styles.container, title ? styles.titled : null, containerStyle]}
    >
      <View
        style={[
          centeredRow,
          right && { justifyContent: 'flex-end' },
          center && { justifyContent: 'center' },
          wrapperStyle,
        ]}
      >
        {!iconRight && icon}
        {typeof title === 'string'
          ? title !== '' && (
              <Text style={[styles.title, textStyle, fontFamily ? { fontFamily } : null]}>
                {(checked && checkedTitle) || title}
              </Text>
            )
          : title}
        {iconRight && icon}
      </View>
    </Touchable>
  );
}

export type CheckboxProps = CheckBoxBaseProps & {
  /** Keeps the icon at the top of a title of several lines. */
  longText?: boolean;
};

/**
 * The icon and size precede the spread and serve as defaults. A text size of 15, for example,
 * gives an icon of 30. In each style list the caller's entry is last and wins.
 */
export function Checkbox({ longText, containerStyle, wrapperStyle, textStyle, ...props }: CheckboxProps) {
  const { wrapper, txt, long } = css.checkbox;
  return (
    <CheckBoxBase
      checkedIcon="checkbox-intermediate"
      size={2 * txt.fontSize}
      {...props}
      containerStyle={[wrapper, containerStyle]}
      wrapperStyle={[longText && long.wrapper, wrapperStyle]}
      textStyle={[txt, longText && long.txt, textStyle]}
    />
  );
}
