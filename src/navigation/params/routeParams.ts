import type { ComponentType } from 'react';
import type { RouteName } from '@/navigation/routes';
import type { AccountParams } from './account';
import type { CartParams } from './cart';
import type { CatalogueParams } from './catalogue';
import type { CheckoutParams } from './checkout';
import type { ClubParams } from './club';
import type { DevParams } from './dev';
import type { GiftCardsParams } from './giftCards';
import type { HomeParams } from './home';
import type { InboxParams } from './inbox';
import type { OrdersParams } from './orders';
import type { PrivateShoppingParams } from './privateShopping';
import type { ProductParams } from './product';
import type { ResaleParams } from './resale';
import type { RootParams } from './root';
import type { StreetwearParams } from './streetwear';
import type { WebParams } from './web';

type AllParams = RootParams &
  HomeParams &
  CatalogueParams &
  ProductParams &
  CartParams &
  CheckoutParams &
  AccountParams &
  OrdersParams &
  ClubParams &
  ResaleParams &
  StreetwearParams &
  GiftCardsParams &
  PrivateShoppingParams &
  InboxParams &
  WebParams &
  DevParams;

/** What the screen wrapper takes from any route's parameters. */
type WrapperParams = { ExtraHeader?: ComponentType; ExtraFooter?: ComponentType; noShadow?: boolean };

/** A route's parameters as `navigate` takes them. */
export type RouteParams<Route extends RouteName> = AllParams[Route] & WrapperParams;

type CamelCase<Key> = Key extends `${infer Head}_${infer Tail}`
  ? `${Head}${Capitalize<CamelCase<Tail>>}`
  : Key;
type PropName<Key> = Key extends 'key' ? 'paramsKey' : CamelCase<Key>;
type AsProps<Params> = { [Key in keyof Params as PropName<Key>]: Params[Key] };

/** The same parameters as the screen gets them: `order_id` is `orderId`, and `key` is `paramsKey`. */
export type RouteProps<Route extends RouteName> = AsProps<AllParams[Route]> & WrapperParams;

export type ScreenProps<Route extends RouteName> = AsProps<AllParams[Route]> & {
  componentId: string;
  componentName: RouteName;
  /** Given to a tab's first screen when the tabs reload. */
  keyId?: number;
  loading?: boolean;
};

/** Parameters may be left out only where the route requires none. */
export type ParamsThen<Params, Options> =
  Partial<Params> extends Params ? [params?: Params, options?: Options] : [params: Params, options?: Options];
