import { isPlainObject, omit } from 'es-toolkit';
import { setConfigs } from '@/config/overlay';
import { packageInfo } from '@/config/packageInfo';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { saltyToken, token } from '@/utils/secrets/tokens';
import { DataValidator } from '@/utils/validation/DataValidator';
import { getDefaultConfig } from './defaultConfig';

export const LC_KEYS = { CONFIG: 'remote_main_config', TOKEN: 'remote_main_config_token' } as const;

/** Raising it makes every stored token stale. */
const FORMAT_VERSION = 4;

/** The flag asks for failures to be thrown, not shown. */
export type FetchMainConfig = (throwFailures: true) => Promise<unknown>;

/** The template with every acceptable value of the answer laid over it, and what was refused. */
export const validateConfig = (answer: unknown) =>
  new DataValidator(getDefaultConfig(), { label: 'external_config' }).validate(answer, true);

/** Salted by the build, so that a new build validates and stores the same answer again. */
function changeTokenOf(answer: object) {
  const build = [FORMAT_VERSION, packageInfo.bundleId, token(JSON.stringify(getDefaultConfig()))];
  return saltyToken(JSON.stringify(answer), build.join('.'));
}

async function storeIfChanged(fetched: unknown) {
  if (!isPlainObject(fetched) || !isPlainObject(fetched.app) || !isPlainObject(fetched.CONSTANTS)) return;
  const answer = omit(fetched, ['warning']);
  const changeToken = changeTokenOf(answer);
  if (changeToken === (await LocalStorage.read(LC_KEYS.TOKEN))) return;

  const [validated, errors] = validateConfig(answer);
  // The old token goes first: left beside other values, it would hide the server's return to the old answer.
  await LocalStorage.remove(LC_KEYS.TOKEN);
  await LocalStorage.write(LC_KEYS.CONFIG, validated);
  if (errors.length === 0) await LocalStorage.write(LC_KEYS.TOKEN, changeToken);
}

/** Lays the stored configuration over the built-in one. */
export async function saveRemoteMainConfig() {
  setConfigs(await LocalStorage.read(LC_KEYS.CONFIG));
}

/** Fetches, stores and applies the server's configuration. Fails only when the stored one cannot be read. */
export async function initRemoteMainConfig(fetchMainConfig: FetchMainConfig) {
  try {
    await storeIfChanged(await fetchMainConfig(true));
  } catch {
    // What an earlier run stored stays in force.
  }
  await saveRemoteMainConfig();
}
