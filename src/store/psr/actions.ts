/*
 * Builds the calls and cart and favourites actions of the PSR part of the store. Most entries only
 * describe a request for standardCall, whose type decides whether the PSR reducer takes the answer
 * in. Checking, joining and leaving share one type, so each of them updates the same
 * isParticipated flag.
 */
import type { PriceDecision } from '@/api/endpoints/resale';
import type { ParamsOf } from '@/api/endpoints/table';
import { action } from '@/store/action';
import { PSR } from '@/store/actionTypes';
import type { OnError, Outcome } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import { defineActions } from '@/store/lists/defineActions';
import type { AppThunk } from '@/store/thunk';
import type { Id } from '@/utils/data/ids';

/**
 * The flag sets these apart from the shop's own lists; the shape of the actions comes from the
 * same defineActions.
 */
export const psrCartActions = defineActions('cart', { is_psr: true });
export const psrFavsActions = defineActions('favs', { is_psr: true });

/** A guest takes no part, so the server is not asked. */
function checkStatus<E extends OnError>(on_error?: E): AppThunk<Outcome<{ isParticipated?: boolean }, E>> {
  // Authentication is read when the thunk runs, not when the action is created, so a login in
  // between counts.
  return async (dispatch, getState) => {
    // The guest's answer goes through the same action type as the server's. The store is therefore
    // updated too, and the caller gets the same { isParticipated } shape either way.
    if (!getState().user.authenticated)
      return dispatch(action(PSR.PARTICIPATE, { isParticipated: false })).payload;
    return dispatch(
      standardCall({
        endpoint: 'psrCheckIsParticipated:get',
        keys: ['isParticipated'],
        type: PSR.PARTICIPATE,
        on_error,
      }),
    );
  };
}

export const psrActions = {
  checkStatus,

  participate: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'psrParticipate:post',
      keys: ['isParticipated'],
      type: PSR.PARTICIPATE,
      on_error,
    }),

  leave: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'psrParticipate:delete',
      keys: ['isParticipated'],
      type: PSR.PARTICIPATE,
      on_error,
    }),

  // The key is a bare string here, and the reducer stores the payload whole as formValues. The
  // participation calls pass a list instead, and the reducer reads isParticipated from the
  // payload.
  getFormValues: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'psrFormValues:get', keys: 'values', type: PSR.FORM_VALUES, on_error }),

  // The multipart header makes the body go out as form data. The PSR reducer has no case for this
  // type, so the call leaves that slice as it is.
  sellItem: <E extends OnError>(params: ParamsOf<'psrSellProduct:post'>, on_error?: E) =>
    standardCall({
      endpoint: 'psrSellProduct:post',
      headers: { 'Content-Type': 'multipart/form-data' },
      params,
      type: 'PSR/--psrSellProduct:POST--',
      on_error,
    }),

  // Also uses a type that the PSR reducer does not handle; the item reaches the caller without
  // being kept in that slice.
  getItem: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'psrProduct:get',
      id,
      keys: 'product',
      type: 'PSR/--psrProduct:GET--',
      on_error,
    }),

  // Fields left out become null or false, so the request states all three. Accepting a proposal,
  // for instance, sends new_price null, accepted_recommended true and declined_recommended false.
  updateItemPrice: <E extends OnError>(
    id: Id,
    { new_price = null, accepted_recommended = false, declined_recommended = false }: PriceDecision,
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'product:patch',
      id,
      postfix: 'price',
      params: { new_price, accepted_recommended, declined_recommended },
      type: PSR.UPDATE_ITEM_PRICE,
      on_error,
    }),

  getItems: <E extends OnError>(params: ParamsOf<'psrItems:get'> = {}, on_error?: E) =>
    standardCall({ endpoint: 'psrItems:get', params, type: PSR.ITEMS, on_error }),

  getOrders: <E extends OnError>(params: ParamsOf<'psrOrders:get'> = {}, on_error?: E) =>
    standardCall({ endpoint: 'psrOrders:get', params, type: PSR.ORDERS, on_error }),

  getBalance: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'psrBalance:get', type: PSR.BALANCE, on_error }),
};
