/*
 * Edits the demo configuration as text. The fields work on a local copy whose amount is a string,
 * and typing does not touch the shared configuration. Save turns the amount back into a number and
 * stores the copy, while Reset puts the defaults into the fields and then stores them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DevAction } from '@/dev/controls';
import type { StackScreenProps } from '@/dev/stack-adapter/screenTable';
import { notices } from '@/platform/notices/notices';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { spreadRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { useAppContext } from './AppContext';
import { alertFailure } from './alertFailure';
import { type DemoConfiguration, getDefaultConfiguration } from './environment';
import { DemoField, DemoPage, DemoText } from './themed';

const FIELDS: [keyof DemoConfiguration, string][] = [
  ['countryCode', 'Country'],
  ['currency', 'Currency'],
  ['amount', 'Amount'],
  ['merchantAccount', 'Merchant Account'],
  ['merchantName', 'Merchant Name'],
  ['shopperLocale', 'Shopper locale'],
  ['shopperReference', 'Shopper Reference'],
];

/**
 * An amount of 0 or NaN becomes an empty field; 1000 becomes "1000".
 */
const asTyped = (demo: DemoConfiguration) => ({ ...demo, amount: String(demo.amount || '') });

export function Settings({ navigation }: StackScreenProps) {
  const { configuration, save } = useAppContext();
  // Copied on the first render only, so a later change of the configuration does not overwrite
  // what is being typed.
  const [typed, setTyped] = useState(() => asTyped(configuration));

  // The screen closes once save has resolved; a rejection leaves it open with the typed text. An
  // empty amount is stored as 0 and a non-numeric one as NaN, both of which the summary shows as
  // not defined.
  const saveTyped = () =>
    save({ ...typed, amount: Number(typed.amount) }).then(navigation.goBack, (error) =>
      alertFailure('Error', error),
    );

  async function reset() {
    try {
      const defaults = await getDefaultConfiguration();
      // Filled in before saving, so the fields show the defaults even when save then fails.
      setTyped(asTyped(defaults));
      await save(defaults);
      notices.alert('Configuration reset', 'Default settings have been restored.');
    } catch (error) {
      alertFailure('Reset Error', error, 'Failed to load default configuration');
    }
  }

  return (
    <DemoPage>
      <ScrollView
        contentContainerStyle={{ padding: em(), gap: em(0.75) }}
        keyboardShouldPersistTaps="handled"
      >
        {FIELDS.map(([name, label]) => (
          <View key={name}>
            <DemoText style={{ textAlign: 'left' }}>{label}</DemoText>
            <DemoField
              aria-label={label}
              inputMode={name === 'amount' ? 'numeric' : 'text'}
              maxLength={40}
              value={typed[name]}
              onChangeText={(text) => setTyped({ ...typed, [name]: text })}
            />
          </View>
        ))}
        <View style={spreadRow}>
          <DevAction title="Reset" variant="grey" onPress={reset} />
          <DevAction title="Save" onPress={saveTyped} />
        </View>
      </ScrollView>
    </DemoPage>
  );
}
