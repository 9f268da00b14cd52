/*
 * Sets the two sources of an order apart: what it reads from the store, which can change while the
 * checkout is open, and the parameters it was opened with. `readParams` fills in defaults, so
 * later code need not check for a missing list of gift cards or flag.
 */
import type { CartLine, CartProduct } from '@/api/records/cart';
import type { OrderScreenParams } from '@/navigation/params/checkout';
import type { RootState } from '@/store/rootReducer';
import type { Id } from '@/utils/data/ids';

/** What an order reads from the store. Every member keeps its identity until it changes. */
export const selectInputs = ({ cart, order, user, user_data, main, wku, ostrel_club }: RootState) => ({
  gift: cart.gift,
  isGiftAvailable: Boolean(cart.gift_info.is_available),
  shops: order.shops,
  promoCodes: order.promo_codes,
  foundations: order.foundations,
  userAddresses: user_data.addresses,
  countryId: user.country_id,
  isLoggedIn: Boolean(user.authenticated),
  countries: main.countries,
  countriesForDelivery: main.countries_for_delivery,
  usStates: main.us_states,
  canadianStates: main.canadian_states,
  currencyId: main.preferences.currency_id,
  isOstrelClubEnabled: Boolean(main.remote_config.isOstrelClubEnabled),
  virtualGiftCards: wku.cards_in_cart,
  ocParticipated: ostrel_club.isParticipated,
  ocLevel: ostrel_club.currentLevel,
});

export type OrderInputs = ReturnType<typeof selectInputs>;

export type OrderParams = {
  /**
   * Used as they are only when `counts` came too; otherwise the cart is loaded.
   */
  products?: CartProduct[];
  /**
   * A count that is missing, 0 or not a number is read as 1.
   */
  counts?: CartLine[];
  isPsrCart: boolean;
  wku_ids: Id[];
  /**
   * Falls back to the moment the parameters are read.
   */
  chosenAt: number;
};

/** A link may open the screen with no parameters, or with the lines alone. */
export const readParams = (params?: Partial<OrderScreenParams>): OrderParams => ({
  products: params?.products,
  counts: params?.counts?.map(({ towar_id, count }) => ({ towar_id, count: Number(count) || 1 })),
  isPsrCart: Boolean(params?.isPsrCart),
  wku_ids: params?.wku_ids ?? [],
  chosenAt: params?.chosenAt ?? Date.now(),
});
