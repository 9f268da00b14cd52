/*
 * Renders one of the app's forms and plays the server's side by hand. A submit stores the values
 * and the form's `fail` callback; the values are printed as JSON, and the Refuse button then calls
 * `fail` with an offline error. The countries are put beforehand into the store that the provider
 * hands down.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Form } from '@/components/forms/Form';
import { inputs, withAttributes } from '@/components/forms/inputs';
import type { FormInputs } from '@/components/forms/types';
import { OstrelModal } from '@/components/modals/host/OstrelModal';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { action } from '@/store/action';
import { MAIN } from '@/store/actionTypes';
import { getStore } from '@/store/store';

const COUNTRIES = {
  PL: 'Poland',
  DE: 'Germany',
  GB: 'United Kingdom',
  US: 'United States',
  IC: 'Canary Islands',
};
const limits = { min_length: 5, max_length: 40 };
const currency = { value: 'PLN' };

/**
 * The resale form joins two input groups. The first gets the same limits through a function, the
 * second gets attributes keyed by input name.
 */
const FORMS: Record<string, FormInputs> = {
  register: inputs.register,
  card: inputs.pay_card,
  gift: inputs.prepaid_card,
  resale: {
    ...withAttributes(inputs.psr_top, () => limits),
    ...withAttributes(inputs.psr_bottom, { currency, currency_calculated: currency }),
  },
};

/**
 * Turns each pair into a record, so `PL: 'Poland'` becomes `{ country_id: 'PL', name: 'Poland' }`.
 */
export function prepare() {
  const countries = Object.entries(COUNTRIES).map(([country_id, name]) => ({ country_id, name }));
  getStore().dispatch(action(MAIN.COUNTRIES, countries));
}

/** Shows the form that `&form=` names. Every submit waits for the button that plays a server's refusal. */
export default function Forms() {
  const name = new URLSearchParams(location.search).get('form') ?? 'register';
  // Undefined until the first submit, which keeps Refuse off the screen. Refusing does not clear
  // it, so the values stay readable; cancelling the card form does.
  const [sent, setSent] = useState<{ values: unknown; fail: (error: string) => void }>();
  return (
    <Provider store={getStore()}>
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <Form
          inputs={FORMS[name] ?? {}}
          icons
          validateOnBlur={name === 'resale'}
          displayErrors={name !== 'resale'}
          groupForSubmit={name === 'gift' ? 'pin' : undefined}
          onCancel={name === 'card' ? () => setSent(undefined) : undefined}
          onSubmit={(values, fail) => setSent({ values, fail })}
        />
        <Text role="status">{JSON.stringify(sent?.values)}</Text>
        {sent && (
          <Text role="button" onPress={() => sent.fail('api.error.offline')}>
            Refuse
          </Text>
        )}
      </ScrollView>
      <OstrelModal />
    </Provider>
  );
}
