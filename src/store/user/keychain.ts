import { config } from '@/config/config';
import { secureStore } from '@/platform/secureStore/secureStore';
import { recordOf, textOf } from '@/utils/data/conversions';
import { Logger } from '@/utils/log/logger';
import { decryptPass, encryptPass } from '@/utils/secrets/password';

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

async function readEntry() {
  const { account, secret } = recordOf(JSON.parse((await secureStore.get(service())) ?? 'null'));
  return { account: textOf(account), secret: textOf(secret) };
}

export async function rememberedLogin() {
  const { account, secret } = await readEntry();
  return account && secret ? { login: account, password: decryptPass(account, secret) } : undefined;
}

/** Quick login can be on while no password is held; the entry then only names whose it is. */
export async function rememberOwner(account: string) {
  if (!(await readEntry()).account) await secureStore.set(service(), JSON.stringify({ account }));
}

/** False also when the entry cannot be read. */
export const isRememberedAccount = (login: string) =>
  readEntry().then(
    ({ account }) => account?.trim().toLowerCase() === login.trim().toLowerCase(),
    () => false,
  );
