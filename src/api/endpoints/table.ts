import { accountEndpoints } from './account';
import { cartEndpoints, uncalledCartEndpoints } from './cart';
import { catalogueEndpoints } from './catalogue';
import { checkoutEndpoints } from './checkout';
import { clubEndpoints } from './club';
import type { Endpoint } from './endpoint';
import { marketingEndpoints } from './marketing';
import { orderEndpoints } from './orders';
import { pageEndpoints } from './pages';
import { productEndpoints } from './product';
import { programmeEndpoints } from './programmes';
import { resaleEndpoints } from './resale';
import { sessionEndpoints } from './session';
import { streetwearEndpoints } from './streetwear';

const ENDPOINTS = {
  ...accountEndpoints,
  ...cartEndpoints,
  ...catalogueEndpoints,
  ...checkoutEndpoints,
  ...clubEndpoints,
  ...marketingEndpoints,
  ...orderEndpoints,
  ...pageEndpoints,
  ...productEndpoints,
  ...programmeEndpoints,
  ...resaleEndpoints,
  ...sessionEndpoints,
  ...streetwearEndpoints,
};

export const ANSWER_TABLE = new Map<string, Pick<Endpoint, 'read'>>(
  Object.entries({ ...ENDPOINTS, ...uncalledCartEndpoints }),
);

export type Endpoints = { [Key in keyof typeof ENDPOINTS]: NonNullable<(typeof ENDPOINTS)[Key]['types']> };

/** A key that the compiler cannot look up, so that its answer's fields are unknown. `runtimeKey` makes one. */
export type RuntimeKey = string & { readonly isRuntimeKey: true };

type CalledAs<Row> = Row extends `${infer Key}:id`
  ? `${Key}:${string}`
  : Row extends `${infer Name}:get`
    ? Row | Name
    : Row;

/** name:method[:id][/suffix]; the method is "get" when absent. */
export type EndpointKey = CalledAs<keyof Endpoints> | RuntimeKey;

type BeforeId<Row> = Row extends `${infer Key}:id` ? Key : never;

/** The key of a row with an id, to which the id is yet to be joined. */
export type KeyBeforeId = BeforeId<keyof Endpoints>;

type RowName<Key extends EndpointKey> = Key extends `${infer Name}:${infer Method}:${string}`
  ? `${Name}:${Method}:id`
  : Key extends `${string}:${string}`
    ? Key
    : `${Key}:get`;

type Row<Key extends EndpointKey> = Key extends unknown
  ? RowName<Key> extends keyof Endpoints
    ? Endpoints[RowName<Key>]
    : NonNullable<Endpoint<object, Record<string, unknown>>['types']>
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
