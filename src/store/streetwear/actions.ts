/*
 * Describes the requests of the streetwear club, from its home page down to a single lottery. Each
 * creator hands an endpoint, its parameters and an action type to `standardCall`, with the
 * caller's `on_error` passed on as it came. The types are string literals written in place and not
 * shared constants, so code that matches on one must repeat it exactly.
 */
import type { ParamsOf } from '@/api/endpoints/table';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { Id } from '@/utils/data/ids';

export const streetwearActions = {
  getHome: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'streetwearClub:get',
      keys: ['slider', 'designers'],
      type: '--STREETWEAR/getHome--',
      on_error,
    }),

  getDesigner: <E extends OnError>(slug: string, on_error?: E) =>
    standardCall({
      endpoint: 'streetwearClubDesigner:get',
      params: { slug },
      type: '--STREETWEAR/getDesigner--',
      on_error,
    }),

  getProduct: <E extends OnError>(slug: string, on_error?: E) =>
    standardCall({
      endpoint: 'streetwearClubProduct:get',
      params: { slug },
      type: '--STREETWEAR/getProduct--',
      on_error,
    }),

  getMulti: <E extends OnError>(slug: string, on_error?: E) =>
    standardCall({
      endpoint: 'streetwearClubMulti:get',
      params: { slug },
      type: '--STREETWEAR/getMulti--',
      on_error,
    }),

  // Takes an id, whereas designers, products and multis are asked for by slug.
  getLottery: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'streetwearClubEnterMulti:get',
      params: { id },
      type: '--STREETWEAR/getLottery--',
      on_error,
    }),

  // The parameters are typed from the endpoint table, so a change there shows up here when
  // compiling.
  joinLottery: <E extends OnError>(params: ParamsOf<'streetwearClubEnterMulti:post'>, on_error?: E) =>
    standardCall({
      endpoint: 'streetwearClubEnterMulti:post',
      params,
      type: '--STREETWEAR/joinLottery--',
      on_error,
    }),
};
