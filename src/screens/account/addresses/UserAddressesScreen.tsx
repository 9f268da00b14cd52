/*
 * Lists the saved addresses, either to manage them or to pick or add one for an order.
 * `useAddressBook` holds the list, the selection and the editing state, from which this screen
 * derives the top bar button, the rows' gestures and the footer. The form opens as a screen of its
 * own and returns a created address through `handleCreated`. A picked address leaves through
 * `onSelect`, together with the function that closes this screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { userAddress } from '@/api/answers/account';
import { RowAdd } from '@/components/brand/buttons/RowAdd';
import { AnimView } from '@/components/brand/lists/AnimView';
import { animations } from '@/components/brand/lists/animations';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { NEW_ADDRESS } from '@/components/forms/addressInputs';
import { useTopBarButton } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { CreatedAddress } from '@/navigation/params/account';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { addRightButton } from '@/navigation/setup/topBar';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { selectAddressesLoaded } from '@/store/userData/selectors';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import type { Id } from '@/utils/data/ids';
import { UserAddressesFooter } from './UserAddressesFooter';
import { UserAddressItem } from './UserAddressItem';
import { type AddressBook, useAddressBook } from './useAddressBook';
import { useAddressData } from './useAddressData';

/**
 * These objects are constant so that the effect which sets the button runs on a change of button,
 * not on every render. Edit and cancel share an id, so one handler serves both.
 */
const BUTTONS = {
  none: [],
  edit: { id: 'switchEditing', text: 'actions.edit' },
  cancel: { id: 'switchEditing', text: 'actions.cancel' },
  select: { id: 'selectAddress', text: 'actions.select' },
};

/**
 * Choosing is tested first, so an order never sees the editing buttons while it can pick. With
 * nothing picked there is no button, and an empty book offers nothing to edit.
 */
function rightButton({ addresses, selected, editing }: AddressBook, isChoosing: boolean) {
  if (isChoosing) return selected.length > 0 ? BUTTONS.select : BUTTONS.none;
  if (addresses.length === 0) return BUTTONS.none;
  return editing ? BUTTONS.cancel : BUTTONS.edit;
}

/** The address book. The checkout opens it too, to add an address or to choose one. */
export function UserAddressesScreen(props: ScreenProps<'addresses'>) {
  const { fromOrder, isNew, selectedId, onSave, onSelect, componentId } = props;
  const isLoaded = useAppSelector(selectAddressesLoaded);
  // When the screen is opened to add an address, a given `selectedId` is left out of the starting
  // selection.
  const book = useAddressBook(selectedId && !isNew ? [selectedId] : []);
  const { addresses, selected, editing } = book;
  const [loading, setLoading] = useState(false);
  const { error, refresh } = useAddressData();
  useDebugName('addr', book);

  const close = () => void NavigationService.closeModal(componentId);

  // The new address is taken to be the last in the answer. With `onSave` the answer goes on to the
  // opener and this screen closes as well, while the form closes itself. Without it, an order
  // finds the new address already selected, and plain management changes nothing here.
  function handleCreated(answer: CreatedAddress) {
    const newId = answer.addresses.at(-1)?.id;
    if (onSave) {
      onSave(answer);
      close();
    } else if (fromOrder && newId) book.select([newId]);
  }

  // Clearing the selection also takes away the select button, so after editing an address an order
  // has to pick again.
  function openForm(id: Id = NEW_ADDRESS) {
    book.select([]);
    NavigationService.navigate('address_edit', { id, onSave: handleCreated });
  }

  // The effect event reads the current `isNew` and `openForm` without making them dependencies.
  // The form therefore opens once, on mounting, and does not reopen on later renders.
  const openFormAtOnce = useEffectEvent(() => isNew && openForm());
  useEffect(() => void openFormAtOnce(), []);

  // An order that passes no `onSelect` gets the ordinary editing button.
  const button = rightButton(book, Boolean(fromOrder && onSelect));
  useEffect(() => void addRightButton(button, componentId), [button, componentId]);
  useTopBarButton('switchEditing', () => book.setEditing(!editing));
  useTopBarButton('selectAddress', () => {
    // A second press while the first is being handled would report the address twice.
    if (loading || !selected[0]) return;
    // The overlay stays until the receiver of the address calls `close`.
    setLoading(true);
    onSelect?.(userAddress(selected[0]), close);
  });

  // Both checks ask for a missing book first, so a failed refresh leaves a loaded list on the
  // screen.
  if (!isLoaded && error !== undefined) return <WholeScreenError error={error} onPressRetry={refresh} />;
  if (!isLoaded) return <OstrelPlaceHolder fromTemplate="az_list" />;

  // A tap selects in these two cases. Otherwise a long press starts editing with that address
  // already selected, so a row never has both gestures.
  const isSelectable = editing || fromOrder;
  return (
    <View style={css.flex1}>
      <ScreenViewScroll full keyboardAware style={css.custom.padh_em}>
        <View style={editing && { marginRight: animations.itemCheckIn.to }}>
          <AnimView history={book.editing_prev}>
            {addresses.map((address) => (
              <UserAddressItem
                key={address.id}
                address={address}
                editing={editing}
                fromOrder={fromOrder}
                selected={selected.includes(address)}
                onEdit={() => openForm(address.id)}
                onPress={isSelectable ? () => book.switchSelectedItem(address.id, fromOrder) : undefined}
                onLongPress={isSelectable ? undefined : () => book.setEditing(true, [address.id])}
              />
            ))}
          </AnimView>
        </View>
        {!editing && <RowAdd title="actions.add_new_address" onPress={() => openForm()} />}
      </ScreenViewScroll>
      {editing && addresses.length > 0 && <UserAddressesFooter book={book} />}
      {loading && <FSLoading alpha={0} />}
    </View>
  );
}
