/*
 * Draws a phone field as a country button beside a text input. The outer component loads the phone
 * rules, and the country list if the store has none; the inner one keeps the region and the
 * national number in its own state. Typing and choosing a country both set that state and pass the
 * full number, built from the two, to `onChangeText`. The input always shows the number formatted
 * from the state, not the raw text typed.
 */
import { type Ref, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Icon } from '@/components/brand/icon/Icon';
import {
  OstrelInput,
  type OstrelInputHandle,
  type OstrelInputProps,
} from '@/components/forms/controls/OstrelInput';
import { getCountry } from '@/i18n/language';
import { _ } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { css } from '@/styles/css';
import { centeredRow, row } from '@/styles/fragments';
import { em, icos } from '@/styles/units';
import { useOnDemand } from '@/utils/react/onDemand';
import { openCountrySelector } from './countrySelector';
import { Flag } from './Flag';
import {
  createFullNumber,
  formatAsYouType,
  getCountryData,
  getCountryPrefix,
  heldFor,
  phoneRules,
  readTyped,
  readWhole,
} from './phoneNumbers';

export type PhoneNumberInputProps = Omit<OstrelInputProps, 'ref' | 'value'> & {
  /** The region and the number to start with; later changes are not followed. */
  countryId?: string;
  initialValue?: string;
  /** Gets the full international number. */
  onChangeText?: (number: string) => void;
  onCountryChange?: (region: string) => void;
  /** Runs as the country picker opens. */
  blurInputs?: () => void;
  inputRef?: Ref<OstrelInputHandle>;
};

/** A country button, and the national number formatted as it is typed. */
export function PhoneNumberInput(props: PhoneNumberInputProps) {
  const dispatch = useAppDispatch();
  const lacksCountries = useAppSelector((state) => state.main.countries.length === 0);
  useEffect(() => {
    // An empty answer leaves `lacksCountries` as it was, so the effect does not ask again and
    // again.
    if (lacksCountries) dispatch(mainActions.getCountries());
  }, [dispatch, lacksCountries]);

  // The initial number can be read only by the rules, so the field starts afresh when they arrive.
  const { module, failed } = useOnDemand(phoneRules);
  // The differing keys make React mount a new field; with one key it would keep the state read
  // without the rules. A failed load ends the wait too, so the field can still be used.
  if (module || failed) return <PhoneField key="ready" {...props} />;
  // Not editable, because anything typed now would be lost with this field's state. The focus is
  // left to the field that replaces it.
  return <PhoneField key="waiting" {...props} editable={false} autoFocus={false} />;
}

function PhoneField({
  countryId,
  initialValue = '',
  onChangeText,
  onCountryChange,
  blurInputs,
  inputRef,
  ...inputProps
}: PhoneNumberInputProps) {
  const countries = useAppSelector((state) => state.main.countries);
  // Runs at mount only. The number is read against the region chosen here: the one given, else the
  // app's country, else none.
  const [state, setState] = useState(() => {
    const selectedCountry = countryId || getCountry() || '';
    return { selectedCountry, nationalNumber: readWhole(initialValue, selectedCountry) };
  });
  useDebugName('phone_input', state);
  const { selectedCountry, nationalNumber } = state;
  const { placeholder } = getCountryData(selectedCountry);

  function handlePhoneNumberChange(text: string) {
    const typed = readTyped(text, selectedCountry, nationalNumber);
    // The text was turned down: the state stays, nothing is reported, and the input goes on
    // showing the number it had.
    if (typed === undefined) return;
    setState({ selectedCountry, nationalNumber: typed });
    // Built from `typed`, as `nationalNumber` keeps the old number until the next drawing.
    onChangeText?.(createFullNumber(typed, selectedCountry));
  }

  function handleCountrySelect(region: string) {
    // The number may differ for the new region, so this result is both held and reported.
    const digits = heldFor(region, nationalNumber);
    setState({ selectedCountry: region, nationalNumber: digits });
    onCountryChange?.(region);
    // Tests the number from before the change, so the parent also hears of one that ends up empty.
    // If none was typed, only the region is reported.
    if (nationalNumber) onChangeText?.(createFullNumber(digits, region));
  }

  function chooseCountry() {
    blurInputs?.();
    openCountrySelector(countries, selectedCountry, handleCountrySelect);
  }

  // Gives the button the border colour of the input beside it. The field's own style comes last
  // and wins over the base one.
  const { borderColor } = StyleSheet.flatten([
    inputProps.baseCss?.inputContainerStyle,
    inputProps.inputContainerStyle,
  ]);
  return (
    <View style={row}>
      <OstrelButton
        variant="grey"
        containerStyle={{ alignSelf: 'stretch' }}
        halfPad
        title=""
        pressable={inputProps.editable !== false}
        onPress={chooseCountry}
        aria-label={_('form.country_code', [getCountryPrefix(selectedCountry)])}
        buttonStyle={[
          css.phone_number_input.selector,
          { flexGrow: 1, paddingRight: em(0.75), borderWidth: 1, borderColor },
        ]}
        icon={
          <View style={[centeredRow, { gap: em(0.5) }]}>
            <Flag region={selectedCountry} />
            <Icon icon="arrow-down" size={icos.smaller} />
          </View>
        }
      />
      <OstrelInput
        {...inputProps}
        ref={inputRef}
        label={inputProps.label || inputProps.placeholder || _('user.address_form.phone')}
        value={formatAsYouType(nationalNumber, selectedCountry)}
        placeholder={placeholder}
        keyboardType="phone-pad"
        onChangeText={handlePhoneNumberChange}
        containerStyle={[inputProps.containerStyle, css.flex1]}
        inputContainerStyle={[inputProps.inputContainerStyle, css.phone_number_input.input_container]}
      />
    </View>
  );
}
