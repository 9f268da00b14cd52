/*
 * Switches between a button that opens the order and one that asks for the duties while they apply
 * and are unknown.
 */
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import type { Cart } from '@/screens/cart/cart/useCart';
import { includesId } from '@/utils/data/ids';

type Props = { cart: Cart; title: string; ids?: string[] };

/** Orders the given lines, or else all. Where duties apply, its first press calculates them. */
export function OrderButton({ cart, title, ids }: Props) {
  // A calculation that fails or finds none turns `hasDuties` off, so the shopper can still go on
  // to the order.
  if (!cart.hasDuties || cart.dutiesAmount > 0)
    return <OstrelButton fullWidth title={title} onPress={() => cart.navigateToOrder(ids)} />;

  // Stays undefined without ids, which makes `calculateDuties` take the whole cart.
  const lines = ids && cart.content.cartCounts.filter(({ towar_id }) => includesId(ids, towar_id));
  return (
    <OstrelButton
      fullWidth
      title="actions.calculate_duties"
      loading={cart.calculating}
      onPress={() => cart.calculating || cart.calculateDuties(lines)}
    />
  );
}
