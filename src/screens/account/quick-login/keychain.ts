/*
 * Keeps a single login in the secure store, as JSON with the password encrypted. The login is also
 * an input of the encryption, so the two must be written and read as a pair.
 */
import { config } from '@/config/config';
import { secureStore } from '@/platform/secureStore/secureStore';
import { Logger } from '@/utils/logger';
import { decryptPass, encryptPass } from '@/utils/password';
import { isRecord, isString } from '@/utils/typeTests';

type LoginKeychainEntry = { account: string; secret: string };

const service = () => config.app.services.token;

/** Never fails: without the entry the shopper only has to type the password again. */
export async function rememberLogin(login: string, password: string) {
  try {
    const entry: LoginKeychainEntry = { account: login, secret: encryptPass(login, password) };
    await secureStore.set(service(), JSON.stringify(entry));
  } catch {
    Logger.warn('The login could not be remembered');
  }
}

export const forgetLogin = () => secureStore.remove(service()).catch(Logger.error);

export async function rememberedLogin() {
  // A missing entry is parsed as the text null, which gives null instead of throwing. Text that is
  // not JSON still throws to the caller.
  const entry: unknown = JSON.parse((await secureStore.get(service())) ?? 'null');
  if (!isRecord(entry)) return undefined;
  const { account, secret } = entry;
  if (!account || !secret || !isString(account) || !isString(secret)) return undefined;
  return { login: account, password: decryptPass(account, secret) };
}
