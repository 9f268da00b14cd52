/*
 * Draws the fields that take typing: TextField for plain, password, card and barcode inputs,
 * PhoneField for phone numbers. The text lives in the form, and typing goes back to it through
 * `saveInputData`. Both take their common settings from inputSettings and may show a Verdict icon
 * at the right edge.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelInput } from '@/components/forms/controls/OstrelInput';
import { PhoneNumberInput } from '@/components/forms/phone/PhoneNumberInput';
import { _ } from '@/i18n/translate';
import { centeredRow } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { FieldFrame, isSettled } from './FieldFrame';
import { controlRef, inputSettings, isInvalid } from './inputSettings';
import type { FieldViewProps } from './types';
import { useCardCaret } from './useCardCaret';

const beforeEdge = { marginRight: em(1) };

/**
 * The validity picks which flag counts: `error_icon` for an invalid field, `success_icon` for a
 * valid one. Nothing shows while the field is empty or focused.
 */
function Verdict(view: FieldViewProps) {
  const invalid = isInvalid(view);
  const isWanted = invalid ? view.field.error_icon : view.field.success_icon;
  return isWanted && isSettled(view) ? (
    <Icon icon={invalid ? 'form.error' : 'form.success'} style={beforeEdge} />
  ) : null;
}

export function TextField(view: FieldViewProps) {
  const { form, field, settings } = view;
  // Kept in the component, so a newly mounted field starts masked.
  const [isRevealed, setRevealed] = useState(false);
  const value = form.textOf(field.name);
  // The hook runs for every text field because hooks may not be called conditionally; its result
  // is used for card numbers alone.
  const cardCaret = useCardCaret(value, (text, isDeleting) =>
    form.saveInputData(field.name, text, isDeleting),
  );
  // The form holds a single field name here, so at most one field shows as scanning.
  const isScanning = form.state.barcode_reader_open_for === field.name;

  const buttons = (
    <View style={centeredRow}>
      {settings.icons && field.is_pass && (
        <Icon
          icon={isRevealed ? 'form.pass_shown' : 'form.pass_hidden'}
          aria-label={_(isRevealed ? 'form.hide_password' : 'form.show_password')}
          onPress={() => setRevealed(!isRevealed)}
          hitSlop={12}
          style={beforeEdge}
        />
      )}
      {field.extra === 'barcode-reader' && (
        <Icon
          icon="form.barcode"
          color={isScanning ? colors.success : undefined}
          aria-label={_('form.scan_barcode')}
          aria-expanded={isScanning}
          onPress={() => form.toggleBarcodeReader(field)}
          hitSlop={12}
          style={beforeEdge}
        />
      )}
      <Verdict {...view} />
    </View>
  );

  // The order of the spreads matters. The shared settings can override the props before them, and
  // the card settings come last so that their `onChangeText` replaces the plain one, which does
  // not tell the form whether text is being deleted.
  return (
    <FieldFrame {...view}>
      <OstrelInput
        ref={controlRef(view)}
        value={value}
        secureTextEntry={field.is_pass && !isRevealed}
        leftIcon={
          settings.icons && field.icon ? (
            <Icon icon={field.icon} style={{ marginRight: em(0.5) }} />
          ) : undefined
        }
        rightIcon={buttons}
        {...inputSettings(view)}
        {...(field.autoReplace === 'credit-card' && cardCaret)}
      />
    </FieldFrame>
  );
}

/**
 * The region is saved as a value of its own beside the number: for a field named 'phone' it goes
 * under 'phone_country_id'.
 */
export function PhoneField(view: FieldViewProps) {
  const { form, field } = view;
  return (
    <FieldFrame {...view}>
      <PhoneNumberInput
        {...inputSettings(view)}
        inputRef={controlRef(view)}
        rightIcon={<Verdict {...view} />}
        countryId={form.regionOf(field.name)}
        initialValue={form.textOf(field.name)}
        onCountryChange={(region) => form.saveInputData(`${field.name}_country_id`, region)}
        blurInputs={() => form.blurOthers()}
      />
    </FieldFrame>
  );
}
