/*
 * Joins the stored addresses to a local list of selected ids and an editing flag, and gives a
 * screen the operations on them. The selection is held as ids and matched against the store on
 * every render, so an address that leaves the store also drops out of `selected`. Setting a
 * default or removing the whole list ends editing mode once the request succeeds.
 */
import { useState } from 'react';
import { toast } from '@/runtime/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { userDataActions } from '@/store/userData/actions';
import { selectAddresses } from '@/store/userData/selectors';
import { type Id, includesId, sameId } from '@/utils/data/ids';

/** The addresses, the selection among them, and what editing mode does with it. */
export function useAddressBook(initialSelection: Id[]) {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(selectAddresses);
  const [selected_items, select] = useState(initialSelection);
  // Holds at most the previous value and the current one: [false] becomes [false, true] on
  // entering and [true, false] on leaving.
  const [editing_prev, setEditingHistory] = useState([false]);

  const selected = addresses.filter(({ id }) => includesId(selected_items, id));
  const editing = Boolean(editing_prev.at(-1));
  const areAllSelected = selected.length === addresses.length;

  function setEditing(isOn: boolean, selection: Id[] = []) {
    setEditingHistory((history) => [...history.slice(-1), isOn]);
    select(selection);
  }

  // As the second argument of `then`, `toast` takes the failure of the request, and editing mode
  // stays on.
  const leaveEditingAfter = (request: Promise<unknown>) => request.then(() => setEditing(false), toast);

  return {
    addresses,
    selected,
    areAllSelected,
    editing,
    editing_prev,
    select,
    setEditing,

    switchSelectedItem(id: Id, isSingleChoice = false) {
      select((ids) => {
        const others = isSingleChoice ? [] : ids.filter((other) => !sameId(other, id));
        return includesId(ids, id) ? others : [...others, id];
      });
    },

    switchAll: () => select(areAllSelected ? [] : addresses.map(({ id }) => id)),

    async setAsDefault() {
      // `selected` belongs to this render, so clearing the selection next does not lose the
      // address.
      const [address] = selected;
      select([]);
      if (address) await leaveEditingAfter(dispatch(userDataActions.setDefaultAddress(address.id, true)));
    },

    async remove() {
      if (areAllSelected) return leaveEditingAfter(dispatch(userDataActions.removeAllAddresses(true)));
      select([]);
      // Each answer replaces the list, so a late one would bring a removed address back.
      for (const { id } of selected) await dispatch(userDataActions.removeAddress(id, true)).catch(toast);
    },
  };
}

export type AddressBook = ReturnType<typeof useAddressBook>;
