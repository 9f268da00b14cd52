/*
 * Switches the order between online payment and payment on delivery, and asks for a bank account
 * in the second case. The switch has no state of its own: its position is read from the order, and
 * a change goes through the checkout. The account form has no submit step and saves through its
 * change handler.
 */
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import type { FormInputs } from '@/components/forms/types';
import { OrderCard } from '@/components/order/card/OrderCard';
import { _ } from '@/i18n/translate';
import { BANK_ACCOUNT, isValidPayMethod } from '@/screens/checkout/order/model/checks';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { SwitchSelector } from '@/ui/selector/SwitchSelector';
import type { SectionProps } from './types';

/**
 * The order numbers must agree with the value given to the switch below, where 0 stands for online
 * and 1 for cod.
 */
const SIDES = {
  online: { order: 0, label: 'order.labels.online_payment' },
  cod: { order: 1, label: 'order.labels.payment_upon_delivery' },
};

/**
 * Whitespace is removed from the input, so "12 34" becomes "1234". The pattern is passed as source
 * text, which carries none of the expression's flags.
 */
const bankAccount = {
  account_number: {
    required: true,
    pattern: BANK_ACCOUNT.source,
    autoCapitalize: 'characters',
    autoReplace: ['\\s', '', 'g'],
    placeholder: 'placeholders.bank_account',
  },
} satisfies FormInputs;

export function PaymentTypeCard({ order, checkout }: SectionProps) {
  // The account field starts from the number in the order's state. Its value is put in upper case
  // on saving, because autoCapitalize merely sets the keyboard and does not change pasted text.
  const content = (
    <View style={[css.custom.pad_em, { gap: em(1) }]}>
      <SwitchSelector
        options={SIDES}
        onChange={(side) => checkout.switchPaymentType(side === 'cod' ? 'cod' : 'online')}
        borderType="square"
        textStyle={[css.p3, { textAlign: 'center', paddingHorizontal: em(0.5) }]}
        switchSelectorProps={{
          value: order.isCod() ? 1 : 0,
          textProps: { numberOfLines: 2 },
          'aria-label': _('order.labels.payment_method'),
        }}
      />
      {order.isCod() && (
        <>
          <OstrelText p3 left>
            order.labels.bank_account_desc
          </OstrelText>
          <Form
            dontSubmit
            inputs={bankAccount}
            initialVals={{ account_number: order.state.account_number }}
            onSave={(_name, value) => checkout.saveAccountNumber(String(value).toUpperCase())}
          />
        </>
      )}
    </View>
  );
  return (
    <OrderCard
      label="order.labels.payment_method"
      filled={isValidPayMethod(order)}
      showError={order.state.mark_invalid}
      content={content}
    />
  );
}
