/*
 * Shows the products of one resale order with a button to the order's details. OrderLines makes a
 * Line for each entry, and Line reshapes the entry into the prod object that it gives to
 * OrderItem. OrderItem is told to leave out its price, and the amounts go in as its extra line.
 */
import { View } from 'react-native';
import type { WireResaleOrder, WireResaleOrderLine } from '@/api/wire/resale';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OrderItem } from '@/components/order/item/OrderItem';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { cardBody } from '@/screens/resale/shared/cardBody';
import { formatName } from '@/screens/resale/shared/formatName';
import { css } from '@/styles/css';
import { spreadRow } from '@/styles/fragments';
import { multiplyMoney } from '@/utils/numbers/money';

function Line({ line }: { line: WireResaleOrderLine }) {
  const { title, img, count = 1, price, currency } = line;
  // designer, color and size become objects with a name, so the formatted texts are wrapped. The
  // label after the dash is translated here because it is joined into a longer text.
  const prod = {
    title,
    img,
    designer: { name: `${formatName('designer', line.designer)} - ${_('psr.label.title')}` },
    color: { name: formatName('color', line.color) },
    size: { name: formatName('size', line.size) },
  };
  // For a price of 50 and a count of 2, the first text is '2x' with the price of one piece, and
  // the second is the total of 100.
  const amounts = (
    <View style={spreadRow}>
      <OstrelTextTranslated p3>{`${count}x ${getFormattedPrice(price, currency)}`}</OstrelTextTranslated>
      <OstrelTextTranslated p3 book>
        {getFormattedPrice(multiplyMoney(price, count), currency)}
      </OstrelTextTranslated>
    </View>
  );
  return (
    <OrderItem
      exists
      bordered
      disabled
      withoutPrice
      onPress={false}
      prod={prod}
      count={count}
      extraLine={amounts}
      contentContainerStyle={css.psr_main_screen.order_item}
    />
  );
}

/**
 * An order without items shows just the heading and the button.
 */
export function OrderLines({ order: { orderId, items = [] } }: { order: WireResaleOrder }) {
  return (
    <View style={cardBody}>
      <OstrelText p2 book left>
        user.orders.ordered_prods
      </OstrelText>
      <View>
        {items.map((line) => (
          <Line key={`${line.img}/${line.title}/${formatName('size', line.size)}`} line={line} />
        ))}
      </View>
      <OstrelButton
        fullWidth
        variant="light"
        title="psr.actions.order_details"
        onPress={() => NavigationService.navigate('order_details', { order_id: orderId, is_psr: true })}
      />
    </View>
  );
}
