import { noop } from 'es-toolkit';
import { preferencesActions } from '@/store/main/preferencesActions';
import { wkuActions } from '@/store/wku/actions';
import { addMoney } from '@/utils/numbers/money';
import type { OrderSession } from './OrderSession';
import { type PrepaidCardEntry, withAmount, withoutAmounts } from './prepaidCards';

/** Paying with the shop's gift cards. Only a card's number is remembered, never its PIN. */
export function createGiftCardPayment(session: OrderSession) {
  const cards = () => session.order.state.prepaid_cards;
  const save = (prepaid_cards: PrepaidCardEntry[]) => session.change({ prepaid_cards });
  /** Once the checkout has closed, the device may be somebody else's. */
  const remember = (card: { number: string } | null) =>
    session.isOpen && session.dispatch(preferencesActions.saveOrderPreference('prepaid_card', card));

  return {
    /** Resolves to the reason when the card is not added. */
    async checkAndSaveCard(typedNumber: string, pin: string): Promise<string | undefined> {
      const number = typedNumber.trim();
      if (cards().some((card) => card.number === number)) return 'order.gift_card.already_used';
      const answer = await session.dispatch(wkuActions.checkPrepaidCard({ number, pin }, noop));
      if (!answer?.is_ok) {
        if (answer?.message) remember(null);
        return answer?.message || 'alerts.general_error';
      }
      save([...cards(), { number, pin, card_amount: addMoney(answer?.card_amount), use: 0 }]);
      remember({ number });
      return undefined;
    },

    /** The amount is cut to what the card can pay. */
    saveAmount: (number: string, amount: number) =>
      save(withAmount(cards(), number, amount, session.order.state.prepaid_total)),

    cancelCard: (number: string) => save(cards().filter((card) => card.number !== number)),

    resetAmounts() {
      if (cards().some(({ use }) => use > 0)) save(withoutAmounts(cards()));
    },
  };
}
