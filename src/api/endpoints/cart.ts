import type { CartAnswer, FavsAnswer } from '@/api/records/cart';
import type { FavsFilters } from '@/api/records/filters';
import type { WireCart, WireFavs, WireGiftInfo } from '@/api/wire/cart';
import type { Flag, Id, Numeric } from '@/api/wire/common';
import type { Endpoint } from './endpoint';

type Cart<Params> = Endpoint<Params & { is_psr?: Flag }, CartAnswer, WireCart>;

type Favs<Params> = Endpoint<Params & { is_psr?: Flag; filters?: FavsFilters }, FavsAnswer, WireFavs>;

type Poll = { tm: number; count?: number };

type Line = { towar_id: Id; count?: number };

type Size = string | { name?: string };

/** A group id with a size name, a list item, or several products. */
export type FavsTarget =
  | { tgId: Id; size?: string; group?: Id }
  | { id: Id; img: string; size?: Size }
  | { products: { id: Id; size?: Size }[]; group?: Id }
  | { id: Id; size?: Size }[];

export type CartEndpoints = {
  'cart:get': Cart<{ country_id?: string | null }>;
  'cartIfChanged:get': Cart<Poll>;
  'cart:post': Cart<Line | { towar_id: Line[] }>;
  'cart:put:id': Cart<{ towar_id: Id }>;
  'cart:delete': Cart<{ towar_ids?: string[] }>;
  'cart:delete:id': Cart<{ towar_id: Id }>;
  'favProductNew:get': Favs<FavsFilters>;
  'favProductIfChangedNew:get': Favs<Poll>;
  'favProduct:post': Favs<{ towar_id: FavsTarget; group?: Id }>;
  'favProduct:put:id': Favs<{ towar_id: { id?: Id; size?: Size; group_id?: Id }; group_id?: Id }>;
  'favProduct:delete': Favs<{ towar_ids?: string[] }>;
  /** The id is the group id. */
  'favProduct:delete:id': Favs<{ towar_id?: Id }>;
  'giftInfo:get': Endpoint<{ country_id: string }, WireGiftInfo>;
  'giftIsAvailable:get': Endpoint<{ country_id: string }, { is_available: Flag }>;
  'deliveryTypeIsFree:get': Endpoint<{ country_id: string }, { free_delivery_from?: Numeric | null }>;
};
