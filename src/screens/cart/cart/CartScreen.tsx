/*
 * Draws the cart from the single object that `useCart` returns, and hands that object to the tabs
 * and the footer so that they act on the same state. A load error replaces the whole screen and
 * offers `initScreen` as the retry. Otherwise the tabs are left out while the lists load, and the
 * footer and the edit button also need at least one row in the shown tab.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { useComponentId, useTopBarButton } from '@/navigation/hooks';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { addRightButton, clearButtons } from '@/navigation/setup/topBar';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { listOf } from './cartRules';
import { CartFooter } from './footer/CartFooter';
import { type Cart, useCart } from './useCart';
import { CartSnackbar } from './views/CartSnackbar';
import { CartTabs } from './views/CartTabs';

const EDIT_BUTTON = 'switchEditing';

function useEditButton(isOffered: boolean, { editing, switchEditing }: Cart) {
  const componentId = useComponentId();
  useTopBarButton(EDIT_BUTTON, () => switchEditing(!editing));

  // Has to run on each flip of `editing`, since the button's text names what the next press does:
  // cancel while editing, edit otherwise.
  useEffect(() => {
    const text = editing ? 'actions.cancel' : 'actions.edit';
    if (isOffered) addRightButton({ id: EDIT_BUTTON, text, upper: !editing }, componentId);
    else clearButtons('right', componentId);
  }, [isOffered, editing, componentId]);
}

export function CartScreen({ fromPsr }: ScreenProps<'cart'>) {
  const cart = useCart(Boolean(fromPsr));
  const { lists, snackbar, waiting_for } = cart;
  const hasItems = !lists.error && !lists.loading && listOf(cart.content, cart.tab).products.length > 0;
  useEditButton(hasItems, cart);
  useDebugName('cart', cart);

  if (lists.error) return <WholeScreenError error={lists.error} onPressRetry={lists.initScreen} />;
  return (
    <View style={css.cartV2.content_wrapper}>
      {!lists.loading && <CartTabs cart={cart} />}
      {snackbar && <CartSnackbar text={snackbar.title} absolute={!hasItems} onPress={cart.undo} />}
      {hasItems && <CartFooter cart={cart} />}
      {(lists.loading || Boolean(waiting_for)) && <FSLoading />}
    </View>
  );
}
