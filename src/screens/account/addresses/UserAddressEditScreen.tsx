import { useEffect, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { addressInputs, NEW_ADDRESS, statesOf } from '@/components/forms/addressInputs';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import type { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { toast } from '@/runtime/toast';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { userDataActions } from '@/store/userData/actions';
import { selectAddresses, selectAddressesLoaded } from '@/store/userData/selectors';
import type { SavedAddress } from '@/store/userData/state';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { useOnChange } from '@/utils/hooks';
import { sameId } from '@/utils/ids';
import { useAddressData } from './useAddressData';

type Fields = typeof inputs.user_address;

const withPhoneAsText = (values: FormValues<Fields>) => ({ ...values, phone: String(values.phone) });

export function UserAddressEditScreen(props: ScreenProps<'address_edit'>) {
  const { id, onSave, componentId } = props;
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector(selectAddressesLoaded);
  const saved = useAppSelector((state) => selectAddresses(state).find((address) => sameId(address.id, id)));
  const places = useAppSelector(
    ({ main: { countries_for_delivery, us_states, canadian_states } }) => ({
      countries_for_delivery,
      us_states,
      canadian_states,
    }),
    shallowEqual,
  );
  const form = useRef<FormHandle<Fields>>(null);
  const [form_vals, setFormVals] = useState<SavedAddress>();
  const [form_key, setFormKey] = useState(0);
  const data = useAddressData();
  useDebugName('e_addr', props);

  const isNew = sameId(id, NEW_ADDRESS);
  const isUnknown = isLoaded && !isNew && !saved;
  useEffect(() => {
    if (isUnknown) void NavigationService.closeModal(componentId);
  }, [isUnknown, componentId]);

  const close = () => void NavigationService.closeModal(componentId);

  const values = form_vals ?? saved;
  const countryId = values?.country_id;

  /** A form reads its fields once, so other states need a new one. It keeps all that was typed. */
  function rebuild(us_state_id: SavedAddress['us_state_id']) {
    if (!form.current) return;
    setFormVals({ ...withPhoneAsText(form.current.getInputKeyValuePairs()), us_state_id });
    setFormKey((key) => key + 1);
  }

  const awaitsStates = statesOf(countryId, places)?.length === 0;
  useOnChange(awaitsStates, () => awaitsStates || rebuild(values?.us_state_id));

  async function submit(values: FormValues<Fields>, fail: () => void) {
    const address = withPhoneAsText(values);
    try {
      if (isNew) {
        const answer = await dispatch(userDataActions.createAddress(address, true));
        onSave?.(answer);
      } else await dispatch(userDataActions.updateAddress({ ...address, id }, true));
      close();
    } catch (error) {
      toast(error);
      fail();
    }
  }

  if (!isLoaded || isUnknown || places.countries_for_delivery.length === 0)
    return data.loading || isUnknown ? (
      <FSLoading />
    ) : (
      <WholeScreenError error={data.error} onPressRetry={data.refresh} />
    );

  return (
    <ScreenViewScroll full keyboardAware style={css.custom.pad_em}>
      <Form<Fields>
        key={form_key}
        ref={form}
        inputs={addressInputs(countryId, places)}
        initialVals={{ ...values, is_main: Boolean(values?.is_main) }}
        buttonTitle={isNew ? 'actions.add' : 'actions.save'}
        showLoader={false}
        onSave={(name, value, previous) => name === 'country_id' && value !== previous && rebuild(undefined)}
        onSubmit={submit}
        onCancel={close}
      />
    </ScreenViewScroll>
  );
}
