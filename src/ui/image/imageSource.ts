import type { ImageSource as EngineSource } from 'expo-image';
import { settings } from '@/config/settings';
import { matchPattern } from '@/i18n/keys';
import { Localization } from '@/i18n/Localization';

export type RemoteImage = Omit<EngineSource, 'uri'> & {
  uri?: string | null;
  priority?: 'low' | 'normal' | 'high';
};

/** An address, or a bundled picture. */
export type ImageSource = RemoteImage | number;

export const isRemote = (source?: ImageSource | null): source is RemoteImage =>
  typeof source === 'object' && source !== null;

export const withScheme = (uri: string) => (uri.startsWith('//') ? `https:${uri}` : uri);

export const isGif = (uri: string) => /^[^#?]*\.gif\s*([#?]|$)/.test(uri);

/** While translation keys are on display, a picture whose address is a key shows that key. */
export function keyPicture(source?: ImageSource | null): RemoteImage | undefined {
  const key = isRemote(source) && source.uri;
  if (!Localization.DISABLE_TRANSLATIONS || !key || !matchPattern(key) || !settings.placeholderImageUrl)
    return undefined;
  return { uri: `${settings.placeholderImageUrl}/400x400/ffff88/ff2200&text=${encodeURIComponent(key)}` };
}
