/*
 * Keeps each device's gift cards: three samples to begin with, then those bought in orders.
 * `issuePrepaidCard` adds to the list, and `findPrepaidCard` looks only among the cards that
 * `activeCards` lets through. It hands out the stored card itself, so lowering its `funds` is what
 * spends it.
 */
import { randomInt } from 'node:crypto';
import { type Device, deviceState } from '@sandbox/core/device';
import { findOrder } from '@sandbox/orders/store';

/** The funds are in złoty. A card bought here knows its buyer's address and its order. */
export type PrepaidCard = { number: string; pin: string; funds: number; email?: string; orderId?: number };

export const sampleCards = {
  large: { number: '6001000010001000', pin: '1111', funds: 1000 },
  small: { number: '6001000020002000', pin: '2222', funds: 214.98 },
  empty: { number: '6001000030003000', pin: '3333', funds: 0 },
} satisfies Record<string, PrepaidCard>;

/**
 * Cloned, so that spending on one device leaves the samples whole for the others.
 */
export const prepaidCards = deviceState((): PrepaidCard[] => structuredClone(Object.values(sampleCards)));

export function issuePrepaidCard(device: Device, card: Omit<PrepaidCard, 'number' | 'pin'>) {
  // The list only grows, so serials do not repeat: after the three samples the first is 0003.
  const serial = String(prepaidCards(device).length).padStart(4, '0');
  prepaidCards(device).push({
    ...card,
    number: `600200000000${serial}`,
    pin: String(randomInt(1000, 10_000)),
  });
}

/** A bought card works once its order is paid. */
export const activeCards = (device: Device) =>
  prepaidCards(device).filter(({ orderId }) => !orderId || findOrder(device, orderId)?.payment === 'paid');

export const findPrepaidCard = (device: Device, number: string, pin: string) =>
  activeCards(device).find((card) => card.number === number && card.pin === pin);
