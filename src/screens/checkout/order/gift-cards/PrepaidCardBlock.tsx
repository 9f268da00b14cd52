/*
 * Draws one gift card of the order with its funds and the actions on it. The amount in use decides
 * the stage: at zero, with funds on the card, a form asks how much to take; above zero, a button
 * sets the amount back to zero, which brings the form back. The block keeps no state itself and
 * reports choices through its callbacks.
 */
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import type { FormInputs } from '@/components/forms/types';
import { config } from '@/config/config';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { CardHeading, cardStyles } from '@/screens/checkout/order/cards/CardHeading';
import { fixedAmounts, type PrepaidCardEntry } from '@/screens/checkout/order/model/prepaidCards';
import { subtractMoney } from '@/utils/numbers/money';

type Props = {
  card: PrepaidCardEntry;
  /** The most that this card can pay. */
  limit: number;
  currencyId?: string | null;
  onAmount: (amount: number) => void;
  onCancel: () => void;
};

export const quietButton = {
  squared: true,
  fullWidth: true,
  halfPad: true,
  upper: false,
  variant: 'light',
} as const;

/**
 * An id that no fixed amount can have, as those are numbers written as text.
 */
const ALL_FUNDS = 'max';

function getAmountInputs(limit: number, currencyId: Props['currencyId']) {
  // Without configured amounts, 500 is the only candidate passed on.
  const fixed = fixedAmounts(config.app.wku.pay_amounts ?? [500], limit);
  const all = _('order.gift_card.use_all_funds', [
    getFormattedPrice(limit, currencyId, false, Number.isInteger(limit)),
  ]);
  // The entry for all funds comes last, so the list is never empty. The first fixed amount is
  // preselected, or all funds when there is none.
  const values = [
    ...fixed.map((amount) => ({ id: String(amount), name: getFormattedPrice(amount, currencyId) })),
    { id: ALL_FUNDS, name: all },
  ];
  return {
    amount: {
      type: 'select',
      required: true,
      values: values.map((value) => ({ ...value, props: { upper: false } })),
      value: values[0]?.id,
      sorted: false,
      placeholder: 'order.gift_card.select_amount',
      modalProps: { title: 'order.gift_card.select_amount' },
    },
  } satisfies FormInputs;
}

/**
 * An empty card is reported first, whatever its use. With 200 on the card and 50 in use, the lines
 * show 50 deducted and 150 remaining.
 */
function fundsLines({ card: { card_amount, use }, currencyId }: Props) {
  const price = (amount: number) => [getFormattedPrice(amount, currencyId)];
  if (card_amount <= 0) return [_('order.gift_card.no_available_funds')];
  if (use === 0) return [_('order.gift_card.available_funds', price(card_amount))];
  return [
    _('order.gift_card.amount_deducted', price(use)),
    _('order.gift_card.remaining_funds', price(subtractMoney(card_amount, use))),
  ];
}

/**
 * The form is keyed by the limit, so a new limit mounts a fresh form and a choice made under the
 * old limit is not kept.
 */
export function PrepaidCardBlock(props: Props) {
  const { card, limit, currencyId, onAmount, onCancel } = props;
  const title = _('order.gift_card.card_no', [card.number]);

  return (
    <View role="group" aria-label={title}>
      <CardHeading title={title} tooltip="order.gift_card.tooltip" />
      <View style={cardStyles.body}>
        {fundsLines(props).map((line) => (
          <OstrelTextTranslated key={line} p3 left>
            {line}
          </OstrelTextTranslated>
        ))}
        {card.use > 0 && (
          <OstrelButton
            {...quietButton}
            variant="white"
            title="order.gift_card.change_amount"
            onPress={() => onAmount(0)}
          />
        )}
        {card.use === 0 && card.card_amount > 0 && (
          <Form
            key={limit}
            inputs={getAmountInputs(limit, currencyId)}
            buttonTitle="order.gift_card.button"
            submitProps={{ variant: 'white', upper: false }}
            onSubmit={({ amount }, unlock) => {
              unlock();
              // With a limit of 75.5, choosing all funds reports exactly 75.5, while the id "50"
              // is turned back into the number 50.
              onAmount(amount === ALL_FUNDS ? limit : Number(amount));
            }}
          />
        )}
        <OstrelButton {...quietButton} title="order.gift_card.cancel" onPress={onCancel} />
      </View>
    </View>
  );
}
