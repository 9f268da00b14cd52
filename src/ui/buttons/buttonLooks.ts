/*
 * Turns the public button props into those of `ButtonBase`, once for a filled and once for a clear
 * look. Each look picks a background and a title colour, and `shape` does the rest: it merges the
 * styles, translates the title and derives the icon, spinner and disabled colours from those two.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';
import { isIconElement } from '@/ui/icon/IconNode';
import { alphaColor } from '@/utils/color/colors';
import type { ButtonBaseProps } from './ButtonBase';

export type ButtonLookProps = Omit<ButtonBaseProps, 'titleStyle'> & {
  translated?: boolean;
  /** The background of the filled look, the title of the clear one. */
  color?: string;
  buttonTextStyle?: StyleProp<TextStyle>;
  large?: boolean;
  fontSize?: number;
  /** Stretches across its container rather than being centred in it. */
  wide?: boolean;
  left?: boolean;
  right?: boolean;
};

const faded = <Color>(color: Color) => alphaColor(color, css.btn_disabled_opacity);

/**
 * Flattening a list rather than the bare style gives an object even when no style was passed. A
 * colour that is not a string counts as none, so the next fallback is used.
 */
function titleColorOf({ buttonTextStyle }: ButtonLookProps) {
  const { color } = StyleSheet.flatten([buttonTextStyle]);
  return typeof color === 'string' ? color : undefined;
}

function shape(
  {
    title,
    translated,
    color: _color,
    buttonTextStyle,
    large,
    fontSize,
    wide,
    left,
    right,
    flex,
    style,
    icon,
    ...props
  }: ButtonLookProps,
  backgroundColor: string,
  titleColor: string,
): ButtonBaseProps {
  // `style` comes last and wins over `buttonStyle` and the alignment. It is used up here, so
  // `ButtonBase` does not receive it again. With an icon, an aligned button fills the width and
  // pushes icon and title to opposite ends.
  const face = StyleSheet.flatten<TextStyle>([
    wide ? css.btn_wide : css.btn_normal,
    { backgroundColor },
    props.buttonStyle,
    left && { alignSelf: 'flex-start' },
    right && { alignSelf: 'flex-end' },
    icon && (left || right) && { width: '100%', justifyContent: 'space-between' },
    style,
  ]);
  // `large` beats `fontSize`, but a size in `buttonTextStyle` beats both, as that style is applied
  // after this one.
  const size = large ? css.btn_txt_large.fontSize : fontSize;
  // The disabled background is faded from the merged face, so a background set through `style`
  // fades too. `flex` moves to the container, because the outer box is what takes part in the
  // parent's layout.
  return {
    ...props,
    title: translated || typeof title !== 'string' ? title : getTranslatedOrNot(title),
    icon: icon && !isIconElement(icon) ? { ...icon, color: titleColor } : icon,
    loadingProps: { color: titleColor, ...props.loadingProps },
    buttonStyle: face,
    titleStyle: [size ? { fontSize: size } : null, buttonTextStyle],
    disabledStyle: props.disabledStyle ?? { backgroundColor: faded(face.backgroundColor) },
    disabledTitleStyle: props.disabledTitleStyle ?? { color: faded(face.color ?? titleColor) },
    containerStyle: [props.containerStyle, flex !== undefined && { flex }],
  };
}

/** The filled look: a coloured face with a light title. */
export const getAndroidProps = (props: ButtonLookProps) =>
  shape(props, props.color ?? colors.primary, titleColorOf(props) ?? css.btn_txt.color);

/** The clear look: a coloured title and no face. */
export function getiOSProps(props: ButtonLookProps) {
  // The text style comes first, then `color`, then the primary colour.
  const color = titleColorOf(props) ?? props.color ?? colors.primary;
  const background = props.clear === false ? colors.primary : css.btn_ios.backgroundColor;
  const buttonTextStyle = [{ color }, props.buttonTextStyle];
  // `clear` is passed on as false because the background is already chosen. If true, `ButtonBase`
  // would paint transparent over a background from `style` or `buttonStyle`.
  return shape({ activeOpacity: 0.8, ...props, clear: false, buttonTextStyle }, background, color);
}
