/*
 * Adds an address or changes a saved one in a modal. The store supplies the address book and the
 * places, `useAddressData` reports on their loading, and the form is drawn once both are there,
 * since it takes its starting values when it is built. A successful submit closes the modal; a
 * failed one leaves it open with a toast.
 */
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { NEW_ADDRESS, type Places } from '@/components/forms/addressInputs';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { toast } from '@/runtime/toast';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { userDataActions } from '@/store/userData/actions';
import { selectAddresses, selectAddressesLoaded } from '@/store/userData/selectors';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { sameId } from '@/utils/data/ids';
import { AddressForm, type TypedAddress } from './AddressForm';
import { useAddressData } from './useAddressData';

/**
 * The result is a new object on every call, so it has to be read with `shallowEqual`; by plain
 * identity every store update would redraw the screen.
 */
function selectPlaces({ main }: RootState): Places {
  const { countries_for_delivery, us_states, canadian_states } = main;
  return { countries_for_delivery, us_states, canadian_states };
}

export function UserAddressEditScreen(props: ScreenProps<'address_edit'>) {
  const { id, onSave, componentId } = props;
  const dispatch = useAppDispatch();
  const { loading, error, refresh } = useAddressData();
  const hasBook = useAppSelector(selectAddressesLoaded);
  const saved = useAppSelector((state) => selectAddresses(state).find((address) => sameId(address.id, id)));
  const places = useAppSelector(selectPlaces, shallowEqual);
  useDebugName('e_addr', props);

  const isNew = sameId(id, NEW_ADDRESS);
  // Absence proves nothing until the book is loaded, and a new address is never in it.
  const isUnknown = hasBook && !isNew && !saved;
  useEffect(() => {
    if (isUnknown) void NavigationService.closeModal(componentId);
  }, [isUnknown, componentId]);

  const close = () => void NavigationService.closeModal(componentId);

  async function submit(address: TypedAddress, fail: () => void) {
    try {
      if (isNew) {
        const answer = await dispatch(userDataActions.createAddress(address, true));
        // The opener gets the answer before this modal closes, and for new addresses only.
        onSave?.(answer);
      } else {
        // `id` comes last, so it wins over one among the typed values.
        await dispatch(userDataActions.updateAddress({ ...address, id }, true));
      }
      close();
    } catch (failure) {
      toast(failure);
      fail();
    }
  }

  // The closing effect runs after this render. Without this line the form would appear for a
  // moment as if for a new address.
  if (isUnknown) return <FSLoading />;
  // Data decides before `loading` does, so a later refresh does not replace a form that is being
  // filled in.
  if (!hasBook || places.countries_for_delivery.length === 0) {
    return loading ? <FSLoading /> : <WholeScreenError error={error} onPressRetry={refresh} />;
  }
  return (
    <ScreenViewScroll full keyboardAware style={css.custom.pad_em}>
      <AddressForm saved={saved} places={places} onSubmit={submit} onCancel={close} />
    </ScreenViewScroll>
  );
}
