import { clamp } from 'es-toolkit';
import type { LandingButton } from '@/api/wire/info';

export const sizeOf = ({ size = 1 }: LandingButton) => clamp(Math.floor(size), 1, 3);

/** A row holds as many buttons as the size of its first one says. */
export function buttonRows(buttons: LandingButton[]): LandingButton[][] {
  const [first] = buttons;
  return first ? [buttons.slice(0, sizeOf(first)), ...buttonRows(buttons.slice(sizeOf(first)))] : [];
}
