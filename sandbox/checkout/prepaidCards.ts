import { type Device, deviceState } from '@sandbox/core/device';

/** The funds are in złoty. */
export type PrepaidCard = { number: string; pin: string; funds: number };

export const sampleCards = {
  large: { number: '6001000010001000', pin: '1111', funds: 1000 },
  small: { number: '6001000020002000', pin: '2222', funds: 214.98 },
  empty: { number: '6001000030003000', pin: '3333', funds: 0 },
} satisfies Record<string, PrepaidCard>;

export const prepaidCards = deviceState((): PrepaidCard[] => structuredClone(Object.values(sampleCards)));

export const findPrepaidCard = (device: Device, number: string, pin: string) =>
  prepaidCards(device).find((card) => card.number === number && card.pin === pin);
