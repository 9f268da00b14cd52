/*
 * Builds the typed inputs of the sell form: the name and description, a single text field, and the
 * price with its payout. Each takes an input template, adds limits and current values, and passes
 * edits up as changes. The price group must also write its calculated inputs through the form's
 * handle, since they would not pick up new values from props.
 */
import { useRef } from 'react';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import { inputs, withAttributes } from '@/components/forms/inputs';
import { config } from '@/config/config';
import { hasTranslation } from '@/i18n/translate';
import { type Limits, limitsOf, priceError } from '@/screens/resale/shared/fieldLimits';
import { currencyChoice, isAllowedAmount, parseAmount, payoutOf } from '@/screens/resale/shared/price';
import { css } from '@/styles/css';
import type { SellValues } from './sellForm';

/* Each of these reads its values once, and reports every change. */

type Props = { values: SellValues; onChange: (changes: Partial<SellValues>) => void };

const shared = { dontSubmit: true, validateOnBlur: true, displayErrors: false, overridenCss: css.psr_form };

const lengths = ({ min, max }: Limits) => ({ min_length: min, max_length: max });

export function NameAndDescription({ values, onChange }: Props) {
  return (
    <Form
      {...shared}
      inputs={withAttributes(inputs.psr_top, (name) => ({ ...lengths(limitsOf(name)), value: values[name] }))}
      onSave={(name, value) => onChange({ [name]: value })}
    />
  );
}

type TypedProps = { field: string; value?: string; limits: Limits; onChange: (text: string) => void };

export function TypedField({ field, value, limits, onChange }: TypedProps) {
  const template = inputs.psr_input_template.input;
  // A limit of 0 counts as no limit, so a field with a minimum of 0 and no maximum gets no success
  // or error icon.
  const isLimited = Boolean(limits.min || limits.max);
  // Checks that the text exists before using its key, so a field without a message of its own does
  // not show a raw key.
  function ownMessage(rule: string) {
    const key = `psr.sell.form.errors.${field}.${rule}`;
    return hasTranslation(key) ? key : undefined;
  }
  // The template's label and placeholder are prefixes that the field's name completes. The
  // template is spread first so that the members after it win.
  const input = {
    ...template,
    ...lengths(limits),
    label: template.label + field,
    placeholder: template.placeholder + field,
    value,
    success_icon: isLimited,
    error_icon: isLimited,
    msg_min_length: ownMessage('min_length'),
    msg_max_length: ownMessage('max_length'),
  };
  return <Form {...shared} inputs={{ input }} onSave={(_name, text) => onChange(String(text))} />;
}

export function PriceGroup({ values: { price }, onChange }: Props) {
  const form = useRef<FormHandle<typeof inputs.psr_bottom>>(null);
  const required = config.app.psr.required_fields.includes('price');
  const currency = currencyChoice(price.currency);

  // The calculated inputs have no branch here, so a save from them changes nothing.
  function save(name: string, text: string) {
    if (name === 'price') {
      const amount = parseAmount(text);
      // The parent merges changes only at the top level, so the whole price must be sent; an
      // amount alone would lose the currency.
      onChange({ price: { ...price, amount } });
      // For example, typing 1000 stores the amount 1000 and shows a payout of 731.71.
      form.current?.silentUpdateInputValue('price_calculated', String(payoutOf(amount)));
    } else if (name === 'currency') {
      onChange({ price: { ...price, currency: text } });
      form.current?.silentUpdateInputValue('currency_calculated', text);
    }
  }

  // An empty text parses to 0, which means no price: the input stays blank and no error shows. A
  // text such as "abc" does not parse to 0, so it does bring up the error, as does an amount
  // outside the allowed range.
  return (
    <>
      <Form
        {...shared}
        ref={form}
        inputs={withAttributes(inputs.psr_bottom, {
          // Their visible labels stand over a field and its currency together.
          price: { 'aria-label': 'psr.sell.form.labels.price_gross', required, value: price.amount || '' },
          currency: { ...currency, required },
          price_calculated: {
            'aria-label': 'psr.sell.form.labels.price_final',
            value: payoutOf(price.amount),
          },
          currency_calculated: currency,
        })}
        onSave={(name, value) => save(name, String(value))}
      />
      {price.amount !== 0 && !isAllowedAmount(price.amount) && (
        <OstrelText p3 left error translated role="alert">
          {priceError(price.amount)}
        </OstrelText>
      )}
    </>
  );
}
