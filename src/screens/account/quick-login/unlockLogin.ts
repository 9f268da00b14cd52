import { _, translateDynamic } from '@/i18n/translate';
import { biometrics } from '@/platform/biometrics/biometrics';
import { LOCKED_OUT } from '@/platform/biometrics/types';
import { rememberedLogin } from '@/store/user/keychain';

export const biometryName = (type: string) => translateDynamic(`app.bio_types.${type}`);

/**
 * The remembered login, once the shopper has passed the biometric prompt. Whatever stands in the way
 * gives nothing. `storedType` names a sensor that is locked out and no longer tells its own type.
 */
export async function unlockLogin(storedType: string | null) {
  try {
    const { biometryType, errorCode } = await biometrics.isSensorAvailable();
    const type = biometryType ?? (errorCode === LOCKED_OUT ? (storedType ?? 'Biometrics') : undefined);
    if (!type) return undefined;

    const credentials = await rememberedLogin();
    if (!credentials) return undefined;

    const sensorName = biometryName(type);
    const promptMessage = _('login.bio.prompt', [sensorName]);
    const isOwner = await biometrics.simplePrompt({ promptMessage, cancelButtonText: 'Cancel' });
    return isOwner ? { ...credentials, sensorName } : undefined;
  } catch {
    return undefined;
  }
}
