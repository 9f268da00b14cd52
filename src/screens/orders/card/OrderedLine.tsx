/*
 * Draws one line of an order by feeding its record to the general OrderItem row, whose own price
 * is switched off in favour of LinePrices.
 */
import type { OrderItemRecord } from '@/api/records/order';
import { isPreOwnedVariant } from '@/api/requests/preOwned';
import { OrderItem } from '@/components/order/item/OrderItem';
import { constants } from '@/config/constants';
import { type Id, sameId } from '@/utils/data/ids';
import { LinePrices } from './LinePrices';

type Props = { line: OrderItemRecord; currency?: string; giftBoxTowarId?: Id };

/**
 * The default id applies also when the card above passes giftBoxTowarId on as undefined.
 */
export function OrderedLine({
  line,
  currency,
  giftBoxTowarId = constants.SPECIAL_TOWAR_IDS.GIFT_BOX,
}: Props) {
  // Gift boxes and pre-owned variants have no product page, so their row is disabled.
  const hasNoPage = sameId(line.towar_id, giftBoxTowarId) || isPreOwnedVariant(line.towar_id);

  return (
    <OrderItem
      exists
      bordered
      withoutPrice
      prod={{ ...line, currency: line.currency ?? currency }}
      count={line.count}
      disabled={hasNoPage}
      extraLine={
        <LinePrices
          count={line.count}
          price={line.price}
          oldPrice={line.old_price}
          total={line.sum_price}
          currency={currency}
        />
      }
    />
  );
}
