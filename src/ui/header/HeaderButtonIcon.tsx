/*
 * Draws a header button from an optional title, an optional icon and a badge. One flattened icon
 * style feeds both title and icon, so their sizes agree by default, and the box around them is
 * pressable only when there is a handler.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { css } from '@/styles/css';
import type { IconType } from '@/styles/icons/types';
import { colors } from '@/styles/palette';
import { em, isAndroid } from '@/styles/units';
import { IconBase, type IconBaseProps } from '@/ui/icon/IconBase';
import { Badge, type BadgeProps } from '@/ui/list/Badge';
import { Text, type TextProps } from '@/ui/text/Text';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

export type HeaderButtonIconProps = {
  title?: string;
  translated?: boolean;
  titleProps?: TextProps;
  icon?: string;
  type?: IconType;
  xl?: boolean;
  xxl?: boolean;
  iconStyle?: StyleProp<TextStyle>;
  /**
   * Spread last onto the icon, so it overrides the values worked out here. Its colour is used for
   * the title too.
   */
  iconProps?: IconBaseProps;
  badge?: BadgeProps['value'];
  position?: 'left' | 'right';
  onPress?: () => unknown;
  /** Needed when there is no title. */
  'aria-label'?: string;
};

const bar = css.app_header;
const ICON_OFFSETS = { left: { left: em(1) }, right: { right: 0 } };

export function HeaderButtonIcon(props: HeaderButtonIconProps) {
  // The default side applies to the box and the badge. Text alignment and the icon's offset read
  // `props.position` instead, so they are set only when the caller names a side.
  const { title, icon, type = 'material-community', position = 'left', onPress } = props;
  // `xxl` wins when both size flags are set.
  const size = bar.icon_sizes[props.xxl ? 'xxl' : props.xl ? 'xl' : 'normal'];
  // Flattened so that single values can be read below. A font size in the caller's `iconStyle`
  // replaces the one chosen by the flags.
  const iconStyle = StyleSheet.flatten<TextStyle>([
    { fontSize: size, marginBottom: 0, textAlign: props.position },
    props.iconStyle,
  ]);
  // The width is meant for the icon; left in, it would also confine the title.
  const { width: _width, ...titleBase } = iconStyle;
  const color = props.iconProps?.color ?? colors.primary;

  // Padding is dropped on the side the button sits on: a left button has `paddingLeft` 0 and
  // `em(1)` on its other sides.
  const box = [
    bar.button_wrapper[position],
    { padding: em(1), [position === 'left' ? 'paddingLeft' : 'paddingRight']: 0 },
    isAndroid && !title && { marginTop: em(0.4) },
  ];
  const content = (
    <>
      {title ? (
        <Text
          translated={props.translated}
          numberOfLines={1}
          style={[
            titleBase,
            bar.title,
            bar.button,
            { marginBottom: 0, lineHeight: iconStyle.fontSize, color },
          ]}
          {...props.titleProps}
        >
          {title}
        </Text>
      ) : null}
      {icon ? (
        <IconBase
          name={icon}
          type={type}
          color={color}
          containerStyle={props.position && ICON_OFFSETS[props.position]}
          iconStyle={iconStyle}
          {...props.iconProps}
        />
      ) : null}
      <Badge value={props.badge} reversed={position === 'right'} />
    </>
  );

  // The plain view gets no `aria-label`; the label belongs to the pressable form.
  if (!onPress) return <View style={box}>{content}</View>;
  return (
    <TouchableNiceBase
      aria-label={props['aria-label']}
      bgBorderless
      rippleRadius={em(2)}
      style={box}
      onPress={onPress}
    >
      {content}
    </TouchableNiceBase>
  );
}
