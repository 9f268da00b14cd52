import type { Fault, Target } from '@sandbox/control/interference';
import { ORDER } from '../checkout/orderSteps';
import { bag } from './road';

export const FAULTS = {
  failed: { status: 500 },
  malformed: { malformed: 'html' },
  dropped: { drop: true },
} satisfies Record<string, Fault>;

/** Each screen with a text that proves it drawn. */
export const SCREENS = {
  home: { link: undefined, text: 'The art of the coat', loggedIn: false },
  list: { link: 'ostrel://open/products/categories:378', text: 'Odette', loggedIn: false },
  product: { link: `ostrel://open/product/${bag.groupId}`, text: 'Odette', loggedIn: false },
  cart: { link: 'ostrel://navigate/cart', text: 'Odette', loggedIn: false },
  checkout: { link: ORDER, text: 'BLIK', loggedIn: true },
  address: { link: ORDER, text: 'Anna', loggedIn: true },
  guestAddress: { link: ORDER, text: 'Surname', loggedIn: false },
  orders: { link: 'ostrel://navigate/orders', text: '48190', loggedIn: true },
};

// Every request of the main road is in one of the three lists below; a journey fails on one that is not.

/** The screen cannot do without it, so it says so and offers another try. */
export const LOADS: [keyof typeof SCREENS, Target][] = [
  ['home', 'homepageV2:get'],
  ['list', 'product:get'],
  ['cart', 'cart:get'],
  ['cart', 'deliveryTypeIsFree:get'],
  ['address', 'userAddress:get'],
  ['guestAddress', 'country:get'],
  ['guestAddress', 'usState:get'],
  ['checkout', 'orderSummary:post'],
  ['checkout', 'deliveryType:get'],
  ['checkout', 'availablePaymentMethods:get'],
  ['checkout', 'paymentMethod:get:id'],
  ['orders', 'order:get'],
];

/** A purchase goes on without them. They fail in two groups, as some are not sent once others have failed. */
export const ASIDES: Record<string, Target[]> = {
  first: ['translation:get', 'partnerProgramWallet:get', 'partnerProgramPoints:post', 'order:get:id'],
  rest: [
    'authToken:get',
    'appMainConfig:get',
    'appConfig:get',
    'userData:get',
    'favProductNew:get',
    'notification:get',
    'fcmConfig:get',
    'fcmUserInfo:put',
    'exponeaCart:get',
    'exponeaCartItem:get:id',
    'designer:get',
    'category:get',
    'sizeTable:get',
    'giftInfo:get',
    'promoCode:get',
    'shop:get',
    'partnerProgramFoundations:get',
    'orderStatusHistory:get:id',
    'hotelPromoCode:get',
    'cart:delete',
  ],
};

/** Each has a journey of its own, but for the ping, which only follows a failure. */
export const OTHERS: Target[] = [
  'authHello:post',
  'product:get:id',
  'cart:post',
  'authLogin:post',
  'order:post',
  'orderStatus:get:id',
  'pingPong:get',
];
