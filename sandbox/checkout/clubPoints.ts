import { accountState, accounts } from '@sandbox/core/accounts';
import { text } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';

/** A point is worth one złoty. `spent` counts towards the level; `frozen` is spending that can still be returned. */
export const clubWallet = accountState(({ sample }) =>
  sample === 'member'
    ? { participates: true, points: 450, spent: 31_400, frozen: 14_220 }
    : { participates: false, points: 0, spent: 0, frozen: 0 },
);

/** The wallet of whoever is logged in, if they are in the club. */
export function memberWallet(device: Device) {
  const { current } = accounts(device);
  return current && clubWallet(current).participates ? clubWallet(current) : undefined;
}

export const FOUNDATIONS = [
  {
    id: 1,
    name: text('Second Thread Foundation', 'Fundacja Druga Nić'),
    description: text('Tailoring apprenticeships for young people', 'Nauka krawiectwa dla młodych ludzi'),
    picture: 'foundation-coat',
  },
  {
    id: 2,
    name: text('Warm Start Foundation', 'Fundacja Ciepły Start'),
    description: text('Winter clothes for children in care', 'Zimowe ubrania dla dzieci z domów dziecka'),
    picture: 'foundation-kids',
  },
];
