import { keyValue } from '@/platform/keyValue/keyValue';
import { secureStore } from '@/platform/secureStore/secureStore';
import { Logger } from '@/utils/log/logger';

/** The device token stands for the shopper's session, so it is kept with the secrets. */
export class TokenStore {
  private readonly secureKey: string;
  /**
   * The iOS keychain outlives a reinstall and a cleared key-value store. A token without this mark belongs to
   * a login of which the app has no record, and is not used.
   */
  private readonly markKey: string;

  /** Older versions kept the token in the key-value store, under this key. */
  constructor(private readonly key: string) {
    this.secureKey = key.replace(/[^\w.-]/g, '_');
    this.markKey = `${key}_secured`;
  }

  async read() {
    const stored = (await this.isMarked()) && (await secureStore.get(this.secureKey));
    if (stored) return stored;
    const older = await keyValue.getItem(this.key);
    if (older) await this.write(older);
    return older;
  }

  /** A token that cannot be stored still serves until the app ends. */
  async write(token: string) {
    try {
      await keyValue.setItem(this.markKey, 'true');
      await secureStore.set(this.secureKey, token);
      await keyValue.removeItem(this.key);
    } catch (failure) {
      Logger.error('The device token was not stored', failure);
    }
  }

  async remove() {
    await Promise.all([secureStore.remove(this.secureKey), keyValue.removeItem(this.key)]);
  }

  /** A store that cannot be read just now is no reason to end the session. */
  private isMarked() {
    return keyValue.getItem(this.markKey).then(Boolean, () => true);
  }
}
