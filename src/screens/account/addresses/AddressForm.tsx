import { useRef, useState } from 'react';
import { addressInputs, type Places, statesOf } from '@/components/forms/addressInputs';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import type { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import type { SavedAddress } from '@/store/userData/state';
import { useOnChange } from '@/utils/react/hooks';

type Fields = typeof inputs.user_address;

const withPhoneAsText = (values: FormValues<Fields>) => ({ ...values, phone: String(values.phone) });

export type TypedAddress = ReturnType<typeof withPhoneAsText>;

/** Which form is drawn, and what was typed into the one before it. */
type Build = { form_key: number; form_vals?: Omit<SavedAddress, 'id'> };

type Props = {
  /** None for a new address. */
  saved?: SavedAddress;
  places: Places;
  onSubmit: (address: TypedAddress, fail: () => void) => unknown;
  onCancel: () => void;
};

/** The fields of an address, with a choice of states where its country has them. */
export function AddressForm({ saved, places, onSubmit, onCancel }: Props) {
  const form = useRef<FormHandle<Fields>>(null);
  const [{ form_key, form_vals = saved }, setBuild] = useState<Build>({ form_key: 0 });

  /** A form reads its fields once, so other states need a new one. It keeps all that was typed. */
  function rebuild(us_state_id: SavedAddress['us_state_id']) {
    if (!form.current) return;
    const typed = withPhoneAsText(form.current.getInputKeyValuePairs());
    setBuild({ form_key: form_key + 1, form_vals: { ...typed, us_state_id } });
  }

  const awaitsStates = statesOf(form_vals?.country_id, places)?.length === 0;
  useOnChange(awaitsStates, () => {
    if (!awaitsStates) rebuild(form_vals?.us_state_id);
  });

  return (
    <Form<Fields>
      key={form_key}
      ref={form}
      inputs={addressInputs(form_vals?.country_id, places)}
      initialVals={{ ...form_vals, is_main: Boolean(form_vals?.is_main) }}
      buttonTitle={saved ? 'actions.save' : 'actions.add'}
      showLoader={false}
      onSave={(name, value, previous) => {
        if (name === 'country_id' && value !== previous) rebuild(undefined);
      }}
      onSubmit={(values, fail) => onSubmit(withPhoneAsText(values), fail)}
      onCancel={onCancel}
    />
  );
}
