/*
 * Lays out the text beside an item's picture: designer and title on top, then the variant lines,
 * and the price at the bottom. A caller's `customContent` takes the place of the variant lines and
 * of the price line together, while the omnibus price and the corner label depend only on their
 * own props. `PriceLine` decides whether the count is plain text or a `CountButton`.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OmnibusPrice } from '@/components/product/price/OmnibusPrice';
import { Price } from '@/components/product/price/Price';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { DoubleLine } from './DoubleLine';
import type { ItemProduct, OrderItemRowProps } from './types';

type Props = OrderItemRowProps & { prod: ItemProduct };

const look = css.cart.item;

/**
 * The count with its icon, pressable only when the row is neither disabled nor being edited. A
 * disabled row loses the icon too, unless it is being edited.
 */
function CountButton({ count, disabled, editing, onChangeCountPress }: Props) {
  const face = (
    <View style={styles.count}>
      {(!disabled || editing) && <Icon icon="cart.change_count" size={look.pcs.icon.size} />}
      <OstrelTextTranslated p4>{`${count} ${_('cart.count').toLowerCase()}`}</OstrelTextTranslated>
    </View>
  );
  // The bare face is returned without a touchable around it, so it handles no press itself.
  return disabled || editing ? face : <TouchableNice onPress={onChangeCountPress}>{face}</TouchableNice>;
}

function PriceLine(props: Props) {
  const { prod, count, inlineQty } = props;
  // Compared with undefined, so a count of 0 is still shown.
  const hasCount = count !== undefined;
  // With `inlineQty` the count stands as text before the price, as in `2 x `, and `Price` gets no
  // count. Otherwise `Price` receives the count and the button shows it.
  return (
    <View style={look.last_row}>
      {hasCount && inlineQty && (
        <OstrelTextTranslated p3 grey style={styles.ownWidth}>{`${count} x `}</OstrelTextTranslated>
      )}
      {hasCount && !inlineQty && <CountButton {...props} />}
      <Price
        prod={prod}
        count={inlineQty ? undefined : count}
        reversed
        left={inlineQty}
        textProps={{ p3: true }}
      />
    </View>
  );
}

/** Everything beside the picture of an item. */
export function ItemDescription(props: Props) {
  const { prod, customContent } = props;
  const designer = prod.designer?.name;
  // A fragment, so the blocks become direct children of the caller's container, which therefore
  // decides how they are spaced. `titleProps` and `subtitleProps` are spread after `style`, so a
  // style given there replaces `ownWidth` instead of adding to it.
  return (
    <>
      <View>
        <View style={customContent ? styles.oneLine : undefined}>
          {designer ? (
            <OstrelTextTranslated h3 upper left style={styles.ownWidth} {...props.titleProps}>
              {designer}
            </OstrelTextTranslated>
          ) : null}
          <OstrelTextTranslated p3 left numberOfLines={2} style={styles.ownWidth} {...props.subtitleProps}>
            {prod.title}
          </OstrelTextTranslated>
        </View>
        {customContent || (
          <View style={styles.lines}>
            {prod.color?.name ? (
              <DoubleLine upper label="product.label.color" val={prod.color} choices={prod.colors} />
            ) : null}
            {prod.size?.name ? (
              <DoubleLine label="product.label.size" val={prod.size} choices={prod.sizes} />
            ) : null}
            {props.extraLine}
          </View>
        )}
      </View>
      <View>
        {!customContent && !props.withoutPrice && <PriceLine {...props} />}
        {props.showOmnibus && <OmnibusPrice product={prod} textAlign="right" />}
      </View>
      {props.extraLabel ? (
        <View style={[styles.corner, { backgroundColor: props.borderColor ?? look.icon.color }]}>
          <OstrelText p5 upper color={props.extraLabelColor ?? look.action_icon.color}>
            {props.extraLabel}
          </OstrelText>
        </View>
      ) : null}
    </>
  );
}

/**
 * `ownWidth` lets a long text shrink within its row. `corner` is positioned absolutely, so the
 * label takes no room from the blocks and may lie over them.
 */
const styles = StyleSheet.create({
  oneLine: { ...centeredRow, flexWrap: 'wrap', columnGap: em(0.5) },
  ownWidth: { width: 'auto', flexShrink: 1 },
  lines: { marginTop: em(0.25), gap: em(0.15) },
  count: { ...look.pcs.btn, gap: em(0.25) },
  corner: { position: 'absolute', top: 0, right: 0, paddingHorizontal: em(0.5) },
});
