/*
 * Gives a guest two ways on from the cart: log in first, or order without an account. Both buttons
 * hand the same `params` to the next route. Meanwhile the screen watches the login state in the
 * store, and once that is true it replaces itself with the cart.
 */
import { useEffect } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';

/** Between a guest's cart and the checkout. A login may change the cart, so it leads back there. */
export function UnloggedScreen(props: ScreenProps<'order_unlogged'>) {
  const { params, componentId } = props;
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  useDebugName('ord_unl', props);

  // Runs on mount as well as after a change, so a shopper who is already logged in is also sent to
  // the cart.
  useEffect(() => {
    if (isLoggedIn) void NavigationService.replaceRoot(componentId, 'cart');
  }, [isLoggedIn, componentId]);

  // Replacing the root takes a moment, and without this the guest's choices would still be on view
  // to someone logged in.
  if (isLoggedIn) return <FSLoading />;

  const choices = (
    <>
      <OstrelButton fullWidth title="actions.login_and_checkout" route="login" params={params} />
      <OstrelButton
        fullWidth
        variant="light"
        title="actions.checkout_unlogged"
        route="order"
        params={params}
      />
    </>
  );
  return (
    <WholeScreenInformator
      infoName="login_to_checkout"
      customButtons={[]}
      footerProps={{ children: choices, style: { ...css.order.unlogged.footer, gap: em(1), padding: em(1) } }}
    />
  );
}
