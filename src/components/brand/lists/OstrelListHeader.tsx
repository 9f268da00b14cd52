/*
 * Draws a bar of two columns, a text at the left and one or more buttons at the right. The
 * header's colour, font and link settings are shared by the buttons, and an entry of `icons` may
 * override them; without `icons` the header's own properties describe the single button. A button
 * first works out its icon, then shows that icon alone or a link that contains it.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { OstrelLink, type OstrelLinkProps } from '@/components/brand/buttons/OstrelLink';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { ostrelFont } from '@/styles/fonts';
import { noPaddingH, row, spreadRow } from '@/styles/fragments';
import { icons as iconRegistry } from '@/styles/icons/icons';
import { em, lh } from '@/styles/units';
import { isIconElement } from '@/ui/icon/IconNode';
import type { TextContent } from '@/ui/text/Text';

export type ListHeaderButton = {
  /** Without it only the icon shows, and cannot be pressed. */
  title?: string;
  icon?: IconProps['icon'];
  iconProps?: IconProps;
  onPress?: () => unknown;
  color?: string;
  fontSize?: number;
  buttonProps?: OstrelLinkProps;
};

export type OstrelListHeaderProps = Omit<ViewProps, 'style'> &
  Omit<ListHeaderButton, 'title'> & {
    text?: TextContent;
    textProps?: OstrelTextProps;
    bold?: boolean;
    upper?: boolean;
    buttonText?: string;
    /** Several buttons in place of the single one. */
    icons?: ListHeaderButton[];
    /** The shares of the text and of the buttons. */
    flex1?: number;
    flex2?: number;
    contentContainerStyle?: StyleProp<ViewStyle>;
  };

const normal = ostrelFont('normal');
/**
 * A missing or zero size gives null, which adds nothing to a style list, so the size set before it
 * stays in force.
 */
const fontOf = (fontSize?: number) => (fontSize ? { fontSize, lineHeight: Math.round(lh(fontSize)) } : null);

function HeaderButton({
  title,
  icon,
  iconProps,
  onPress,
  color,
  fontSize,
  buttonProps,
  bold,
  iconSize,
}: ListHeaderButton & { bold: boolean; iconSize?: number }) {
  // Leaves the family out, so that this style sets only measures and the font face stays with the
  // link.
  const { fontFamily, ...size } = normal;
  // Flattened into one object because its values are read below: the line height can size the
  // icon, and half the font size is the gap beside it, 7 for a size of 14. `buttonTextStyle` comes
  // last and so has the final say on both.
  const text = StyleSheet.flatten<TextStyle>([
    size,
    fontOf(fontSize),
    noPaddingH,
    buttonProps?.buttonTextStyle,
  ]);
  // In a list of buttons `iconSize` is given, so the default is equal for all, whatever their font
  // sizes. A lone button sizes its icon by its own text.
  const defaults = { size: iconSize ?? text.lineHeight, color };
  // For a registry name the defaults are laid over the entry, so they replace its size and colour.
  // An icon object is spread after the defaults and wins over them. `iconProps` beats both.
  const source = typeof icon === 'string' ? { ...iconRegistry.get(icon), ...defaults } : icon;
  const glyph = source ? (
    isIconElement(source) ? (
      source
    ) : (
      <Icon {...defaults} {...source} {...iconProps} />
    )
  ) : undefined;
  if (!title) return glyph;
  return (
    <OstrelLink
      title={title}
      icon={glyph}
      onPress={onPress}
      noPad
      upper
      bold={bold}
      color={color}
      {...buttonProps}
      buttonTextStyle={[text, glyph && { marginLeft: (text.fontSize ?? normal.fontSize) / 2 }]}
    />
  );
}

/** The bar above a list: a text, and links or icons at its right. */
export function OstrelListHeader({
  text = '',
  textProps,
  bold = true,
  upper,
  color,
  fontSize,
  buttonText,
  icon,
  iconProps,
  onPress,
  buttonProps,
  icons,
  flex1 = 2,
  flex2 = 1,
  contentContainerStyle,
  ...holderProps
}: OstrelListHeaderProps) {
  // With the default shares of 2 and 1 the limits are 66% and 33%, rounded down so that together
  // they never pass 100%.
  const column = (flex: number): ViewStyle => ({
    flex,
    maxWidth: `${Math.floor((flex / (flex1 + flex2)) * 100)}%`,
  });
  const shared = { bold, color, fontSize, buttonProps };
  // A button has no identifier of its own, so its place in the list becomes its key.
  const buttons = icons?.map((button, position) => ({ ...button, position }));

  return (
    <View
      {...holderProps}
      style={[spreadRow, { paddingHorizontal: em(1), paddingTop: em(1) }, contentContainerStyle]}
    >
      <View style={[column(flex1), { alignItems: 'flex-start', justifyContent: 'flex-end' }]}>
        <OstrelText
          p1
          left
          bold={bold}
          upper={upper}
          color={color}
          {...textProps}
          style={[css.prod_list.topbar_text, fontOf(fontSize), textProps?.style]}
        >
          {text}
        </OstrelText>
      </View>
      <View
        style={[column(flex2), row, { alignItems: 'flex-end', justifyContent: 'flex-end', gap: em(1.5) }]}
      >
        {buttons?.map(({ position, ...button }) => (
          <HeaderButton key={position} {...shared} {...button} iconSize={normal.lineHeight} />
        )) ?? (
          <HeaderButton {...shared} title={buttonText} icon={icon} iconProps={iconProps} onPress={onPress} />
        )}
      </View>
    </View>
  );
}
