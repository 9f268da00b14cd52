/*
 * Lays out the text side of a row: designer, title, colour and size on top, the counter and prices
 * below, and the options button in the corner. It holds no state; the count, the availability and
 * changeCount pass through to CartItemCount. The text block on top carries touches.none, while the
 * wrappers that hold a control carry touches.controlsOnly, so a new control belongs in one of the
 * latter.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OmnibusPrice } from '@/components/product/price/OmnibusPrice';
import { WithCurrencySign } from '@/components/product/price/WithCurrencySign';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { centered, square } from '@/styles/fragments';
import { em, icos } from '@/styles/units';
import { multiplyMoney } from '@/utils/numbers/money';
import { CartItemCount, type CartItemCountProps } from './CartItemCount';
import { isReduced } from './rowRules';
import { touches } from './touches';

/**
 * hideCounter is left out because it is worked out here from the product and is not for the caller
 * to choose.
 */
type Props = Omit<CartItemCountProps, 'hideCounter'> & {
  asFavItem?: boolean;
  /** Opens the row's options; without it there is no button for them. */
  openModal?: () => void;
};

const look = css.cartV2.item.details;

function Trait({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.trait}>
      <OstrelTextTranslated p4 pad0 grey left style={styles.label}>{`${label}:`}</OstrelTextTranslated>
      <OstrelTextTranslated p4 pad0 left numberOfLines={1} style={styles.value}>
        {value}
      </OstrelTextTranslated>
    </View>
  );
}

/**
 * The rest object gathers what CartItemCount needs, so a prop added to its type is passed on
 * without a change here.
 */
export function CartItemDetails({ asFavItem, openModal, ...line }: Props) {
  const { data, count, editing } = line;
  // Without a designer the title becomes the first text and takes over besideButton, as the first
  // text is the one next to the options button.
  const designer = data.designer?.name;
  // The old price stands for all pieces, as the present one does: 100 each makes 200 for a count
  // of 2. It sits in the size block, so a line without a size name does not show it. A gift card
  // is priced as one piece whatever the count says, and neither it nor a psr product gets a
  // counter.
  return (
    <View style={[look.wrapper, touches.controlsOnly]}>
      <View style={touches.none}>
        {designer ? (
          <OstrelTextTranslated
            h3
            pad0
            upper
            left
            numberOfLines={asFavItem ? 2 : 1}
            style={styles.besideButton}
          >
            {designer}
          </OstrelTextTranslated>
        ) : null}
        <OstrelTextTranslated p3 left numberOfLines={1} style={!designer && styles.besideButton}>
          {data.title}
        </OstrelTextTranslated>
        {data.color?.name ? (
          <Trait label={_('product.label.color')} value={data.color.name.toUpperCase()} />
        ) : null}
        {data.size?.name ? (
          <View style={look.size.wrapper}>
            <Trait label={_('product.label.size')} value={data.size.name} />
            {isReduced(data) && data.old_price !== undefined && count > 0 && (
              <WithCurrencySign
                price={multiplyMoney(data.old_price, count)}
                currency={data.currency}
                style={styles.oldPrice}
                textProps={{ grey: true }}
              />
            )}
          </View>
        ) : null}
      </View>
      {!asFavItem && (
        <View style={touches.controlsOnly}>
          <CartItemCount
            {...line}
            count={data.is_wku ? 1 : count}
            hideCounter={Boolean(data.is_psr || data.is_wku)}
          />
          <View style={touches.none}>
            <OmnibusPrice product={data} containerStyle={look.lowestPrice.container} />
          </View>
        </View>
      )}
      {openModal && (
        <TouchableNice
          aria-label={_('cart.modal.title')}
          disabled={editing}
          hitSlop={em(1)}
          bgBorderless
          style={[styles.options, editing && touches.none]}
          onPress={openModal}
        >
          <Icon type="svg" name="menu-dots" size={icos.large} />
        </TouchableNice>
      )}
    </View>
  );
}

/**
 * The options button is placed absolutely and reaches past the top right corner, so it takes no
 * room in the layout; the 85% limit keeps the first text from running under it. In a trait the
 * value may shrink, so a long name is cut to one line beside its label.
 */
const styles = StyleSheet.create({
  besideButton: { maxWidth: '85%' },
  trait: { ...look.size.sizeWrapper, flexShrink: 1, gap: em(0.5) },
  label: { ...look.colorText, width: 'auto' },
  value: { width: 'auto', flexShrink: 1 },
  oldPrice: { ...look.price_old, width: 'auto' },
  options: { ...centered, ...square(em(3.5)), position: 'absolute', top: -em(1), right: -em(0.75) },
});
