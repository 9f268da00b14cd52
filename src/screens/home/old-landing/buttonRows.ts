import { clamp } from 'es-toolkit';
import type { LandingButton } from '@/api/wire/page';

export const sizeOf = ({ size }: LandingButton) => clamp(Math.floor(Number(size)) || 1, 1, 3);

/** A row holds as many buttons as the size of its first one says. */
export function buttonRows(buttons: LandingButton[]): LandingButton[][] {
  const [first] = buttons;
  return first ? [buttons.slice(0, sizeOf(first)), ...buttonRows(buttons.slice(sizeOf(first)))] : [];
}
