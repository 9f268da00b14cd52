/*
 * Draws what follows a tile's prices: promotion lines, the OmnibusPrice and the runway label, or a
 * mark that the product is unavailable. TileCard picks one of the two components and hands it to
 * TitleAndPrice as the footer. The colour of a promotion line is settled before drawing, from the
 * palette or from the record.
 */
import { StyleSheet, View } from 'react-native';
import { promoLinesOf } from '@/api/answers/productParts';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OmnibusPrice } from '@/components/product/price/OmnibusPrice';
import { translateDynamic } from '@/i18n/translate';
import { css } from '@/styles/css';
import { frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { RunwayLabel } from './RunwayLabel';
import type { ProductLayout, TileProduct } from './types';

/**
 * The wider type allows a lookup by whatever name a record carries, at the price of testing what
 * comes back.
 */
const namedColors: Record<string, unknown> = palette;

const promoLines = ({ promo_description }: TileProduct) =>
  promoLinesOf(promo_description).map(({ text, color = '', hexColor }) => {
    // "iRed" gives the palette's value. A name that is unknown or missing, or that leads to
    // something other than a string, falls back to hexColor, and without that the line keeps the
    // layout's own colour.
    const named = namedColors[color];
    return { text, color: typeof named === 'string' ? named : hexColor };
  });

type Props = { prod: TileProduct; lay: ProductLayout; withPromo: boolean };

/** What stands under a tile's prices. */
export function TileFooter({ prod, lay, withPromo }: Props) {
  // Turning promotions off empties just these lines. The OmnibusPrice is left out for "full"
  // because TitleAndPrice draws it there itself, below both columns.
  const lines = withPromo ? promoLines(prod) : [];
  return (
    <>
      {lines.map(({ text, color }) => (
        <OstrelTextTranslated
          key={text}
          style={[css.prod_list.prod[lay].extra_label, color ? { color } : null]}
        >
          {text}
        </OstrelTextTranslated>
      ))}
      {lay !== 'full' && <OmnibusPrice product={prod} containerStyle={styles.centered} textAlign="center" />}
      <RunwayLabel prod={prod} lay={lay} fromLabel />
    </>
  );
}

/** Looks like a button that is switched off, and stands in the footer's place. */
export function UnavailableMark({ textKey }: { textKey: string }) {
  // A language may leave a state without words.
  if (!translateDynamic(textKey)) return null;
  // When the words are missing, the null above leaves the price's place empty as well, since
  // TileCard still hides the price.
  return (
    <View style={styles.mark}>
      <OstrelText p5 upper grey>
        {textKey}
      </OstrelText>
    </View>
  );
}

const styles = StyleSheet.create({
  centered: { justifyContent: 'center', maxWidth: '100%' },
  mark: {
    ...frame(palette.inactive),
    alignSelf: 'stretch',
    marginTop: em(0.25),
    padding: em(0.5),
    backgroundColor: palette.white,
  },
});
