import { keyValue } from '@/platform/keyValue/keyValue';
import { secureStore } from '@/platform/secureStore/secureStore';
import { Logger } from '@/utils/logger';

/** The device token stands for the shopper's session, so it is kept with the secrets. */
export class TokenStore {
  private readonly secureKey: string;

  /** Older versions kept the token in the key-value store, under this key. */
  constructor(private readonly key: string) {
    this.secureKey = key.replace(/[^\w.-]/g, '_');
  }

  async read() {
    const stored = await secureStore.get(this.secureKey);
    if (stored) return stored;
    const older = await keyValue.getItem(this.key);
    if (older) await this.write(older);
    return older;
  }

  /** A token that cannot be stored still serves until the app ends. */
  async write(token: string) {
    try {
      await secureStore.set(this.secureKey, token);
      await keyValue.removeItem(this.key);
    } catch (failure) {
      Logger.error('The device token was not stored', failure);
    }
  }

  async remove() {
    await Promise.all([secureStore.remove(this.secureKey), keyValue.removeItem(this.key)]);
  }
}
