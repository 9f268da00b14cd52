/*
 * Describes the requests for the address book and the favourite designers. Each address call asks
 * for `addresses` back, and the reducer replaces the whole book with that list instead of patching
 * one entry. Friendly names are split off before sending and joined to the answer again.
 */
import type { ParamsOf } from '@/api/endpoints/table';
import { USER, USER_ADDRESS } from '@/store/actionTypes';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { Id } from '@/utils/data/ids';

type AddressForm = ParamsOf<'userAddress:post'> & { friendly_name?: string };

export const userDataActions = {
  getAddresses: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'userAddress:get', keys: ['addresses'], type: USER_ADDRESS.GET, on_error }),

  // Taking `friendly_name` out of the rest keeps it out of `params`, and so out of the request.
  createAddress: <E extends OnError>({ friendly_name, ...params }: AddressForm, on_error?: E) =>
    standardCall({
      endpoint: 'userAddress:post',
      params,
      keys: ['addresses'],
      type: USER_ADDRESS.ADD,
      // The reducer gives this name to an address it does not find in the stored book, which is
      // how the new one gets it.
      payload_transformer: (answer) => ({ ...answer, friendly_name }),
      on_error,
    }),

  updateAddress: <E extends OnError>(
    { id, friendly_name, ...params }: AddressForm & { id: Id },
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'userAddress:put',
      id,
      params,
      keys: ['addresses'],
      type: USER_ADDRESS.UPDATE,
      // The answer lists the whole book, so `address_id` tells the reducer which entry the name
      // belongs to.
      payload_transformer: (answer) => ({ ...answer, friendly_name, address_id: id }),
      on_error,
    }),

  setDefaultAddress: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'userAddressSetDefault:put',
      id,
      keys: ['addresses'],
      type: USER_ADDRESS.DEFAULT,
      on_error,
    }),

  removeAddress: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'userAddress:delete',
      id,
      keys: ['addresses'],
      type: USER_ADDRESS.REMOVE,
      on_error,
    }),

  // The request differs from that of `removeAddress` only in having no `id`, so the id must never
  // be lost there.
  removeAllAddresses: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'userAddress:delete',
      keys: ['addresses'],
      type: USER_ADDRESS.REMOVE_ALL,
      on_error,
    }),

  getFavDesigners: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'favDesigner:get', keys: ['designers'], type: USER.FAV_DESIGNERS, on_error }),

  // The ids are stored apart from the designer records; the answers to adding and removing a
  // favourite renew only the records.
  getFavDesignerIds: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'favDesignerIds:get', keys: ['ids'], type: USER.FAV_DESIGNERS_IDS, on_error }),

  addDesignerToFavs: <E extends OnError>(designer_id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'favDesigner:post',
      params: { designer_id },
      keys: ['designers'],
      type: USER.FAV_DESIGNERS_ADD,
      on_error,
    }),

  removeDesignerFromFavs: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'favDesigner:delete',
      id,
      keys: ['designers'],
      type: USER.FAV_DESIGNERS_REMOVE,
      on_error,
    }),
};
