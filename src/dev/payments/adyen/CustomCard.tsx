/*
 * Collects card details in four text fields and pays with them directly, using the shared
 * configuration. The outcome goes to finish or fail, which both receive the kit's action object.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DevAction } from '@/dev/controls';
import type { StackScreenProps } from '@/dev/stack-adapter/screenTable';
import { adyenKit } from '@/platform/adyenKit/adyenKit';
import { centeredRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { useAppContext } from './AppContext';
import { payWithCard, type TypedCard } from './cardPayments';
import { fail, finish } from './flows';
import { DemoField, DemoPage, DemoText } from './themed';

export function CustomCard({ navigation }: StackScreenProps) {
  const { configuration } = useAppContext();
  const [card, setCard] = useState<TypedCard>({ number: '', expiryMonth: '', expiryYear: '', cvv: '' });

  // A plain function, not a component: as a component defined here it would be a new type on each
  // render, and the input would lose focus while typing. The width follows the length, so 19
  // characters give 13.9 em and 2 give 3.7 em.
  const field = (name: keyof TypedCard, label: string, placeholder: string, maxLength: number) => (
    <DemoField
      aria-label={label}
      inputMode="numeric"
      placeholder={placeholder}
      maxLength={maxLength}
      style={{ width: em(2.5 + 0.6 * maxLength) }}
      value={card[name]}
      onChangeText={(text) => setCard({ ...card, [name]: text })}
    />
  );

  // The two handlers are alternatives, so an error thrown by finish does not reach fail.
  const pay = () =>
    payWithCard(card, configuration).then(
      (result) => finish(result, adyenKit.action, navigation),
      (error) => fail(error, adyenKit.action),
    );

  return (
    <DemoPage centred>
      {field('number', 'Card number', '1234 5678 9012 3456', 19)}
      <View style={[centeredRow, { gap: em(0.5) }]}>
        {field('expiryMonth', 'Expiry month', 'MM', 2)}
        <DemoText>/</DemoText>
        {field('expiryYear', 'Expiry year', 'YYYY', 4)}
      </View>
      {field('cvv', 'Security code', '123', 4)}
      <DevAction title="Pay" onPress={pay} />
    </DemoPage>
  );
}
