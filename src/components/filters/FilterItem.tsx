/*
 * Draws a chip on top of the brand button, fixing its shape and leaving title, icons and styles to
 * the caller. The press goes to the caller, who also owns the selection; the chip itself remembers
 * just that it was pressed, which drives the optional spinner.
 */
import { useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { OstrelButton, type OstrelButtonProps } from '@/components/brand/buttons/OstrelButton';
import type { Swatch } from '@/components/brand/choices/getIconColor';
import { Icon } from '@/components/brand/icon/Icon';
import { css } from '@/styles/css';
import { centered, fill } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { alphaColor } from '@/utils/color/colors';
import { FilterColorTile } from './FilterColorTile';

type Props = Pick<OstrelButtonProps, 'title' | 'translated' | 'icon' | 'iconRight' | 'aria-label'> & {
  'aria-pressed'?: boolean;
  onPress?: () => unknown;
  /**
   * Changes the look alone; `aria-pressed` is what tells a screen reader, so a selected chip needs
   * both.
   */
  isSelected?: boolean;
  /**
   * Shown as a tile in the icon's place; an `icon` prop is spread after it and replaces it.
   */
  valueColor?: Swatch;
  /**
   * Stretches the wrapper and the button together.
   */
  full?: boolean;
  /** Of the button's face. */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** A spinner covers the item from the press on, for an item that the press takes away. */
  showLoader?: boolean;
};

const look = css.product_filters;

/** A chip: one value, as a small squared button. */
export function FilterItem({
  isSelected,
  valueColor,
  full,
  style,
  titleStyle,
  showLoader,
  onPress,
  ...button
}: Props) {
  // Nothing sets this back to false, so the spinner stays until the item unmounts. On an item that
  // remains on screen it would cover the chip for good.
  const [wasPressed, setWasPressed] = useState(false);
  return (
    <View style={[look.item, full && css.flex1]}>
      <OstrelButton
        translated
        icon={valueColor ? <FilterColorTile color={valueColor} /> : undefined}
        {...button}
        // A phone knows no `aria-pressed`.
        accessibilityState={{ selected: button['aria-pressed'] }}
        variant={isSelected ? undefined : 'light'}
        rounded={false}
        bold={false}
        halfPad
        fullWidth={full}
        buttonStyle={style}
        buttonTextStyle={titleStyle}
        onPress={() => {
          setWasPressed(true);
          onPress?.();
        }}
      />
      {showLoader && wasPressed && (
        <View style={[fill, centered, { backgroundColor: alphaColor(colors.bg, 0.5) }]}>
          <Loading />
        </View>
      )}
    </View>
  );
}

/**
 * Its left margin copies the colour tile's right margin, so both keep the same distance from the
 * title.
 */
export const FilterItemIconRemove = () => (
  <Icon icon="search.clear" size={em(1)} containerStyle={{ marginLeft: look.color_tile.marginRight }} />
);
