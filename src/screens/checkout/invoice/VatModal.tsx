/*
 * Lets the shopper type invoice data, copy it from the delivery address or take it from an earlier
 * invoice. Both shortcuts go through `fill`, which replaces the form's initial values and mounts
 * the form anew. The confirm button sits in the keyboard bar, outside the form, and submits it
 * through a ref; the values then go to the opener's `onSubmit` and the modal closes.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { InvoiceData } from '@/api/records/delivery';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelRadioOption } from '@/components/brand/choices/OstrelRadioOption';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import { KeyboardBar } from '@/components/forms/KeyboardBar';
import { openNativeSelector } from '@/components/modals/modalApi';
import { config } from '@/config/config';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { readRecord } from '@/utils/data/readRecord';
import { copiedFrom, EMPTY_INVOICE, invoiceInputs, previouslyUsed } from './invoiceRules';

const ACCESSORY_ID = 'vatmodal';

function PreviouslyUsedButton({ onChoose }: { onChoose: (data: InvoiceData) => void }) {
  const saved = useAppSelector(({ main }) => main.preferences.fv_addresses);
  const { show_button, button_props } = config.app.invoice.modal;
  if (!show_button) return null;

  function choose() {
    const options = previouslyUsed(saved).map((data) => ({
      data,
      id: data.company_name,
      name: `${data.company_name}, NIP: ${data.nip}`,
      props: { upper: false },
    }));
    // With no readable earlier invoice a press does nothing, rather than open an empty selector.
    if (options.length === 0) return;
    // The options already come newest first from previouslyUsed, hence `sorted: false`.
    openNativeSelector(
      { title: 'order.fv.modal.previously_used_title' },
      options,
      ({ data }) => onChoose(data),
      {
        props: { sorted: false },
      },
    );
  }
  return (
    <OstrelButton {...readRecord(button_props)} title="order.fv.modal.previously_used_btn" onPress={choose} />
  );
}

export function VatModal({ componentId, params }: ScreenProps<'vat_modal'>) {
  const countries = useAppSelector(({ main }) => main.countries);
  // The form takes `values` as its initial values, so new ones need a new form. `formKey` is part
  // of its React key and goes 0, 1, 2 with each fill, which resets the form even when the same
  // values are filled twice.
  const [filled, setFilled] = useState({ values: params?.initialAddress ?? EMPTY_INVOICE, formKey: 0 });
  const [copyAddress, setCopyAddress] = useState(false);
  const fields = invoiceInputs(countries);
  const form = useRef<FormHandle<typeof fields>>(null);
  const fill = (values: InvoiceData) => setFilled(({ formKey }) => ({ values, formKey: formKey + 1 }));

  function toggleCopy() {
    setCopyAddress(!copyAddress);
    // `copyAddress` still holds the value from before the press. Ticking the box therefore copies
    // the address, and unticking it empties the form, along with what was typed by hand.
    fill(copyAddress ? EMPTY_INVOICE : copiedFrom(params?.address));
  }

  function submit(values: InvoiceData) {
    params?.onSubmit?.(values);
    NavigationService.closeModal(componentId);
  }

  // The form's key holds the number of countries as well. If the list arrives while the modal is
  // open, the form is mounted anew with the new options and starts again from `filled.values`.
  return (
    <View style={css.flex1}>
      <KeyboardBar
        accessoryId={ACCESSORY_ID}
        buttons={
          <OstrelButton
            fullWidth
            upper={false}
            title="order.fv.modal.confirm"
            onPress={() => form.current?.submit()}
          />
        }
      >
        <ScreenViewScroll keyboardAware top0>
          <OstrelRadioOption
            standAlone
            role="checkbox"
            title="order.fv.modal.copy_from_user_address"
            checked={copyAddress}
            bold={copyAddress}
            onPress={toggleCopy}
          />
          <Form
            key={`${filled.formKey}-${countries.length}`}
            ref={form}
            inputs={fields}
            initialVals={filled.values}
            hideSubmitButton
            showLoader={false}
            displayErrors
            inputAccessoryViewID={ACCESSORY_ID}
            onSubmit={submit}
          />
          <PreviouslyUsedButton onChoose={fill} />
        </ScreenViewScroll>
      </KeyboardBar>
    </View>
  );
}
