/*
 * Gathers the ways to pay: gift cards, club points and the country's payment methods. Choices go
 * to the checkout, and the changed order comes back through props. Two places in the card are
 * registered as anchors, so that opening the scanner or the note of a newly chosen method can
 * scroll there. The note is drawn inside the method list, below its rows.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OrderCard } from '@/components/order/card/OrderCard';
import { OrderCollapsibleExtraInfo } from '@/components/order/card/OrderCollapsibleExtraInfo';
import { isDevMode } from '@/runtime/devMode';
import type { Anchors } from '@/screens/checkout/order/anchors';
import { OrderPrepaidCardPay } from '@/screens/checkout/order/gift-cards/OrderPrepaidCardPay';
import { isValidPayment } from '@/screens/checkout/order/model/checks';
import { type Order, PREPAID } from '@/screens/checkout/order/model/Order';
import { css } from '@/styles/css';
import { Loading } from '@/ui/loading/Loading';
import { CardHeading, cardStyles } from './CardHeading';
import { ClubPointsForm } from './ClubPointsForm';
import { LoadFailed } from './LoadFailed';
import { OrderPaymentMethodsList } from './OrderPaymentMethodsList';
import type { SectionProps } from './types';

type Props = SectionProps & { anchors: Anchors };

/** Names the texts of the note on the chosen method, if it has one. */
function noteOf(order: Order) {
  // With no method chosen, kind is undefined and the result is null, so no note is drawn.
  const method = order.getCurrentPayment();
  const kind = method?.getInfoKey();
  // Must come before the general return, which would give the method's own text for card payments
  // within the EU as well.
  if (kind === 'cards' && order.isDeliveryToEu()) return 'secure_payment';
  return kind ? method?.getInfoTranslationKey() : null;
}

function Methods({ order, checkout, anchors }: Props) {
  const { quote, payment_method_id } = order.state;
  // Taken from the quote and not from the current address, so the country fits the total and the
  // server's list that came with the same quote.
  const countryId = quote?.request.country_id;
  const note = noteOf(order);
  // A remembered method shows its note too, but must not pull the screen down to it.
  const hasChosen = useRef(false);
  // A new list loads every method's record again.
  const [attempt, setAttempt] = useState(0);
  // Stands in until there is a quote and the country's methods are in the state. Its retry asks
  // for the summary again, unlike the list's own retry below, which raises attempt: the key goes
  // from "PL:0" to "PL:1" and a new list is mounted.
  const placeholder = order.hasFailedSummary() ? (
    <LoadFailed onRetry={checkout.retrySummary} />
  ) : (
    <Loading style={css.custom.pad_em} />
  );

  // React Native may flatten a plain view on Android; collapsable={false} keeps a native view for
  // the anchor to refer to. The note is keyed by its text, so moving between two methods with the
  // same note does not mount it again or scroll.
  return (
    <View ref={anchors.at('methods')} collapsable={false} style={cardStyles.divided}>
      <CardHeading
        title="order.labels.payment_method"
        action={
          isDevMode() && (
            <OstrelTextTranslated p4 grey>
              {countryId}
            </OstrelTextTranslated>
          )
        }
      />
      {quote && countryId && order.state.paymentMethods[countryId] ? (
        <OrderPaymentMethodsList
          key={`${countryId}:${attempt}`}
          countryId={countryId}
          orderSummary={order.getLastTotal()}
          paymentMethods={quote.payment_methods}
          selectedId={payment_method_id}
          onRetry={() => setAttempt(attempt + 1)}
          onSelect={(_method, key) => {
            // Set before the checkout is told, so that it is already true when the note mounts and
            // asks. It starts as false again whenever this section is mounted anew.
            hasChosen.current = true;
            checkout.setPaymentMethod(key);
          }}
        >
          {note ? (
            <OrderCollapsibleExtraInfo
              key={note}
              transKey={note}
              onDidMount={() => hasChosen.current && anchors.scrollTo('methods')}
            />
          ) : null}
        </OrderPaymentMethodsList>
      ) : (
        placeholder
      )}
    </View>
  );
}

export function PaymentCard({ order, checkout, anchors }: Props) {
  // The two parts are decided separately. Gift cards and points go when isOnlyWku holds, while the
  // method list goes for payment on delivery or when PREPAID is the chosen method. An order can
  // thus show one part without the other.
  const content = (
    <>
      {!order.isOnlyWku() && (
        <View ref={anchors.at('giftCards')} collapsable={false}>
          <OrderPrepaidCardPay
            summary={order.getLastTotal()}
            currencyId={order.getCurrencyId()}
            cards={order.state.prepaid_cards}
            actions={checkout.giftCards}
            onScannerOpen={() => anchors.scrollTo('giftCards')}
          />
          <ClubPointsForm order={order} checkout={checkout} />
        </View>
      )}
      {!order.isCod() && order.state.payment_method_id !== PREPAID && (
        <Methods order={order} checkout={checkout} anchors={anchors} />
      )}
    </>
  );
  return (
    <OrderCard
      label="order.labels.payment"
      filled={isValidPayment(order)}
      showError={order.state.mark_invalid}
      content={content}
    />
  );
}
