/*
 * Lets the user edit one field of an item in a modal and passes the result to the caller's onSave.
 * The field's name picks both the input, through editorInputs, and the heading texts. On save the
 * form's values are read through its ref, checked for blanks and, for a price, against the allowed
 * amounts; only then is onSave called and the modal closed. Sending the value to the server is
 * left to the caller.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TwoButtons } from '@/components/brand/buttons/TwoButtons';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import { KeyboardBar } from '@/components/forms/KeyboardBar';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { priceError } from '@/screens/resale/shared/fieldLimits';
import { isAllowedAmount, parseAmount } from '@/screens/resale/shared/price';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { editorInputs } from './editorInputs';

const ACCESSORY_ID = 'psr_edit_item_value';

const close = () => NavigationService.closeModal();

export function EditItemValueScreen(props: ScreenProps<'psr_edit_item_value'>) {
  const { name, onSave, onError } = props;
  const form = useRef<FormHandle>(null);
  const [error, setError] = useState<string>();
  useDebugName('psr_edit_value', props);

  // Undefined for a name that the editor has no input for, which leads to the no_data screen
  // below.
  const inputs = editorInputs(props);
  // The screen tester brings no item to save to.
  if (!inputs || !onSave) return <WholeScreenInformator infoName="no_data" onButtonPress={close} />;

  function save() {
    const values = form.current?.getInputKeyValuePairs() ?? {};
    // A single blank value ends the save here with the modal still open; isValid is left to deal
    // with the fields and its result is dropped.
    if (Object.values(values).some((value) => !value)) return void form.current?.isValid(true);
    const value = String(values[name]);
    const amount = parseAmount(value);
    // The amount is parsed for other fields too but matters only for price. A refused amount sets
    // the error under the form and keeps the modal open for another try.
    if (name === 'price' && !isAllowedAmount(amount)) return setError(priceError(amount));

    try {
      // The value goes out as text, not as the parsed amount; the details screen's save does its
      // own parsing.
      onSave(name, value);
    } catch (failure) {
      onError?.(String(failure));
    }
    void close();
  }

  return (
    <View style={css.flex1}>
      <KeyboardBar
        accessoryId={ACCESSORY_ID}
        buttons={
          <TwoButtons spaceBetween>
            <OstrelButton fullWidth variant="light" title="actions.cancel" onPress={close} />
            <OstrelButton fullWidth title="actions.save" onPress={save} />
          </TwoButtons>
        }
      >
        <ScreenViewScroll full keyboardAware style={css.custom.pad_em}>
          <OstrelText h1 left mb1 role="heading">{`psr.edit_item_value.${name}.title`}</OstrelText>
          <OstrelText p2 left>{`psr.edit_item_value.${name}.desc`}</OstrelText>
          <Form
            ref={form}
            inputs={inputs}
            dontSubmit
            validateOnBlur
            displayErrors={false}
            inputAccessoryViewID={ACCESSORY_ID}
            overridenCss={css.psr_form}
            containerStyle={{ marginTop: em(1) }}
            onSave={() => setError(undefined)}
          />
          {error && (
            <OstrelText p3 left error translated role="alert">
              {error}
            </OstrelText>
          )}
        </ScreenViewScroll>
      </KeyboardBar>
    </View>
  );
}
