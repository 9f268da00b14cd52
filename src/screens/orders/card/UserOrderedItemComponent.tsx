/*
 * Draws an order as a folding card: a pressable heading with number, status and date over a body
 * with the lines, the summary and the buttons. The open state is held here, but a change of
 * isActive overrides it, so a list can open or fold all its cards while the shopper can still
 * toggle single ones.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { OrderRecord } from '@/api/records/order';
import { Collapsible } from '@/components/brand/accordion/Collapsible';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { OstrelItemHeader } from '@/components/brand/cards/OstrelItemHeader';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { copyWithToast } from '@/runtime/copyWithToast';
import { isDevMode } from '@/runtime/devMode';
import { useDebugName } from '@/runtime/useDebugName';
import { frame } from '@/styles/fragments';
import type { Id } from '@/utils/data/ids';
import { Card, CardButton } from './Card';
import { OrderedLine } from './OrderedLine';
import { type CardOrigin, UserOrderedItemSummary } from './UserOrderedItemSummary';

/**
 * Each "no" flag takes something away, so a card without them shows status and arrow and reacts to
 * presses.
 */
export type UserOrderedItemProps = {
  order: OrderRecord;
  /** How the card starts, and what it returns to whenever this changes. */
  isActive?: boolean;
  noStatus?: boolean;
  noArrow?: boolean;
  noClickable?: boolean;
  noButtons?: boolean;
  /** Of the heading above the lines. */
  upper?: boolean;
  /** Of the summary. */
  book?: boolean;
  showOrderDetailsButton?: boolean;
  from?: CardOrigin;
  giftBoxTowarId?: Id;
};

function Content(props: UserOrderedItemProps) {
  // noButtons outranks both conditions below: the details screen sets it because it has a return
  // card of its own.
  const { order, noButtons } = props;
  const open = (route: 'order_details' | 'order_refund') =>
    NavigationService.navigate(route, { order_id: order.id });

  return (
    <>
      <OstrelText p2 bold left mt1 upper={props.upper}>
        user.orders.ordered_prods
      </OstrelText>
      {order.items?.map((line) => (
        <OrderedLine
          key={line.id ?? line.towar_id}
          line={line}
          currency={order.currency}
          giftBoxTowarId={props.giftBoxTowarId}
        />
      ))}
      <UserOrderedItemSummary order={order} from={props.from} book={props.book} />
      {!noButtons && props.showOrderDetailsButton && (
        <CardButton title="order.order_details" onPress={() => open('order_details')} />
      )}
      {!noButtons && Boolean(order.can_return) && (
        <CardButton title="actions.make_refund" onPress={() => open('order_refund')} />
      )}
    </>
  );
}

export function UserOrderedItemComponent(props: UserOrderedItemProps) {
  const { order, isActive = false, noStatus, noArrow, noClickable } = props;
  // "asked" is the isActive last taken over and "open" is what is shown now.
  const [{ asked, open }, setState] = useState({ asked: isActive, open: isActive });
  // Setting state while rendering makes React draw again at once, and storing isActive in "asked"
  // ends the repetition. A card opened by hand holds asked false and open true; it stays open on a
  // redraw with isActive false, and folds only after isActive has changed to true and back.
  if (asked !== isActive) setState({ asked: isActive, open: isActive });
  useDebugName('oitem', order);

  // Built on the latest state, so two quick presses cancel out, and "asked" is kept.
  const switchContent = () => setState((now) => ({ ...now, open: !now.open }));
  function copyToClipBoard() {
    playHaptic('medium');
    void copyWithToast(String(order.id), { position: 'center' });
  }

  // Without clicks the heading neither toggles nor dims, yet a long press still copies the order
  // number.
  return (
    <Card style={isDevMode() && Boolean(order.can_return) && styles.returnable}>
      <TouchableNice
        {...(noClickable
          ? { role: 'heading', activeOpacity: 1 }
          : { 'aria-expanded': open, onPress: switchContent })}
        onLongPress={copyToClipBoard}
      >
        <OstrelItemHeader
          id={order.id}
          titleColor="dark"
          titleProps={{ translated: true }}
          subtitle={noStatus ? undefined : order.status_text}
          subtitleColor={order.status_text_color ?? undefined}
          subtitleProps={{ translated: true }}
          date={order.date}
          icon={noArrow ? undefined : `arrow-small-${open ? 'up' : 'down'}`}
        />
      </TouchableNice>
      <Collapsible open={open}>
        <Content {...props} />
      </Collapsible>
    </Card>
  );
}

const styles = StyleSheet.create({ returnable: frame('#0f0', 2) });
