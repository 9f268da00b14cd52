/*
 * Keeps the address book and the favourite designers. Each address answer replaces the book
 * through `withAddresses`, and the cases differ only in where a friendly name comes from.
 */
import type { WireBookAddress } from '@/api/wire/account';
import type { StoreAction } from '@/store/action';
import { USER, USER_ADDRESS } from '@/store/actionTypes';
import { listItems, markEmpty } from '@/utils/data/emptyList';
import { sameId } from '@/utils/data/ids';
import { initialUserData, type SavedAddress, type UserDataState } from './state';

/** The server knows no friendly names, so `nameOf` carries them over from the stored book. */
function withAddresses(
  state: UserDataState,
  addresses: WireBookAddress[],
  nameOf = (stored: SavedAddress | undefined, _address: WireBookAddress) => stored?.friendly_name,
): UserDataState {
  const book = listItems(state.addresses);
  const named = addresses.map((address) => {
    const stored = book.find(({ id }) => sameId(id, address.id));
    return { ...address, friendly_name: nameOf(stored, address) };
  });
  // The mark tells a book that was loaded and is empty from one not loaded yet, which is a plain
  // empty list.
  return { ...state, addresses: markEmpty(named) };
}

export function userDataReducer(state = initialUserData, { type, payload }: StoreAction): UserDataState {
  switch (type) {
    case USER.FAV_DESIGNERS:
    case USER.FAV_DESIGNERS_ADD:
    case USER.FAV_DESIGNERS_REMOVE:
      return { ...state, fav_designers: payload.designers };
    case USER.FAV_DESIGNERS_IDS:
      // Copied first, because sort works in place and would change the payload. The comparison is
      // numeric: '9' comes before '10', which a plain sort would turn round.
      return { ...state, fav_designer_ids: [...payload.ids].sort((a, b) => Number(a) - Number(b)) };
    case USER_ADDRESS.GET:
    case USER_ADDRESS.REMOVE:
    case USER_ADDRESS.DEFAULT:
    case USER_ADDRESS.REMOVE_ALL:
      return withAddresses(state, payload.addresses);
    case USER_ADDRESS.ADD:
      // With 1 and 2 stored and 1, 2 and 3 in the answer, only 3 takes the new name.
      return withAddresses(state, payload.addresses, (stored) => (stored ?? payload).friendly_name);
    case USER_ADDRESS.UPDATE:
      // The edited address takes the submitted name even when that is undefined, which clears the
      // old one.
      return withAddresses(state, payload.addresses, (stored, { id }) =>
        sameId(id, payload.address_id) ? payload.friendly_name : stored?.friendly_name,
      );
    case USER.LOGIN:
    case USER.LOGOUT:
      return initialUserData;
    default:
      return state;
  }
}
