import type { AccountEndpoints } from './account';
import type { CartEndpoints } from './cart';
import type { CatalogueEndpoints } from './catalogue';
import type { CheckoutEndpoints } from './checkout';
import type { ClubEndpoints } from './club';
import type { Endpoint } from './endpoint';
import type { MarketingEndpoints } from './marketing';
import type { OrderEndpoints } from './orders';
import type { PageEndpoints } from './pages';
import type { ProductEndpoints } from './product';
import type { ProgrammeEndpoints } from './programmes';
import type { ResaleEndpoints } from './resale';
import type { SessionEndpoints } from './session';
import type { StreetwearEndpoints } from './streetwear';

export type Endpoints = AccountEndpoints &
  CartEndpoints &
  CatalogueEndpoints &
  CheckoutEndpoints &
  ClubEndpoints &
  MarketingEndpoints &
  OrderEndpoints &
  PageEndpoints &
  ProductEndpoints &
  ProgrammeEndpoints &
  ResaleEndpoints &
  SessionEndpoints &
  StreetwearEndpoints;

/** name:method[:id][/suffix]; the method is "get" when absent. */
export type EndpointKey = string;

type RowName<Key extends EndpointKey> = Key extends `${infer Name}:${infer Method}:${string}`
  ? `${Name}:${Method}:id`
  : Key extends `${string}:${string}`
    ? Key
    : `${Key}:get`;

/** A key that the table does not know has unknown fields. */
type Row<Key extends EndpointKey> = Key extends unknown
  ? RowName<Key> extends keyof Endpoints
    ? Endpoints[RowName<Key>]
    : Endpoint<object, Record<string, unknown>>
  : never;

export type ParamsOf<Key extends EndpointKey> = Row<Key>['params'];

export type AnswerOf<Key extends EndpointKey> = Row<Key>['answer'];

export type WireOf<Key extends EndpointKey> = Row<Key>['wire'];

type FieldOf<Key extends EndpointKey> = keyof AnswerOf<Key> & string;

/** Nothing selects the whole answer, a name that field's value, a list a record of those fields. */
export type AnswerKeys<Key extends EndpointKey> = FieldOf<Key> | readonly FieldOf<Key>[] | undefined;

export type Selected<Key extends EndpointKey, Keys> = Keys extends readonly (infer Field extends
  FieldOf<Key>)[]
  ? Pick<AnswerOf<Key>, Field>
  : Keys extends FieldOf<Key>
    ? AnswerOf<Key>[Keys]
    : AnswerOf<Key>;
