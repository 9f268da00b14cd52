/*
 * Ties every listed action type to the shape of its payload, so that dispatching code and reducers
 * are checked against one map. `action` looks up the type in that map to decide which argument it
 * demands, and the resulting object belongs to the union that reducers switch over, where testing
 * `type` narrows `payload`. A new action therefore starts with an entry in the map. All imports
 * are type-only, which leaves `action` as the sole code that runs.
 */
import type { LoginAnswer } from '@/api/endpoints/account';
import type { NotificationRecord } from '@/api/records/account';
import type { CartAnswer, FavsAnswer, GiftWrapRecord } from '@/api/records/cart';
import type { CountryRecord, DesignerRecord } from '@/api/records/catalogue';
import type { FavsFilters, ProductFilters } from '@/api/records/filters';
import type { OrderRecord, PromoCode } from '@/api/records/order';
import type { HomeBlock, SiteRecord } from '@/api/records/page';
import type { PSRFormValues, PSRItem } from '@/api/records/resale';
import type { WireBookAddress, WireUser } from '@/api/wire/account';
import type { WireCategory } from '@/api/wire/catalogue';
import type {
  WireCreatedOrder,
  WireDeliveryType,
  WireFoundation,
  WirePaymentMethods,
  WireShop,
} from '@/api/wire/checkout';
import type { WireClubBenefit, WireClubWallet } from '@/api/wire/club';
import type { Flag, IdName, Numeric } from '@/api/wire/common';
import type { WireFaqSection } from '@/api/wire/info';
import type { WireReturnReason } from '@/api/wire/order';
import type { WirePrepaidCard } from '@/api/wire/programmes';
import type { WireAppConfig, WireUsState } from '@/api/wire/session';
import type { Id } from '@/utils/data/ids';
import type {
  APP,
  CART,
  FAVS,
  FILTERS,
  INFO,
  MAIN,
  NOTIFICATIONS,
  ORDER,
  OSTREL_CLUB,
  OTHER,
  PREFERENCES,
  PRODS,
  PSR,
  SEARCH_HISTORY,
  USER,
  USER_ADDRESS,
  WKU,
} from './actionTypes';
import type { AUTH, SET_LANGUAGE, SET_LOCKED } from './baseActionTypes';
import type { GiftInfo } from './cart/state';
import type { Homepage, OrderPreferences, Preferences } from './main/state';
import type { AppVersions } from './other/state';
import type { SearchExtra } from './search/state';
import type { AppSliceState } from './template/state';

/**
 * Partial, so an update may carry just the fields that changed; a reader can't count on any one of
 * them. The resale cart takes the same shape.
 */
type CartUpdate = Partial<CartAnswer> & { _from_batch_action?: boolean };
type FavsUpdate = Partial<FavsAnswer>;
/**
 * `undefined` is part of the type on purpose of the call form: it lets `action(CART.LAST_ADDED)`
 * be written with no payload, so a reader has to allow for a missing object as well as a null id.
 */
type LastAdded = { towar_id?: Id | null; dont_play_haptic?: boolean } | undefined;
type Addresses = { addresses: WireBookAddress[] };
type FavDesigners = { designers: DesignerRecord[]; from_middleware?: boolean };

/** Creators read the clock, so that reducers stay pure. */
type Stamped = { now: number };

