/*
 * Renders one row of a choice, with a box or custom element on the left, a title and subtitle, and
 * pictures or an icon on the right. The whole row takes the press, so the OstrelCheckbox inside is
 * not interactive and only mirrors `checked`. Whether `checked` is given decides both the box and
 * the default role. The same content goes into a touchable or, when disabled, a plain view, and
 * both get the same role, state and style.
 */
import { isValidElement, type ReactNode } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { Image } from '@/ui/image/Image';
import type { TextContent } from '@/ui/text/Text';
import type { Swatch } from './getIconColor';
import { OstrelCheckbox } from './OstrelCheckbox';

/** An address, or a picture packaged with the app. */
type Picture = string | number;

export type OstrelRadioOptionProps = {
  title?: TextContent;
  titleProps?: OstrelTextProps;
  subtitle?: TextContent;
  subtitleProps?: OstrelTextProps;
  /** Without it the row has no box. */
  checked?: boolean;
  /**
   * Passed to the box, so it has no effect where the box is left out or replaced.
   */
  bg?: Swatch | null;
  /** Replaces the box. */
  leftComponent?: ReactNode;
  leftComponentStyle?: StyleProp<ViewStyle>;
  img?: Picture | readonly Picture[] | null;
  /** Shown only without a picture. */
  icon?: IconProps['icon'];
  /**
   * Also applied to the frame of the icon.
   */
  imageStyle?: StyleProp<ImageStyle>;
  onPress?: () => unknown;
  disabled?: boolean;
  useRipple?: boolean;
  upper?: boolean;
  bold?: boolean;
  translated?: boolean;
  /**
   * Has no effect together with standAlone.
   */
  isFirst?: boolean;
  standAlone?: boolean;
  /**
   * Of the inner row; containerStyle goes on the outer view that takes the press.
   */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  addFlex?: boolean;
  /** By default a radio when it has `checked`, else a button. */
  role?: 'radio' | 'checkbox' | 'button';
};

const look = css.radio;

// A packaged picture is a number on a device, but a record in the browser.
const sourceOf = (picture: Picture) =>
  typeof picture === 'string'
    ? { uri: picture, width: look.image.width, height: look.image.height }
    : picture;

/** One row of a choice. The caller owns the state. */
export function OstrelRadioOption({
  checked,
  img,
  icon,
  upper,
  translated,
  subtitleProps,
  standAlone,
  imageStyle,
  role = checked === undefined ? 'button' : 'radio',
  ...props
}: OstrelRadioOptionProps) {
  // One picture, a list or nothing all become a flat list: null gives an empty one, and ['a', 'a',
  // ''] gives ['a']. Dropping repeats also keeps the keys below unique for addresses.
  const pictures = [...new Set([img ?? []].flat())].filter(Boolean);
  // The text may grow wider when nothing is drawn on the right.
  const maxWidth = pictures.length > 0 || icon ? '70%' : '90%';
  // Only a React element replaces the box, so a plain string or number as leftComponent is
  // ignored. A `checked` of false still draws an empty box; undefined leaves it out.
  const start = isValidElement(props.leftComponent)
    ? props.leftComponent
    : checked !== undefined && (
        <OstrelCheckbox checked={checked} center interactive={false} tiny bg={props.bg} />
      );

  const content = (
    <View
      style={[
        look.container,
        { flexGrow: 1 },
        standAlone ? [look.containerAlone, { alignSelf: 'stretch' }] : props.isFirst && look.first,
        props.style,
      ]}
    >
      <View style={[look.TextAndCheckBoxView, { maxWidth }]}>
        {start && (
          <View style={[look.leftComponentView, look.leftInner, props.leftComponentStyle]}>{start}</View>
        )}
        <View style={[look.textView, props.addFlex && css.flex1]}>
          <OstrelText
            p1={!upper}
            p3={upper}
            upper={upper}
            bold={props.bold}
            left
            translated={translated}
            {...props.titleProps}
            style={[look.text, props.titleProps?.style]}
          >
            {props.title}
          </OstrelText>
          {props.subtitle ? (
            <OstrelText
              p5
              left
              translated={translated}
              {...subtitleProps}
              style={[look.text, look.subtext, subtitleProps?.style]}
            >
              {props.subtitle}
            </OstrelText>
          ) : null}
        </View>
      </View>
      <View style={look.imagesContainer}>
        {pictures.map((picture) => (
          <Image
            key={JSON.stringify(picture)}
            useFastImage
            resizeMode="contain"
            source={sourceOf(picture)}
            style={[look.image, imageStyle]}
          />
        ))}
        {pictures.length === 0 && icon ? (
          <View style={[look.image, look.leftInner, look.icon, imageStyle]}>
            <Icon icon={icon} />
          </View>
        ) : null}
      </View>
    </View>
  );

  // A button has no checked state to announce. A radio or checkbox row without `checked` reports
  // false rather than nothing.
  const shared = {
    role,
    'aria-checked': role === 'button' ? undefined : Boolean(checked),
    style: [look.touch, standAlone && look.standAlone, props.containerStyle],
  };
  // A disabled row does not pass onPress on at all. Being accessible, it is still read out as a
  // single element.
  if (props.disabled)
    return (
      <View accessible aria-disabled {...shared}>
        {content}
      </View>
    );
  return (
    <TouchableNice {...shared} ripple={Boolean(props.useRipple)} onPress={props.onPress}>
      {content}
    </TouchableNice>
  );
}
