/*
 * Lists the shopper's promo codes as radio rows, and below them either a form for a new code or
 * the row that opens it. The order's state decides which of the two is shown. Presses, a submitted
 * code and cancelling go to the checkout.
 */
import { uniqBy } from 'es-toolkit';
import { View } from 'react-native';
import { RowAdd } from '@/components/brand/buttons/RowAdd';
import { Form } from '@/components/forms/Form';
import { inputs, withAttributes } from '@/components/forms/inputs';
import { css } from '@/styles/css';
import { CardHeading, cardStyles } from './CardHeading';
import { ChoiceRow } from './ChoiceRow';
import type { SectionProps } from './types';

export function PromoCodes({ order, checkout }: SectionProps) {
  const { user_promocode, adding_promo } = order.state;
  // The code stands in for the name, as a typed code is shown by itself.
  const typed = user_promocode ? [{ ...user_promocode, name: user_promocode.code }] : [];
  // The first of two equal codes is kept, so one from the order's inputs wins over the same code
  // typed by hand.
  const codes = uniqBy([...order.inputs.promoCodes, ...typed], ({ code }) => code);
  const chosen = order.getCurrentPromocode()?.code;

  // A discount of "10.00" gives the label "10%". There is no label if the name already contains a
  // percent sign, or if the discount is zero or not a number.
  return (
    <View style={cardStyles.divided}>
      <CardHeading title="order.labels.your_discounts" tooltip="order.tooltips.your_discounts" />
      {codes.map(({ code, name = code, discount }) => (
        <ChoiceRow
          key={code}
          title={name}
          label={Number(discount) && !name.includes('%') ? `${Number(discount)}%` : undefined}
          checked={code === chosen}
          onPress={() => checkout.switchPromoCode(code)}
        />
      ))}
      {adding_promo ? (
        <View style={css.custom.pad_em}>
          <Form
            autoFocus
            inputs={withAttributes(inputs.order_promocode, {
              promocode: { placeholder: 'order.msg.fill_promocode' },
            })}
            buttonTitle="order.apply_promocode"
            onSubmit={({ promocode }) => checkout.applyOwnPromoCode(promocode)}
            onCancel={() => checkout.cancelPromoCode()}
          />
        </View>
      ) : (
        <RowAdd pad title="actions.add_new_promocode" onPress={checkout.startAddingOwnPromoCode} />
      )}
    </View>
  );
}
