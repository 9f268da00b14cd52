import { groupBy, noop, sumBy } from 'es-toolkit';
import type { CartLine, CartProduct } from '@/api/records/cart';
import { loadWkuProduct } from '@/components/order/cart-lines/giftCardLines';
import { DeviceInfoMerged } from '@/config/deviceInfo';
import { Payments } from '@/payments/Payments';
import { prepareTpay } from '@/payments/tpay/prepareTpay';
import { cartActions } from '@/store/cart/actions';
import { mainActions } from '@/store/main/actions';
import { preferencesActions } from '@/store/main/preferencesActions';
import { orderActions } from '@/store/order/actions';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import { psrCartActions } from '@/store/psr/actions';
import { userActions } from '@/store/user/actions';
import { userDataActions } from '@/store/userData/actions';
import { sameId } from '@/utils/data/ids';
import type { OrderSession } from './OrderSession';
import { rememberedCode } from './preferences';

async function ensureCountry({ order, dispatch }: OrderSession) {
  const country = order.getCountryId() ? undefined : await DeviceInfoMerged.getDeviceCountry().catch(noop);
  if (country) await dispatch(userActions.setCountry(country, noop));
}

/** A remembered code is offered again only while the server accepts it. */
async function restoreOwnCode(session: OrderSession) {
  const code = rememberedCode(session.preferences);
  if (!code) return;
  const country_id = session.order.getCountryId();
  const answer = await session.dispatch(orderActions.checkPromoCode({ code, country_id }, noop));
  if (!answer?.is_valid) session.dispatch(preferencesActions.saveOrderPreference('user_promocode', null));
  else session.change({ user_promocode: { code: answer?.code ?? code, discount: answer?.discount } });
}

/** All that an order needs besides its lines. After a failure the screen goes on with what the store holds. */
export async function loadAllData(session: OrderSession) {
  const { dispatch } = session;
  const { isLoggedIn, countries, countriesForDelivery, usStates, canadianStates } = session.order.inputs;
  if (isLoggedIn) {
    // These are only shown, so the total does not wait for them.
    void dispatch(orderActions.getFoundations(noop));
    void dispatch(ostrelClubActions.getWallet(noop));
  }
  const own = isLoggedIn
    ? [
        dispatch(userDataActions.getAddresses()),
        (countries.length === 0 || countriesForDelivery.length === 0) && dispatch(mainActions.getCountries()),
      ]
    : [
        dispatch(mainActions.getCountries()),
        usStates.length === 0 && dispatch(mainActions.getUsStates(false)),
        canadianStates.length === 0 && dispatch(mainActions.getUsStates(true)),
      ];
  await Promise.all([...own, dispatch(orderActions.getPromoCodes()), dispatch(orderActions.getShops())]);
  await ensureCountry(session);
  await restoreOwnCode(session);
}

/** The payment methods of a country. */
export async function loadDataForCountry(session: OrderSession, country: string) {
  await prepareTpay(country);
  // All are kept: one that is not available yet, as a wallet that awaits the device's answer, may be so later.
  const methods = Payments.getAllMethods(country, true);
  session.change({ paymentMethods: { ...session.order.state.paymentMethods, [country]: methods } });
}

/** The cart's products in a country's prices. Without `onError` a failure is a toast. */
export function loadCart(
  { order, dispatch }: OrderSession,
  country_id?: string,
  onError?: (error: string) => void,
) {
  const { isPsrCart: is_psr } = order.params;
  return dispatch((is_psr ? psrCartActions : cartActions).loadAll({ country_id, is_psr }, onError));
}

/** The products that are counted. Two lines that have become the same variant become one. */
export const orderLines = (products: readonly CartProduct[], counts: readonly CartLine[]) => ({
  order_cart: products.filter((product) => counts.some(({ towar_id }) => sameId(towar_id, product.towar_id))),
  order_cart_counts: Object.entries(groupBy(counts, ({ towar_id }) => String(towar_id))).map(
    ([towar_id, lines]) => ({
      towar_id,
      count: sumBy(lines, ({ count }) => count),
    }),
  ),
});

/** The lines that the cart handed over, else those of the server's cart. */
export async function loadInitialCart(session: OrderSession) {
  const { order, dispatch, change } = session;
  const { products, counts, isPsrCart } = order.params;
  const isHandedOver = products !== undefined && counts !== undefined;
  // The cart's own lines are priced for the shopper's country, whatever the address.
  const countryID = (isHandedOver ? order.inputs.countryId : order.getCountryId()) ?? null;

  const [wku_prod, loaded] = await Promise.all([
    order.hasWku() ? dispatch(loadWkuProduct()) : undefined,
    isHandedOver
      ? products
      : loadCart(session, countryID ?? undefined, (load_error) => change({ load_error })),
  ]);
  if (!loaded) return;
  const { cart, psr } = session.store.getState();
  const fullCart = isPsrCart ? psr.cart.items : cart.items;
  change({ ...orderLines(loaded, counts?.length ? counts : fullCart), wku_prod, countryID, loading: false });
}
