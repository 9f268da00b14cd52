/*
 * Offers what can be done with the rows ticked in edit mode: buy them, move them to the favourites
 * or remove them. Moving and removing are thunks that get the cart and an undo title, and editing
 * ends only when they report success. Buying goes straight to `navigateToOrder`, or where duties
 * apply through `OrderButton`, which has them calculated first.
 */
import { StyleSheet, View } from 'react-native';
import type { CartProduct } from '@/api/records/cart';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { moveLinesToFavs, removeLines } from '@/components/order/cart-lines/lineChanges';
import { toast } from '@/runtime/toast';
import { listOf, variantIds } from '@/screens/cart/cart/cartRules';
import type { Cart } from '@/screens/cart/cart/useCart';
import { selectIsFav } from '@/store/favs/selectors';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { css } from '@/styles/css';
import { centered, row } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { addMoney } from '@/utils/numbers/money';
import { CartFooterDutiesInfo, CartFooterSummaryLine, type Sums, TOTAL_TEXT } from './footerLines';
import { OrderButton } from './OrderButton';

function FooterOption({ icon, title, onPress }: { icon: string; title: string; onPress: () => unknown }) {
  return (
    <TouchableNice style={styles.option} onPress={onPress}>
      <Icon name={icon} size={em(1.75)} color={palette.black} />
      <OstrelText p4 color={palette.black}>
        {title}
      </OstrelText>
    </TouchableNice>
  );
}

/**
 * The caller has already cut `selected` down to rows of the shown tab, so a ticked id whose row is
 * gone reaches neither the sums nor the changes.
 */
export function EditingFooter({ cart, selected, ...sums }: Sums & { cart: Cart; selected: CartProduct[] }) {
  const { tab, hasDuties, dutiesAmount, cancelEditing } = cart;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { products, counts } = listOf(cart.content, tab);
  // Card ids stay in, since `orderParams` sorts them out for itself.
  const ids = variantIds(selected);
  // Gift cards can be bought and removed but not made favourites, so the move works on the rest.
  const goods = selected.filter(({ is_wku }) => !is_wku);
  // Comparing lengths is enough, because `selected` is a filtered copy of these same rows.
  const allSelected = selected.length === products.length;
  const canOrder = tab !== 'unavailable';

  async function moveToFavs() {
    // Favourites are read at the time of the press. Of three goods with one already among them,
    // two are moved and the toast speaks for the third, which stays in the cart.
    const moving = goods.filter(({ towar_id }) => !selectIsFav(store.getState(), towar_id));
    if (moving.length < goods.length) toast('infos.already_is_in_favs.title');
    const change = { products: moving, counts, undoTitle: 'infos.products_moved.title' };
    // With nothing left to move, the dispatch is skipped and editing ends right away. Otherwise a
    // falsy result keeps the selection, ready for another try.
    if (moving.length === 0 || (await dispatch(moveLinesToFavs(cart, change)))) cancelEditing();
  }

  // Unlike the move, this takes the whole selection, gift cards included, under a single undo
  // title.
  async function remove() {
    const change = { products: selected, counts, undoTitle: 'infos.products_removed.title' };
    if (await dispatch(removeLines(cart, change))) cancelEditing();
  }

  return (
    <>
      <CartFooterDutiesInfo {...sums} dutiesAmount={dutiesAmount} />
      {dutiesAmount > 0 && (
        <CartFooterSummaryLine
          label="cart.to_pay"
          amount={addMoney(sums.summary, dutiesAmount)}
          currency={sums.currency}
          textProps={TOTAL_TEXT}
        />
      )}
      {canOrder && hasDuties && goods.length > 0 && (
        <OrderButton cart={cart} title="actions.shop_now" ids={ids} />
      )}
      <View style={css.cartV2.footer.editing.wrapper}>
        <OstrelLink
          upper
          book
          noPad
          fontSizeLevel={4}
          title={allSelected ? 'actions.deselect_all' : 'actions.select_all'}
          onPress={() => cart.setSelectedItems(allSelected ? [] : variantIds(products))}
        />
        {selected.length === 0 ? (
          <FooterOption icon="search-delete-prompt" title="actions.cancel" onPress={cancelEditing} />
        ) : (
          <View style={row}>
            {canOrder && !hasDuties && (
              <FooterOption
                icon="options-shoping-bag"
                title="actions.shop_now"
                onPress={() => cart.navigateToOrder(ids)}
              />
            )}
            {goods.length > 0 && (
              <FooterOption icon="options-move-to-favorites" title="actions.move" onPress={moveToFavs} />
            )}
            <FooterOption icon="options-delete" title="actions.remove" onPress={remove} />
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ option: { ...centered, minWidth: em(5), paddingHorizontal: em(0.5) } });
