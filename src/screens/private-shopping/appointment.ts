import { uniq } from 'es-toolkit';

/** Day to the hours that are free on it. */
export type Offer = Record<string, string[]>;

/** A part that is not chosen yet is empty. */
export type Choice = { date: string; time: string };

/** The hours of a day or, so that an hour can be chosen first, those of the whole offer. */
export const availableHours = (offer: Offer, date: string) =>
  date ? (offer[date] ?? []) : uniq(Object.values(offer).flat()).sort();

/** The chosen hour is kept only when the new day offers it too. */
export const withDate = (offer: Offer, { time }: Choice, date: string): Choice => ({
  date,
  time: availableHours(offer, date).includes(time) ? time : '',
});
