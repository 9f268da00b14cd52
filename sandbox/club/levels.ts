/*
 * Holds the club's levels and finds the one that an amount of spending reaches. `levelOf` serves
 * the pricing of orders, where the level's `earns` decides the points, and `wireLevels` words the
 * same table for the API. Both rely on `LEVELS`, so a change there alters the two together.
 */
import { type Call, text } from '@sandbox/core/call';
import type { WireClubLevel } from '@/api/wire/club';

/**
 * Kept by name because `levelOf` also falls back on it.
 */
const PAPER = {
  id: 6,
  name: 'Paper',
  from: 0,
  earns: 0,
  desc: text(
    'The beginning of your story with the club.\nEvery purchase counts towards the Bronze level.',
    'Początek Twojej historii w klubie.\nKażdy zakup przybliża Cię do poziomu Bronze.',
  ),
};

/** `from` is the spending that reaches a level, in złoty, and `earns` the share of an order that comes back as points. */
export const LEVELS = [
  PAPER,
  {
    id: 7,
    name: 'Bronze',
    from: 2000,
    earns: 0.05,
    desc: text(
      '5% of every order back in points\nA gift on your birthday',
      '5% wartości zamówienia wraca w punktach\nPrezent urodzinowy',
    ),
  },
  {
    id: 8,
    name: 'Silver',
    from: 10_000,
    earns: 0.1,
    desc: text(
      '10% of every order back in points\nEarly access to seasonal sales',
      '10% wartości zamówienia wraca w punktach\nWcześniejszy dostęp do wyprzedaży',
    ),
  },
  {
    id: 9,
    name: 'Gold',
    from: 25_000,
    earns: 0.12,
    desc: text(
      '12% of every order back in points\nComplimentary alterations in our atelier\nInvitations to previews of new collections',
      '12% wartości zamówienia wraca w punktach\nBezpłatne poprawki w naszym atelier\nZaproszenia na pokazy nowych kolekcji',
    ),
  },
  {
    id: 10,
    name: 'Platinum',
    from: 60_000,
    earns: 0.15,
    desc: text(
      '15% of every order back in points\nA personal stylist at your call\nThe boutique opened for you after hours',
      '15% wartości zamówienia wraca w punktach\nOsobisty stylista do Twojej dyspozycji\nButik otwarty dla Ciebie po godzinach',
    ),
  },
];

/**
 * Takes the last level whose `from` is reached, so `LEVELS` must stay in ascending order. 31 400
 * passes 25 000 but not 60 000 and gives Gold; exactly 2000 is already Bronze.
 */
export const levelOf = (spent: number) => LEVELS.findLast(({ from }) => from <= spent) ?? PAPER;

/**
 * The starting level's 0 is passed on as it is; other thresholds are converted to the call's
 * currency.
 */
export const wireLevels = ({ t, price }: Call) =>
  LEVELS.map(
    ({ id, name, from, desc }): WireClubLevel => ({
      id,
      name,
      desc: t(desc),
      start_value: from && price(from),
    }),
  );
