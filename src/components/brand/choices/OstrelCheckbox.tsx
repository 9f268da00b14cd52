/*
 * Draws a box, over a swatch if there is one, with at most one mark inside, and wraps it in a
 * touchable or, when not interactive, in a plain view. OstrelCheckbox merges the styles, mark
 * picks what is shown and its colour, and Box paints the background. A press only calls onChange;
 * the look changes once the caller passes a new `checked`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { centered, square } from '@/styles/fragments';
import { getIconColor, type Swatch } from './getIconColor';

export type OstrelCheckboxProps = {
  checked?: boolean;
  onChange?: () => unknown;
  /** Off, the box is only a picture, for a row that takes the press. */
  interactive?: boolean;
  'aria-label'?: string;
  size?: number;
  /**
   * A border of 1, which also keeps a letter from being bold.
   */
  tiny?: boolean;
  solid?: boolean;
  /** Of the border and the mark, while unchecked and while checked. */
  color?: string;
  colorChecked?: string;
  /** Its first character replaces the check mark. */
  letter?: string | number;
  /** A bar, for a parent of which some children are chosen. */
  halfChecked?: boolean;
  bg?: Swatch | null;
  center?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  iconProps?: IconProps;
};

const look = css.checkbox;
const MANY_COLORS = ['#f00', '#ff0', '#0ff', '#00f', '#f0f'];

/**
 * Without a swatch the box is a plain view, one colour fills it, and "#" or an array becomes a
 * diagonal gradient.
 */
function Box({ bg, style, children }: { bg?: Swatch | null; style: ViewStyle; children: ReactNode }) {
  const tile = css.product_filters.color_tile;
  if (!bg) return <View style={style}>{children}</View>;
  if (typeof bg === 'string' && bg !== '#')
    return <View style={[tile, style, { backgroundColor: bg }]}>{children}</View>;

  // The gradient needs at least two colours, so a lone one is doubled: ['navy'] runs from navy to
  // navy, and an empty array from transparent to transparent.
  const [first = 'transparent', second = first, ...others] = typeof bg === 'string' ? MANY_COLORS : bg;
  return (
    <LinearGradient
      colors={[first, second, ...others]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[tile, style]}
    >
      {children}
    </LinearGradient>
  );
}

/** A square with a check mark, a letter, a bar or a colour. The caller owns the state. */
export function OstrelCheckbox({
  checked = false,
  interactive = true,
  size = look.size,
  solid,
  letter,
  halfChecked,
  bg,
  ...props
}: OstrelCheckboxProps) {
  const override = checked ? props.colorChecked : props.color;
  const borderWidth = props.tiny ? 1 : look.inner.borderWidth;
  // Later entries win, so the checked look overrides the base and the caller's colour overrides
  // both. It is flattened because the bar in mark reads the resulting borderColor back.
  const box = StyleSheet.flatten<ViewStyle>([
    centered,
    look.inner,
    solid && look.solid.inner,
    checked && look.checked.inner,
    checked && solid && look.solid.checked.inner,
    { ...square(size), borderWidth },
    override ? { borderColor: override } : null,
  ]);

  // The order sets the priority: a letter while checked, then the bar, which shows even when
  // unchecked, and last the check mark.
  function mark() {
    const markSize = 0.75 * size;
    const wanted = override ?? (solid ? look.solid : look).icon.color;
    // Over a swatch even the caller's colour may give way to white or black, so that the mark
    // stands out.
    const color = bg ? getIconColor(bg, wanted) : wanted;
    // Takes the first character: "XL" gives "X" and the number 0 gives "0", while a missing letter
    // gives undefined and leaves the other marks their turn.
    const [initial] = String(letter ?? '');
    if (checked && initial) {
      return (
        <OstrelText
          translated
          color={color}
          bold={borderWidth > 1}
          style={{ fontSize: markSize, lineHeight: 1.2 * markSize }}
        >
          {initial}
        </OstrelText>
      );
    }
    if (halfChecked) {
      return (
        <View
          style={{ width: 0.45 * size, height: 1, borderTopWidth: borderWidth, borderColor: box.borderColor }}
        />
      );
    }
    return checked && <Icon name="check" size={markSize} color={color} {...props.iconProps} />;
  }

  const wrapper = [look.wrapper, props.center && look.center, props.contentContainerStyle];
  const content = (
    <Box bg={bg} style={box}>
      {mark()}
    </Box>
  );
  if (!interactive) return <View style={wrapper}>{content}</View>;
  return (
    <TouchableNice
      role="checkbox"
      aria-checked={halfChecked ? 'mixed' : checked}
      aria-label={props['aria-label']}
      hitSlop={12}
      onPress={props.onChange}
      style={wrapper}
    >
      {content}
    </TouchableNice>
  );
}
