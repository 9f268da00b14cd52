/*
 * Gathers the sandbox's route modules into one list and checks, while compiling, that together
 * they cover the app's table of endpoints. The list is the only part that exists at run time. The
 * types below walk over it and merge what the areas declare, so a new area has to be imported and
 * listed before its routes count.
 */
import type { Endpoints } from '@/api/endpoints/table';
import { account } from './routes/account';
import { addresses } from './routes/addresses';
import { cart } from './routes/cart';
import { cartServices } from './routes/cartServices';
import { categories } from './routes/categories';
import { checkout } from './routes/checkout';
import { club } from './routes/club';
import { configuration } from './routes/configuration';
import { countries } from './routes/countries';
import { demos } from './routes/demos';
import { designers } from './routes/designers';
import { favourites } from './routes/favourites';
import { filters } from './routes/filters';
import { giftCards } from './routes/giftCards';
import { handshake } from './routes/handshake';
import { lockers } from './routes/lockers';
import { login } from './routes/login';
import { marketing } from './routes/marketing';
import { notifications } from './routes/notifications';
import { orders } from './routes/orders';
import { pages } from './routes/pages';
import { payments } from './routes/payments';
import { places } from './routes/places';
import { privateShopping } from './routes/privateShopping';
import { productPage } from './routes/productPage';
import { products } from './routes/products';
import { promoCodes } from './routes/promoCodes';
import { resale } from './routes/resale';
import { streetwear } from './routes/streetwear';
import { suggestions } from './routes/suggestions';
import { support } from './routes/support';
import { webShop } from './routes/webShop';

/** Everything that the sandbox answers. */
export const areas = [
  account,
  addresses,
  cart,
  cartServices,
  categories,
  checkout,
  club,
  configuration,
  countries,
  demos,
  designers,
  favourites,
  filters,
  giftCards,
  handshake,
  lockers,
  login,
  marketing,
  notifications,
  pages,
  orders,
  payments,
  places,
  privateShopping,
  productPage,
  products,
  promoCodes,
  resale,
  streetwear,
  suggestions,
  support,
  webShop,
] as const;

/**
 * Takes the list apart one area at a time and intersects the chosen field: two areas give A & B &
 * unknown, which is A & B. It needs the exact tuple that "as const" keeps. A plain array would not
 * match the pattern and would end at unknown, which has no keys.
 */
type AllOf<List, Field extends 'routes' | 'scenarios'> = List extends readonly [
  { [Name in Field]?: infer First },
  ...infer Rest,
]
  ? First & AllOf<Rest, Field>
  : unknown;

export type Scenarios = AllOf<typeof areas, 'scenarios'>;

/**
 * Only never satisfies this constraint. If the table has 'a' and 'b' and the areas answer 'a',
 * Exclude leaves 'b' and the compiler reports it.
 */
type None<Keys extends never> = Keys;

/** An endpoint of the app's table that no area answers does not compile. */
export type Unanswered = None<Exclude<keyof Endpoints, keyof AllOf<typeof areas, 'routes'>>>;
