import { addMoney, compareMoney, subtractMoney } from '@/utils/numbers/money';

/** A gift card that pays towards the order. `card_amount` is its funds, and `use` is 0 until an amount is chosen. */
export type PrepaidCardEntry = { number: string; pin: string; card_amount: number; use: number };

type Cards = readonly PrepaidCardEntry[];

export const getTotalUsedAmount = (cards: Cards) => addMoney(...cards.map(({ use }) => use));

/** The most that a card can pay: its funds, or what the other cards leave of the total. */
export function limitOf(card: PrepaidCardEntry, cards: Cards, total: number) {
  const byOthers = getTotalUsedAmount(cards.filter(({ number }) => number !== card.number));
  return Math.max(0, Math.min(card.card_amount, subtractMoney(total, byOthers)));
}

/** The fixed amounts on offer, last first. */
export const fixedAmounts = (amounts: readonly number[], limit: number) =>
  amounts.filter((amount) => compareMoney(amount, limit) <= 0).reverse();

export const withAmount = (cards: Cards, number: string, amount: number, total: number) =>
  cards.map((card) =>
    card.number === number ? { ...card, use: Math.min(amount, limitOf(card, cards, total)) } : card,
  );

/** Lowers the amounts, the last card's first, until they pay no more than the total. */
export const cutToTotal = (cards: Cards, total: number) =>
  cards.map((card, index) => ({
    ...card,
    use: Math.min(card.use, limitOf(card, cards.slice(0, index), total)),
  }));

export const withoutAmounts = (cards: Cards) => cards.map((card) => ({ ...card, use: 0 }));

/** Another card may follow a last card that pays something, while something is left to pay. */
export const canShowAddButton = (cards: Cards, total: number) =>
  Boolean(cards.at(-1)?.use) && compareMoney(getTotalUsedAmount(cards), total) < 0;
