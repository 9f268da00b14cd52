/*
 * Shows how many pieces a line has and what they cost together, and turns typing and steps into a
 * count to ask the cart for. Typed text waits in the Counter until the field loses the focus or a
 * step is pressed; then it is checked, and either changeCount runs or an alert gives the reason.
 * After that the text is dropped and the field shows the count prop again, so a refused number
 * gives way to the cart's own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CartProduct } from '@/api/records/cart';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { openAlert } from '@/components/modals/modalApi';
import { WithCurrencySign } from '@/components/product/price/WithCurrencySign';
import { _ } from '@/i18n/translate';
import { spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { multiplyMoney } from '@/utils/numbers/money';
import { CartItemCountSelector } from './CartItemCountSelector';
import { discountOf, isReduced, readCount } from './rowRules';
import { touches } from './touches';

export type CartItemCountProps = {
  data: CartProduct;
  /**
   * The total price is worked out from this count; a number that is still being typed does not
   * move it.
   */
  count: number;
  available: boolean;
  changeCount: (count: number) => unknown;
  /** Shows the counter even for the last piece. */
  forceDisplayCounter?: boolean;
  editing?: boolean;
  /**
   * Leaves out the counter alone; the price stays.
   */
  hideCounter?: boolean;
};

function Counter({ data, count, available, changeCount, forceDisplayCounter, editing }: CartItemCountProps) {
  const { stock } = data;
  // Held only until it is accepted or refused, so that the field never shows a count that the cart lacks.
  const [typed, setTyped] = useState<string>();

  async function submit(text: string | undefined) {
    // A blur with nothing typed ends here and sends no request.
    if (text === undefined) return;
    // Text equal to the present count skips readCount, so a line of 6 pieces with a stock of 5 can
    // be left at 6 without an alert. Typing 7 there is refused as over_stock.
    const wanted = text === String(count) ? count : readCount(text, stock);
    if (typeof wanted === 'number') await changeCount(wanted);
    else openAlert(_(`cart.cart_error.${wanted}`, [data.title]));
    // Comes after the await, so the typed number stays in the field until changeCount is done.
    setTyped(undefined);
  }

  // The row forces the counter when the count exceeds the stock: with 2 pieces and a stock of 1,
  // the label for the last piece would leave no way to lower the count.
  if (available && !forceDisplayCounter) {
    if (stock === 1) {
      return (
        <View style={touches.none}>
          <OstrelText p4 sale left>
            product.label.last_item
          </OstrelText>
        </View>
      );
    }
    // The negation also catches a missing stock, because undefined >= 0 is false.
    if (!(stock >= 0)) return null;
  }

  // A step starts from the typed text if there is any and then passes the same check as a blur: an
  // emptied field counts as 0, so plus asks for 1. With nothing typed, the step goes straight to
  // changeCount.
  return (
    <CartItemCountSelector
      value={typed ?? String(count || 1)}
      maxValue={stock}
      disabled={editing || !available}
      onChange={setTyped}
      onEndEditing={() => submit(typed)}
      changeValue={(step) =>
        typed === undefined ? changeCount(count + step) : submit(String((Number(typed) || 0) + step))
      }
    />
  );
}

function PriceLabel({ data }: { data: CartProduct }) {
  // The discount comes before the premiere date, so a line has one label at most. A discount of 20
  // reads -20% unless the product brings its own label.
  const discount = discountOf(data);
  if (discount > 0) {
    return (
      <OstrelTextTranslated p5 pad0 right color={palette.dark_grey}>
        {data.discount_label || `-${discount}%`}
      </OstrelTextTranslated>
    );
  }
  if (!data.premiere_date) return null;
  // The parts change places: 2030-01-31 becomes 31.01.2030.
  const date = data.premiere_date.split('-').reverse().join('.');
  return (
    <OstrelTextTranslated p5 pad0 right sale>
      {`${_('product.labels.premiere').toUpperCase()}: ${date}`}
    </OstrelTextTranslated>
  );
}

/** How many pieces the line has, and what they cost. */
export function CartItemCount(props: CartItemCountProps) {
  const { data, count } = props;
  return (
    <View
      style={[
        styles.block,
        touches.controlsOnly,
        { alignItems: discountOf(data) > 0 ? 'flex-start' : 'flex-end' },
      ]}
    >
      {!props.hideCounter && <Counter {...props} />}
      <View style={[styles.price, touches.none]}>
        {data.price !== undefined && (
          <WithCurrencySign
            price={multiplyMoney(data.price, count)}
            currency={data.currency}
            textProps={{
              p3: true,
              pad0: true,
              book: true,
              right: true,
              color: isReduced(data) ? palette.sale : palette.black,
            }}
          />
        )}
        <PriceLabel data={data} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // An amount with no room beside the counter goes below it, whole.
  block: { ...spreadRow, flexWrap: 'wrap', gap: em(0.25), marginTop: em(0.5) },
  price: { flexGrow: 1, flexShrink: 1 },
});
