import { noop } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { openInstancesOf } from '@/navigation/service/componentMap';
import { closeAllModals } from '@/navigation/service/modals';
import { isPaymentUnderWay } from '@/runtime/paymentsUnderWay';
import { toast } from '@/runtime/toast';
import { action } from '@/store/action';
import { USER } from '@/store/actionTypes';
import type { StoreAccess } from '@/store/thunk';
import { userActions } from '@/store/user/actions';
import { selectIsLoggedIn } from '@/store/user/selectors';

/** An order that stands is being paid, or its outcome shown. On iOS a provider's sheet closes with the modal under it. */
const isPaying = () => isPaymentUnderWay() || openInstancesOf('payment_status').length > 0;

/** The server has ended the session, so the app forgets it whether or not the request gets through. */
export async function endSession({ dispatch, getState }: StoreAccess) {
  // A guest who was refused something keeps the cart and what they have typed into the checkout.
  if (!selectIsLoggedIn(getState())) return void apiInstance.call('authLogout:post').catch(noop);

  await dispatch(userActions.logOut(true)).catch(() => dispatch(action(USER.LOGOUT)));
  // The tabs start afresh by themselves, but an open checkout or form still holds the member's data.
  if (!isPaying()) void closeAllModals();
  toast('login.log_out_complete');
}
