/*
 * Lets the user pick the value of a gift card and either pay for it at once or add it to the cart.
 * Both buttons sit in the form's footer and reach the form through its ref: quick pay starts only
 * if the form is valid, and the other button submits it.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import { QuickPaySlot } from '@/components/product/quick-pay/QuickPaySlot';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { purchaseInputs } from './purchaseInputs';

type Props = {
  currencyId?: string | null;
  onAdd: (value: string) => void;
  onPaying: (isPaying: boolean) => void;
};

export function PurchaseForm({ currencyId, onAdd, onPaying }: Props) {
  // Built once per mount, so a new currency needs a remount, which VirtualGiftCardScreen brings
  // about through the key.
  const [fields] = useState(() => purchaseInputs(currencyId));
  const form = useRef<FormHandle<typeof fields>>(null);
  // Mirrors the saved value as a number for quick pay, which does not go through onSubmit.
  const [amount, setAmount] = useState(0);

  const buttons = (
    <View style={[css.wku.buttons, { marginTop: em(1) }]}>
      <QuickPaySlot
        prod={{ prepaid_card_buy: [{ amount }] }}
        style={css.wku.quick_pay_btn}
        beforePay={(start) => form.current?.isValid(true) && start()}
        showLoader={() => onPaying(true)}
        hideLoader={() => onPaying(false)}
      />
      <View style={{ flex: 2 }}>
        <OstrelButton
          fullWidth
          halfPad
          titleProps={{ numberOfLines: 1 }}
          title="actions.add_to_cart"
          onPress={() => form.current?.submit()}
        />
      </View>
    </View>
  );

  return (
    <Form
      ref={form}
      inputs={fields}
      hideSubmitButton
      footer={buttons}
      onSave={(name, value) => name === 'value' && setAmount(Number(value))}
      onSubmit={({ value }) => onAdd(value)}
    />
  );
}