/** The payload of every type that a reducer or the middleware reads; `unknown` where only the type counts. */
export type Payloads = {
  /**
   * The constants can serve as keys although only their types are imported, because each has a
   * literal string type. This entry is keyed 'SET_LANGUAGE'; a constant widened to plain `string`
   * could not be used here.
   */
  [SET_LANGUAGE]: { lang: string };
  [SET_LOCKED]: Pick<AppSliceState, 'locked'>;
  [AUTH.LOGIN]: { token: string };
  [AUTH.LOGIN_FAILED]: { error: string };
  /**
   * With `unknown` the payload may be left out or be anything, and the compiler makes a reducer
   * narrow it before reading a field.
   */
  [AUTH.LOGOUT]: unknown;

  [APP.ONLINE_STATUS]: { online: boolean };
  [APP.WELCOME_COMPLETE]: unknown;
  [APP.SEARCH_IS_FOCUSED]: { is_focused: boolean };
  [APP.MAIN_CONFIG]: unknown;
  [APP.REMOTE_CONFIG]: WireAppConfig;
  [APP.CLEAR_CATALOGUE]: unknown;
  /**
   * Two forms share this type, so a reader must tell a list of blocks from a whole homepage first.
   */
  [MAIN.HOMEPAGE_BANNERS]: Homepage | HomeBlock[];
  [MAIN.COUNTRIES]: CountryRecord[];
  [MAIN.COUNTRIES_FOR_DELIVERY]: CountryRecord[];
  [MAIN.US_STATES]: { is_canadian: boolean; states: WireUsState[] };
  [PREFERENCES.DEFAULT_CATEGORY]: { id: number };
  [PREFERENCES.APP_LANG]: { lang: string };
  [PREFERENCES.BIOMETRICAL_LOGIN]: boolean;
  [PREFERENCES.BIOTYPE]: { bioType?: string };
  [PREFERENCES.SET_LAY]: Preferences['lay'] | undefined;
  [ORDER.SAVE_PREFERENCES]: { key: keyof OrderPreferences; val: OrderPreferences[keyof OrderPreferences] };

  [PRODS.DESIGNERS]: { designers: DesignerRecord[] };
  [PRODS.CATEGORIES]: { categories: WireCategory[] };
  [FILTERS.SET]: ProductFilters;
  [FILTERS.ADD]: ProductFilters;
  /**
   * Unlike `unknown`, `undefined` rejects a payload: passing filters along with a reset does not
   * compile.
   */
  [FILTERS.RESET]: undefined;
  /**
   * `now` is required, so the creator must supply the time; a reducer that called the clock itself
   * would give different results for the same action.
   */
  [SEARCH_HISTORY.ADD]: Stamped & { str: string; key?: string; extra: SearchExtra };
  [SEARCH_HISTORY.UPDATE]: { id: Id; key?: string; data: SearchExtra };
  [SEARCH_HISTORY.REMOVE]: { id: Id };
  [SEARCH_HISTORY.CLEAR]: { key?: string };
  [INFO.FAQ]: WireFaqSection[];
  [INFO.SITE]: Stamped & { name: string; site: SiteRecord };
  [OTHER.SET_APP_VERSIONS]: AppVersions;

  [CART.UPDATE]: CartUpdate;
  [CART.LAST_ADDED]: LastAdded;
  /**
   * Null is allowed but `undefined` is not, so the argument can't be left out: having no gift wrap
   * must be said with an explicit null.
   */
  [CART.GIFT]: GiftWrapRecord | null;
  [CART.GIFT_AVAILABILITY]: Flag | undefined;
  [CART.GIFT_INFO]: GiftInfo;
  [FAVS.UPDATE]: FavsUpdate;
  [FAVS.LAST_ADDED]: LastAdded;
  [FAVS.MANAGER.UPDATE_LISTS]: IdName[] | undefined;
  [FAVS.MANAGER.FILTERS.SET]: FavsFilters;
  [FAVS.MANAGER.FILTERS.ADD]: FavsFilters;
  [FAVS.MANAGER.FILTERS.RESET]: undefined;

  [USER.LOGIN]: Partial<LoginAnswer>;
  [USER.LOGOUT]: unknown;
  /**
   * The object is required even though its `user` may be missing; an empty object is a valid
   * update.
   */
  [USER.UPDATE]: { user?: WireUser };
  [USER.UPDATE_COUNTRY]: Pick<WireUser, 'country_id' | 'currency_id'>;
  [USER.USER_NAMES]: Pick<WireUser, 'first_name' | 'last_name'>;
  [USER.FAV_DESIGNERS]: FavDesigners;
  [USER.FAV_DESIGNERS_ADD]: FavDesigners;
  [USER.FAV_DESIGNERS_REMOVE]: FavDesigners;
  [USER.FAV_DESIGNERS_IDS]: { ids: Id[]; from_middleware?: boolean };
  [USER_ADDRESS.GET]: Addresses;
  [USER_ADDRESS.ADD]: Addresses & { friendly_name?: string };
  [USER_ADDRESS.UPDATE]: Addresses & { friendly_name?: string; address_id: Id };
  [USER_ADDRESS.REMOVE]: Addresses;
  [USER_ADDRESS.DEFAULT]: Addresses;
  [USER_ADDRESS.REMOVE_ALL]: Addresses;
  [NOTIFICATIONS.GET]: NotificationRecord[];
  [NOTIFICATIONS.UPDATE]: unknown;

  [ORDER.LIST]: { orders: OrderRecord[]; count?: number; sort_order: Id };
  [ORDER.RESET]: unknown;
  [ORDER.GET]: OrderRecord;
  [ORDER.CREATE]: { order?: WireCreatedOrder };
  [ORDER.DELIVERY_TYPES]: WireDeliveryType[];
  [ORDER.PAYMENT_METHODS]: WirePaymentMethods;
  [ORDER.PROMO_CODES]: PromoCode[];
  [ORDER.SHOPS]: WireShop[];
  [ORDER.RETURN_REASONS]: { reasons: WireReturnReason[] };
  [ORDER.FOUNDATIONS]: { foundations: WireFoundation[] };

  [OSTREL_CLUB.GET_WALLET]: { wallet?: WireClubWallet };
  [OSTREL_CLUB.GET_DONATED_POINTS]: { totalPointsTransferred?: Numeric };
  [OSTREL_CLUB.GET_BENEFITS]: WireClubBenefit[];
  [OSTREL_CLUB.GET_BENEFIT_CODE]: { id: Id; code?: string; endDate?: string };
  [OSTREL_CLUB.GET_REGULATIONS]: { regulations?: string };
  [OSTREL_CLUB.PARTICIPATE]: unknown;
  [OSTREL_CLUB.LEAVE]: unknown;
  [PSR.PARTICIPATE]: { isParticipated?: boolean };
  [PSR.FORM_VALUES]: PSRFormValues;
  /**
   * Just the one field is promised. Whole resale items still fit, but a reducer can't read
   * anything else from them.
   */
  [PSR.ITEMS]: { items: Pick<PSRItem, 'recommended_price'>[] };
  [PSR.CART.UPDATE]: CartUpdate;
  [PSR.FAVS.UPDATE]: FavsUpdate;
  [WKU.ADD_TO_CART]: Stamped & { value: Numeric };
  [WKU.REMOVE_FROM_CART]: { wku_id: string };
  [WKU.REMOVE_FROM_CART_MULTI]: { wku_ids: readonly string[] };
  [WKU.PREPAID_CARD_INFO]: WirePrepaidCard & { number?: string };
};

/**
 * Meant for one type at a time. Given a union of types, it would pair any of them with any of
 * their payloads, which is why `StoreAction` builds one member per key instead.
 */
export type ActionOf<Type extends keyof Payloads> = { type: Type; payload: Payloads[Type] };

/** What reducers switch over. Other types pass them too, and fall to the default case. */
export type StoreAction = { [Type in keyof Payloads]: ActionOf<Type> }[keyof Payloads];

/**
 * The rest tuple makes the payload optional exactly where its type admits `undefined`.
 * `action(USER.LOGOUT)` compiles, while `action(SET_LANGUAGE)` is refused until it gets `{ lang
 * }`.
 */
export function action<Type extends keyof Payloads>(
  type: Type,
  ...[payload]: undefined extends Payloads[Type] ? [Payloads[Type]?] : [Payloads[Type]]
) {
  // The cast is needed because the compiler can't match a generic type with its payload. The
  // `payload` key is present even when the argument was omitted, and then holds `undefined`.
  return { type, payload } as ActionOf<Type>;
}
