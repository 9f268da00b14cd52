import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { os } from '@/platform/os/os';
import { centered, circle } from '@/styles/fragments';
import { IconGlyph } from '@/styles/icons/iconTypes';
import type { IconSetProps, IconSpec } from '@/styles/icons/types';
import { colors } from '@/styles/palette';
import { TouchableNiceBase, type TouchableNiceBaseProps } from '@/ui/touch/TouchableNiceBase';

type PressProps = Pick<
  TouchableNiceBaseProps,
  | 'onPress'
  | 'onLongPress'
  | 'disabled'
  | 'hitSlop'
  | 'activeOpacity'
  | 'underlayColor'
  | 'role'
  | 'aria-expanded'
>;

export type IconBaseProps = IconSpec &
  PressProps & {
    /** A pressable icon needs one. Without it an icon is decoration. */
    'aria-label'?: string;
    testID?: string;
    /** Of the box; `style` follows it. */
    containerStyle?: StyleProp<ViewStyle>;
    style?: StyleProp<ViewStyle>;
    /** Of the glyph; its font size and colour win over `size` and `color`. */
    iconStyle?: StyleProp<TextStyle>;
    iconProps?: IconSetProps;
    /** Draws the glyph in `reverseColor` on a disc of `color`. */
    reverse?: boolean;
    reverseColor?: string;
  };

const HIT_SLOP = os.isIOS ? 10 : 30;

/** A glyph of an icon set, pressable when it has a handler. */
export function IconBase({
  name,
  type = 'material',
  size = 24,
  color = colors.black,
  containerStyle,
  style,
  iconStyle,
  iconProps,
  reverse,
  reverseColor = colors.white,
  ...press
}: IconBaseProps) {
  const {
    fontSize = size,
    color: styledColor,
    ...glyphStyle
  } = StyleSheet.flatten([iconStyle, iconProps?.style]);
  const glyphColor = typeof styledColor === 'string' ? styledColor : reverse ? reverseColor : color;
  const glyph = (
    <IconGlyph type={type} name={name} size={fontSize} color={glyphColor} {...iconProps} style={glyphStyle} />
  );
  const box = [
    centered,
    reverse && { ...circle(2 * size + 4), backgroundColor: color },
    containerStyle,
    style,
  ];

  if (press.onPress || press.onLongPress) {
    return (
      <TouchableNiceBase activeOpacity={0.75} hitSlop={HIT_SLOP} ripple={false} {...press} style={box}>
        {glyph}
      </TouchableNiceBase>
    );
  }
  const label = press['aria-label'];
  return (
    <View
      role={label ? 'img' : undefined}
      accessible={Boolean(label)}
      aria-label={label}
      testID={press.testID}
      style={box}
    >
      {glyph}
    </View>
  );
}
