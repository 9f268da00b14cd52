/*
 * Offers the way from a short row of products to the full list for its filters. One `open` handler
 * serves the button and, if asked for, the whole card. The result is a bare button, a card in
 * which the button alone reacts, or a card that reacts everywhere. The card's measures come from
 * the same layout styles as the tiles.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ProductFilters } from '@/api/records/filters';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Icon } from '@/components/brand/icon/Icon';
import { nominalTileHeight } from '@/components/product/tile/measures';
import { tileActionIcons } from '@/components/product/tile/tileActionIcons';
import type { ProductLayout } from '@/components/product/tile/types';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { centered } from '@/styles/fragments';
import { em } from '@/styles/units';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

type Props = {
  filters: ProductFilters;
  /** The card takes the size of this layout's tiles. */
  lay?: ProductLayout;
  /** The whole card opens the list, not only its button. */
  pressable?: boolean;
  /** The button alone. */
  notCard?: boolean;
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
};

/** The see-all card at the end of a row. */
export function MoreProducts({ filters, lay = 'compact', pressable, notCard, style, cardStyle }: Props) {
  const { more_prods, card, prod } = css.prod_list;
  const open = () => NavigationService.productList(filters);
  const button = (
    <OstrelButton title="actions.see_all" buttonTextStyle={more_prods.button.txt} onPress={open} />
  );
  // The bare button returns before any measuring, so `lay`, `pressable`, `style` and `cardStyle`
  // have no effect on it.
  if (notCard) return <View style={centered}>{button}</View>;

  const { wrapper, icon } = prod[lay];
  // Later entries win in a style array, so the caller's `style` can override the width and height
  // taken from the layout.
  const box = [
    { width: wrapper.width, height: nominalTileHeight(lay) },
    more_prods.wrapper.common,
    lay === 'compact' && more_prods.wrapper.compact,
    style,
  ];
  const content = (
    <View style={[card, more_prods.card, centered, { gap: em(1) }, cardStyle]}>
      <Icon {...tileActionIcons.get('more_prods')} size={3 * icon.size} color={icon.color} />
      {button}
    </View>
  );

  // In the touchable version the wrapper has no role, is not accessible and is out of the tab
  // order. The button inside does the same thing and remains the one control for screen readers
  // and keyboards.
  if (!pressable) return <View style={box}>{content}</View>;
  return (
    <TouchableNiceBase role="none" accessible={false} tabIndex={-1} useForeground style={box} onPress={open}>
      {content}
    </TouchableNiceBase>
  );
}
