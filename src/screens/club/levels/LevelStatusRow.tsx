/*
 * Renders one row of a status box: a mark if a colour is given, the title, the amount and a
 * tooltip button. It holds no state, so the same row works under the bar and by itself in a box of
 * its own.
 */
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { WithCurrencySign } from '@/components/product/price/WithCurrencySign';
import type { TranslationKey } from '@/i18n/tables/translations';
import { css } from '@/styles/css';
import type { Amount } from '@/utils/numbers/money';

type Props = {
  /** Of the mark that ties the row to its segment of the bar. */
  color?: string;
  title: TranslationKey;
  price: Amount;
  /**
   * LevelStatus sets this for the active spending alone; the other rows leave it undefined.
   */
  priceColor?: string;
  currency: string | null;
  toolTipDescription: TranslationKey;
};

const { status } = css.ostrel_club.levels;

export function LevelStatusRow({ color, title, price, priceColor, currency, toolTipDescription }: Props) {
  // The title's view takes the free width, which keeps the amount and the tooltip button at the
  // end of the row with or without a mark.
  return (
    <View style={status.row}>
      {color ? <View style={[status.mark, { backgroundColor: color }]} /> : null}
      <View style={css.flex1}>
        <OstrelText p3 left>
          {title}
        </OstrelText>
      </View>
      <WithCurrencySign
        price={price}
        currency={currency}
        textProps={{ p2: true, book: true, color: priceColor }}
      />
      <OstrelTooltipButton content={toolTipDescription} />
    </View>
  );
}
