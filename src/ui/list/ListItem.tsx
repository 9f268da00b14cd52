/*
 * Draws one list row: icon, picture and texts on the left, then further texts, a picture and an
 * icon or mark on the right. The parts are prepared first and gathered into one fragment. That
 * goes into a touchable if the row has a press handler, and into a plain view if not.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { centeredRow, square } from '@/styles/fragments';
import type { IconSpec } from '@/styles/icons/types';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { IconNode, type IconSource } from '@/ui/icon/IconNode';
import { Checkmark, Chevron } from '@/ui/icon/marks';
import { Image } from '@/ui/image/Image';
import type { ImageSource } from '@/ui/image/imageSource';
import { Text, type TextContent } from '@/ui/text/Text';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

export type ListItemProps = Omit<ViewProps, 'children'> & {
  title?: TextContent;
  subtitle?: TextContent;
  rightTitle?: TextContent;
  rightSubtitle?: TextContent;
  /**
   * Applies to all four texts of the row.
   */
  translated?: boolean;
  /** Puts the subtitle's place above the title's. Texts that the row translates also change places. */
  upsideDown?: boolean;
  leftImage?: ImageSource;
  rightImage?: ImageSource;
  /** In place of that side's image. */
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  leftIcon?: IconSource;
  /** In place of the chevron or check mark. */
  rightIcon?: IconSource;
  /**
   * Wins over `checkmark` when both are set.
   */
  chevron?: boolean;
  chevronColor?: string;
  /**
   * Spread after `chevronColor`, so a `color` in here wins.
   */
  chevronProps?: IconSpec;
  checkmark?: boolean;
  checkmarkColor?: string;
  checkmarkProps?: IconSpec;
  borderTop?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  onPress?: () => unknown;
  onLongPress?: () => unknown;
  /**
   * Has an effect only on a row with a press handler.
   */
  disabled?: boolean;
};

/**
 * Serves as the default for the side components. A default applies only to undefined, so passing
 * null as the component leaves the image out.
 */
const picture = (source?: ImageSource) => (source ? <Image source={source} style={square(em(3))} /> : null);

export function ListItem({
  title,
  subtitle,
  rightTitle,
  rightSubtitle,
  translated,
  upsideDown,
  leftImage,
  rightImage,
  leftComponent = picture(leftImage),
  rightComponent = picture(rightImage),
  leftIcon,
  rightIcon,
  chevron,
  chevronColor = colors.semi_dark,
  chevronProps,
  checkmark,
  checkmarkColor = colors.primary,
  checkmarkProps,
  borderTop,
  style,
  containerStyle,
  titleStyle,
  subtitleStyle,
  onPress,
  onLongPress,
  disabled,
  ...props
}: ListItemProps) {
  // The column is reversed further down, which puts the second line on top. With title A and
  // subtitle B, an untranslated row also swaps the texts here, so A stays on top but in the
  // subtitle's style. A translated row skips the swap, and B comes out on top.
  const [main, secondary] = upsideDown && !translated ? [subtitle, title] : [title, subtitle];
  // 0 is falsy but still a text worth showing, so it is let through; null, undefined and an empty
  // text draw no line.
  const line = (text: TextContent, look: StyleProp<TextStyle>, textAlign: 'left' | 'right') =>
    text || text === 0 ? (
      <Text translated={translated} style={[{ textAlign }, look]}>
        {text}
      </Text>
    ) : null;
  // The mark is a ready element, so `IconNode` draws it as it is and its own default colour does
  // not reach it. Undefined stands for no mark.
  const mark = chevron ? (
    <Chevron color={chevronColor} {...chevronProps} />
  ) : checkmark ? (
    <Checkmark color={checkmarkColor} {...checkmarkProps} />
  ) : undefined;

  // Later styles win: `containerStyle` over `style`, and both over the list's own look.
  const row = [
    centeredRow,
    { gap: em(1) },
    css.list_item,
    borderTop && css.list_item_bordered,
    style,
    containerStyle,
  ];
  // The box for the right-hand texts is left out when both are undefined.
  const content = (
    <>
      <IconNode icon={leftIcon} color={colors.semi_dark} />
      {leftComponent}
      <View style={[css.flex1, upsideDown && { flexDirection: 'column-reverse' }]}>
        {line(main, [css.list_item_txt, titleStyle], 'left')}
        {line(secondary, [css.list_item_txt2, subtitleStyle], 'left')}
      </View>
      {(rightTitle ?? rightSubtitle) !== undefined && (
        <View style={{ flexShrink: 1 }}>
          {line(rightTitle, css.list_item_txt, 'right')}
          {line(rightSubtitle, css.list_item_txt2, 'right')}
        </View>
      )}
      {rightComponent}
      <IconNode icon={rightIcon ?? mark} color={colors.semi_dark} />
    </>
  );

  // Without a handler the row must not react to touch, so it is a plain view.
  if (!onPress && !onLongPress) {
    return (
      <View {...props} style={row}>
        {content}
      </View>
    );
  }
  // The handlers, `disabled` and the row style follow the spread, so the remaining props cannot
  // replace them, while opacity and ripple are only defaults.
  return (
    <TouchableNiceBase
      activeOpacity={0.75}
      ripple={false}
      {...props}
      {...{ onPress, onLongPress, disabled }}
      style={row}
    >
      {content}
    </TouchableNiceBase>
  );
}
