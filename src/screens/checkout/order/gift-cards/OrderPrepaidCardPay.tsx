/*
 * Lets the shopper enter gift cards and choose how much of the total each one pays. Nothing is
 * drawn until the payment method says it is available for the currency and total. With no cards
 * there is a single entry form; with cards there is a block for each, and the add button opens
 * another form below them. Amounts and cards are kept by the checkout behind the actions, and this
 * component remembers only where the extra form was opened.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import { inputs, withAttributes } from '@/components/forms/inputs';
import { PaymentPrepaidCard } from '@/payments/offline/PaymentPrepaidCard';
import { CardHeading, cardStyles } from '@/screens/checkout/order/cards/CardHeading';
import type { Checkout } from '@/screens/checkout/order/model/createCheckout';
import {
  canShowAddButton,
  limitOf,
  type PrepaidCardEntry,
} from '@/screens/checkout/order/model/prepaidCards';
import { useAppSelector } from '@/store/hooks';
import { icons } from '@/styles/icons/icons';
import { PrepaidCardBlock, quietButton } from './PrepaidCardBlock';

type Props = {
  /** The total that the cards may cover. */
  summary: number;
  currencyId?: string | null;
  cards: readonly PrepaidCardEntry[];
  actions: Checkout['giftCards'];
  onScannerOpen?: () => void;
};

/** Whether gift cards can pay a total in a currency. */
function useAvailability(currencyId: string | null | undefined, total: number) {
  // The lazy initializer keeps one instance for the component's lifetime, so the effect below does
  // not run again on each render.
  const [method] = useState(() => new PaymentPrepaidCard());
  const [avail, setAvail] = useState(false);

  useEffect(() => {
    if (!currencyId) return;
    // The result is dropped here: avail changes only through the two callbacks below.
    method.isAvailable(currencyId, total);
    const checkAvail = () => setAvail(method.isAvailable(currencyId, total));
    // Readiness and failure both lead to the same question being asked again. The cleanup ends
    // both subscriptions, so a late callback for an old total cannot overwrite the answer for a
    // new one.
    const stops = [method.onReady(checkAvail), method.onError(checkAvail)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [method, currencyId, total]);

  return avail;
}

type EntryProps = Pick<Props, 'actions' | 'onScannerOpen'> & { number?: string; onAdded?: () => void };

function CardEntry({ actions, number, onScannerOpen, onAdded }: EntryProps) {
  return (
    <>
      <CardHeading title="order.gift_card.title" tooltip="order.gift_card.tooltip" />
      <View style={cardStyles.body}>
        <OstrelText p3 left>
          order.gift_card.desc
        </OstrelText>
        <Form
          inputs={withAttributes(inputs.prepaid_card, { number: { onScannerOpen } })}
          initialVals={{ number }}
          groupForSubmit="pin"
          buttonTitle="order.gift_card.button"
          submitProps={{ variant: 'white', upper: false }}
          onSubmit={async (values, fail) => {
            // A refusal goes back to the form, and no refusal means that the card was accepted.
            // The extra form then closes through onAdded, while the first form has no such
            // callback and gives way once the list holds a card.
            const refusal = await actions.checkAndSaveCard(values.number, values.pin);
            if (refusal) fail(refusal);
            else onAdded?.();
          }}
        />
      </View>
    </>
  );
}

/** Pays the order, or a part of it, with one gift card or several. */
export function OrderPrepaidCardPay({ summary, currencyId, cards, actions, onScannerOpen }: Props) {
  const remembered = useAppSelector(({ main }) => main.preferences.order.prepaid_card?.number);
  const avail = useAvailability(currencyId, summary);
  // The number of the card that was last when the form was opened. Once another card becomes last
  // the two no longer match, and the form hides.
  const [addingAfter, setAddingAfter] = useState<string>();

  useEffect(() => {
    if (!avail) actions.resetAmounts();
  }, [avail, actions]);

  if (!avail) return null;
  if (cards.length === 0)
    return <CardEntry actions={actions} number={remembered} onScannerOpen={onScannerOpen} />;

  // The list is not empty here, so last is a number and an unset addingAfter cannot match it.
  const last = cards.at(-1)?.number;
  const close = () => setAddingAfter(undefined);
  return (
    <>
      {cards.map((card) => (
        <PrepaidCardBlock
          key={card.number}
          card={card}
          limit={limitOf(card, cards, summary)}
          currencyId={currencyId}
          onAmount={(amount) => actions.saveAmount(card.number, amount)}
          onCancel={() => {
            // Without this, entering the cancelled card again as the last one would reopen the
            // form without a press.
            if (card.number === addingAfter) close();
            actions.cancelCard(card.number);
          }}
        />
      ))}
      {canShowAddButton(cards, summary) && (
        <View style={cardStyles.body}>
          <OstrelButton
            {...quietButton}
            title="order.gift_card.add_card"
            icon={icons.get('add_card')}
            onPress={() => setAddingAfter(addingAfter === last ? undefined : last)}
          />
        </View>
      )}
      {addingAfter === last && <CardEntry actions={actions} onScannerOpen={onScannerOpen} onAdded={close} />}
    </>
  );
}
