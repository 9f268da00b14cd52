/*
 * Renders one label line above a product's names, or nothing at all. A final sale comes before the
 * product's own labels, and its chip becomes a tooltip button just where the caller lets it take
 * touches.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import type { ProductLayout, TileProduct } from './types';

type Props = { prod: TileProduct; lay: ProductLayout; left?: boolean; takesTouches?: boolean };

/**
 * The chip borrows its font sizes from the grid whatever the layout, while an ordinary label
 * follows lay.
 */
const { grid } = css.prod_list.prod;

/** The line above the designer: the final-sale chip, or else the product's first label with a text. */
export function ProductLabel({ prod, lay, left, takesTouches }: Props) {
  if (prod.final_sale) {
    const chip = (
      <View style={styles.chip}>
        <OstrelText book upper dark style={{ fontSize: grid.runway.fontSize }}>
          product.labels.final_sale
        </OstrelText>
        <Icon icon="tooltip" size={grid.labels.label.fontSize} />
      </View>
    );
    // Inside a tile the whole card may be a link, and TileCard switches touches off there, so the
    // chip stays a plain view with no button of its own. Leaving takesTouches out has the same
    // effect.
    if (!takesTouches) return chip;
    return (
      <OstrelTooltipButton content="product.labels.final_sale_tooltip" style={styles.button}>
        {chip}
      </OstrelTooltipButton>
    );
  }

  // Labels with an empty text are skipped, so an empty one followed by "New season" gives "New
  // season". A missing list ends in null.
  const text = prod.labels?.find((label) => label.text)?.text;
  if (!text) return null;
  return (
    <OstrelTextTranslated upper left={left} numberOfLines={1} style={css.prod_list.prod[lay].labels.label}>
      {text}
    </OstrelTextTranslated>
  );
}

/**
 * Without flex-start, the chip and its button would stretch over the width of the column.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  chip: {
    ...centeredRow,
    alignSelf: 'flex-start',
    gap: em(0.5),
    paddingHorizontal: em(0.5),
    paddingVertical: em(0.4),
    borderRadius: em(0.15),
    backgroundColor: palette.ultra_light2,
  },
});
