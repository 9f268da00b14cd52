import { Geocoder } from '@/api/places/Geocoder';
import type { UserAddress } from '@/api/records/account';
import { getLang } from '@/i18n/language';
import { NavigationService } from '@/navigation/NavigationService';
import { brightness } from '@/platform/brightness/brightness';
import { Logger } from '@/utils/logger';

const RAISE_DELAY_MS = 250;

export const groupedCode = (code: string) => code.match(/.{1,3}/g)?.join(' ') ?? '';

/** Turns the screen up for a scanner, once the sheet is on its way in. Answers the way back to the old level. */
export async function raiseBrightness() {
  const lastBrightness = await brightness.getLevel();
  const setLevel = (level: number) => void brightness.setLevel(level).catch(Logger.error);
  const raise = setTimeout(() => setLevel(1), RAISE_DELAY_MS);
  return function restoreLastBrightness() {
    clearTimeout(raise);
    setLevel(lastBrightness);
  };
}

/** Opens the lockers around the address, or else around its city. */
export async function navToMap({ city, street, street_number }: UserAddress, country?: string) {
  const town = { country, city, 'accept-language': getLang() };
  const hit = await Geocoder.find({ ...town, street: [street, street_number].join(' ') })
    .catch(() => Geocoder.find(town))
    .catch(() => undefined);
  if (!hit) return;
  const { latitude, longitude } = hit;
  NavigationService.navigate('delivery_points', {
    initialRegion: { latitude, longitude },
    fromInpostDetails: true,
  });
}
