/*
 * Shows a small line of price information under rules that depend on the shop's country. A lowest
 * price is shown in every country. When there is none, a shop in the EU gets nothing at all, and
 * elsewhere the line says whether duties are included.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { WireProductBase } from '@/api/wire/product';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { css } from '@/styles/css';
import { WithCurrencySign } from './WithCurrencySign';

export type OmnibusPriceProps = {
  product: Partial<Pick<WireProductBase, 'lowest_price' | 'currency' | 'price_include_duties'>>;
  /** Its `justifyContent` also aligns the text. */
  containerStyle?: StyleProp<ViewStyle>;
  textAlign?: TextStyle['textAlign'];
};

/**
 * A preferred country that is absent from the loaded list counts as outside the EU.
 */
const selectShopsInEu = ({ main }: RootState) =>
  main.countries.some(({ country_id, is_eu }) => is_eu && country_id === main.preferences.country_id);

/**
 * Other values of `justifyContent`, such as `center`, give undefined and leave the text's own
 * alignment in place.
 */
function alignmentOf(containerStyle: StyleProp<ViewStyle>) {
  const justified = StyleSheet.flatten(containerStyle)?.justifyContent;
  if (justified === 'flex-end') return 'right';
  return justified === 'flex-start' ? 'left' : undefined;
}

/** The lowest price of the last 30 days; without one, and outside the EU, whether duties are included. */
export function OmnibusPrice({ product, containerStyle, textAlign }: OmnibusPriceProps) {
  const inEu = useAppSelector(selectShopsInEu);
  // A missing price becomes NaN, and null or an empty string becomes 0. Both are falsy, so they
  // count as no price, as does a real 0.
  const lowest = Number(product.lowest_price);
  if (!lowest && inEu) return null;

  // An explicit `textAlign` wins over the one taken from the container.
  const align = textAlign ?? alignmentOf(containerStyle);
  const textProps = { grey: true, style: [css.omnibus_price.price, align && { textAlign: align }] };
  return (
    <View style={[css.omnibus_price.container, containerStyle]}>
      {lowest ? (
        <WithCurrencySign
          price={lowest}
          currency={product.currency}
          prefix={`${_('infos.lowest_price').trimEnd()} `}
          textProps={textProps}
        />
      ) : (
        <OstrelText {...textProps}>
          {product.price_include_duties
            ? 'infos.taxes_and_duties_included'
            : 'infos.taxes_and_duties_excluded'}
        </OstrelText>
      )}
    </View>
  );
}
