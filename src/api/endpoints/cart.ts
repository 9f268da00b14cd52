/*
 * Declares the endpoint rows for the cart, the favourites and a few questions that depend on the
 * country. Two factories tie the cart and favourites rows to their fields and builders, so those
 * rows differ just in their parameters. The favourite groups sit in a table of their own with the
 * other uncalled rows.
 */
import { cartAnswer, favsAnswer } from '@/api/answers/cart';
import type { FavsFilters } from '@/api/records/filters';
import { cartFields, favsFields, giftInfoFields } from '@/api/wire/cart';
import type { Flag } from '@/api/wire/common';
import { flag, number, unread } from '@/api/wire/readers';
import { playHaptic } from '@/platform/haptics/playHaptic';
import type { Id } from '@/utils/data/ids';
import { endpoint, mayLack } from './endpoint';

/**
 * Both fields are optional, so the type also allows a poll that carries neither.
 */
type Poll = { tm?: number | string; count?: number };

/**
 * `cart:post` accepts one line as it is, or several in a list under `towar_id`, where the outer
 * field then holds lines instead of an id.
 */
type Line = { towar_id: Id; count?: number };

type Size = string | { name?: string };

/** A group id with a size name, a list item, or several products. */
export type FavsTarget =
  | { tgId: Id; size?: string; group?: Id }
  | { id: Id; img: string; size?: Size }
  | { products: { id?: Id; size?: Size }[]; group?: Id }
  | { id: Id; size?: Size }[];

type FavsParams = { is_psr?: Flag; filters?: FavsFilters };

/**
 * The type argument adds to the parameters and leaves the reading alone, so whatever changes the
 * cart also answers with a cart in the same form.
 */
const cart = <Params>() => endpoint<Params & { is_psr?: Flag }>().reads(cartFields, cartAnswer);
const favs = <Params>() => endpoint<Params & FavsParams>().reads(favsFields, favsAnswer);

/**
 * `reads` returns a new row and leaves this base unchanged, which is why three rows can start from
 * it.
 */
const byCountry = endpoint<{ country_id: string }>();

export const cartEndpoints = {
  'cart:get': cart<{ country_id?: string | null }>(),
  'cartIfChanged:get': cart<Poll>(),
  'cart:post': cart<Line | { towar_id: Line[] }>(),
  'cart:put:id': cart<{ towar_id: Id }>(),
  'cart:delete': cart<{ towar_ids?: string[] }>(),
  'cart:delete:id': cart<{ towar_id: Id }>(),
  'favProductNew:get': favs<FavsFilters>(),
  'favProductIfChangedNew:get': favs<Poll>(),
  'favProduct:post': endpoint<FavsParams & { towar_id: FavsTarget; group?: Id }>().reads(
    favsFields,
    (answer) => {
      // Runs once the fields have been read, so an answer that fails the reading gives no
      // feedback. It comes before `favsAnswer` and does not wait for the records to be built.
      playHaptic.success();
      return favsAnswer(answer);
    },
  ),
  'favProduct:put:id': favs<{ towar_id: { id?: Id; size?: Size; group_id?: Id }; group_id?: Id }>(),
  'favProduct:delete': favs<{ towar_ids?: string[] }>(),
  /** The id is the group id. */
  'favProduct:delete:id': favs<{ towar_id?: Id }>(),
  'giftInfo:get': byCountry.reads(giftInfoFields, mayLack('promo_price')),
  'giftIsAvailable:get': byCountry.reads({ is_available: flag }),
  'deliveryTypeIsFree:get': byCountry.reads({ free_delivery_from: number }),
};

/**
 * `lists` is a second name for the same value; `favoritesGroup` stays in the answer beside it.
 */
const favGroups = endpoint().reads({ favoritesGroup: unread }, (answer) => ({
  ...answer,
  lists: answer.favoritesGroup,
}));

/** The API has these too, but the app does not call them. */
export const uncalledCartEndpoints = {
  'favProduct:get': favs(),
  'favProductIfChanged:get': favs(),
  'favGroup:get': favGroups,
  'favGroup:post': favGroups,
  'favGroup:put:id': favGroups,
  'favGroup:delete:id': favGroups,
};
