import { locateAddress } from '@/api/places/locateAddress';
import type { UserAddress } from '@/api/records/account';
import { NavigationService } from '@/navigation/NavigationService';
import { brightness } from '@/platform/brightness/brightness';
import type { BrightnessLevel } from '@/platform/brightness/types';
import { Logger } from '@/utils/log/logger';

const RAISE_DELAY_MS = 250;

export const groupedCode = (code: string) => code.match(/.{1,3}/g)?.join(' ') ?? '';

/** Turns the screen up for a scanner, once the sheet is on its way in. Answers the way back to the old level. */
export async function raiseBrightness() {
  const lastBrightness = await brightness.getLevel();
  const setLevel = (level: BrightnessLevel) => void brightness.setLevel(level).catch(Logger.error);
  const raise = setTimeout(() => setLevel(1), RAISE_DELAY_MS);
  return function restoreLastBrightness() {
    clearTimeout(raise);
    setLevel(lastBrightness);
  };
}

/** Opens the lockers around the address, or else around its city. */
export async function navToMap(address: UserAddress, country?: string) {
  const initialRegion = await locateAddress(address, country);
  if (initialRegion)
    NavigationService.navigate('delivery_points', { initialRegion, fromInpostDetails: true });
}
