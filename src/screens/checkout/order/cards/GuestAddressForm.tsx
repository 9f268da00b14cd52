/*
 * Lets a guest type a delivery address and passes it to the checkout. The form appears once the
 * countries and both lists of states are loaded and the order's country is among those offered;
 * until then a loader stands in. Edits stay in the form until a blur, a submit, a choice of state
 * or the parent's commit saves them, and those ways save a valid address only. A change of country
 * is saved at once, valid or not.
 */
import { omit } from 'es-toolkit';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { addressInputs } from '@/components/forms/addressInputs';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import type { inputs } from '@/components/forms/inputs';
import { phoneRules } from '@/components/forms/phone/phoneNumbers';
import type { Order } from '@/screens/checkout/order/model/Order';
import { Loading } from '@/ui/loading/Loading';
import { useOnDemand } from '@/utils/react/onDemand';
import { cardStyles } from './CardHeading';
import type { SectionProps } from './types';

export type GuestFormHandle = { commit(): void };

type Fields = Omit<typeof inputs.user_address, 'friendly_name' | 'is_main'>;

/**
 * Spread over an address to clear what belongs to the old country, while the other fields, such as
 * the phone, are kept.
 */
const NO_PLACE = {
  street: '',
  street_number: '',
  house_number: '',
  zip_code: '',
  city: '',
  us_state_id: undefined,
};

/** A gift to the payer's own address can go only where gifts are wrapped. */
const countriesOf = (order: Order) =>
  order
    .getDeliveryCountries()
    .filter(({ country_id }) => order.inputs.gift?.addr_to !== 1 || order.isCountryWith('GIFT', country_id));

/** A gift to the payer's own address is not priced until there is an address. */
const hasGift = (order: Order) =>
  Boolean(order.state.quote?.request.gift) || (order.inputs.gift?.addr_to === 1 && order.hasNewProducts());

export function GuestAddressForm({ order, checkout, ref }: SectionProps & { ref: Ref<GuestFormHandle> }) {
  const form = useRef<FormHandle<Fields>>(null);
  const { usStates, canadianStates } = order.inputs;
  const countries = countriesOf(order);
  const countryId = order.getCountryId();
  const isLoaded = countries.length > 0 && usStates.length > 0 && canadianStates.length > 0;
  const isOffered = countries.some(({ country_id }) => country_id === countryId);
  // Undefined means that no form is shown. Otherwise country PL with 30 countries gives "PL:30",
  // and a change of either part mounts a new form with the inputs of that country.
  const form_key = isLoaded && isOffered ? `${countryId}:${countries.length}` : undefined;
  const canCheckPhone = Boolean(useOnDemand(phoneRules).module);
  const marksMistakes = order.state.mark_invalid || hasGift(order);

  // With no form mounted there is nothing typed, so the order's address is used.
  function typedAddress() {
    const values = form.current?.getInputKeyValuePairs();
    return values ? { ...values, phone: String(values.phone) } : order.getCurrentAddress();
  }

  // Once mistakes are marked, each mark follows its field.
  const reportValidity = () => checkout.setGuestFormValid(Boolean(form.current?.isValid(marksMistakes)));
  const saveIfValid = () => form.current?.isValid(false) && checkout.acceptGuestAddress(typedAddress());

  const moveToFirstCountry = useEffectEvent(() =>
    checkout.saveGuestAddress({ ...typedAddress(), ...NO_PLACE, country_id: countries[0]?.country_id }),
  );
  // An effect event reads the latest address and countries without being a dependency, so the move
  // runs when these two flags change and not on each edit.
  useEffect(() => {
    if (isLoaded && !isOffered) moveToFirstCountry();
  }, [isLoaded, isOffered]);

  const checkForm = useEffectEvent((_marksMistakes: boolean) => reportValidity());
  useEffect(() => {
    // Runs again when the phone rules arrive, as a check made before them could not judge the
    // number.
    if (form_key && canCheckPhone) checkForm(marksMistakes);
  }, [form_key, canCheckPhone, marksMistakes]);

  // Without a dependency list the handle is renewed on each render, so commit works with the
  // current order and checkout.
  useImperativeHandle(ref, () => ({
    commit() {
      // If no form is mounted, this reports the form as invalid and the next step saves nothing.
      checkout.setGuestFormValid(Boolean(form.current?.isValid()));
      saveIfValid();
    },
  }));

  function handleChange(name: string, value: unknown, previous: unknown) {
    // The form's key and inputs follow the order's country, so the change cannot wait for the rest
    // of the address to be valid. The state is dropped because it belongs to the former country.
    if (name === 'country_id' && value !== previous)
      checkout.saveGuestAddress({ ...typedAddress(), us_state_id: undefined });
    if (name === 'us_state_id') saveIfValid();
    // When no field has focus, no blur will follow, so the phone is checked here.
    if (name.startsWith('phone') && !form.current?.isFocused()) form.current?.isValid();
    reportValidity();
  }

  const places = { countries_for_delivery: countries, us_states: usStates, canadian_states: canadianStates };
  return (
    <View style={cardStyles.body}>
      {form_key ? (
        <Form<Fields>
          key={form_key}
          ref={form}
          inputs={omit(addressInputs(countryId, places), ['friendly_name', 'is_main'])}
          initialVals={{ ...order.getCurrentAddress(), country_id: countryId }}
          hideSubmitButton
          buttonTitle="actions.save"
          showLoader={false}
          displayErrors={order.state.mark_invalid && !order.state.guest_form_valid}
          onSave={handleChange}
          saveOnBlur={saveIfValid}
          onSubmit={(_values, unlock) => {
            saveIfValid();
            unlock();
          }}
        />
      ) : (
        <Loading />
      )}
    </View>
  );
}
