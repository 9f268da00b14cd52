/*
 * Fetches app updates over the air and restarts the app into them when nothing stands in the way.
 * `loadCodePushConfigs` fills the module's `state` with the person and the saved environment, and
 * from it `environment` picks the deployment key for both syncing and reading the running update.
 * `syncPackage` downloads, then asks `holdsRestart` before it reloads. Errors are logged and
 * turned into plain results, so a failed check does not disturb the app's start.
 */
import { apiInstance } from '@/api/client/apiInstance';
import { openAlert } from '@/components/modals/modalApi';
import { config } from '@/config/config';
import { isStaffEmail } from '@/config/staff';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { isIn } from '@/navigation/routes';
import { codePush } from '@/platform/codePush/codePush';
import { SYNC_STATUSES } from '@/platform/codePush/types';
import { isDevMode } from '@/runtime/devMode';
import { reloadAppHard } from '@/runtime/reload';
import { appendLog } from '@/utils/log/buffer';
import { holdsRestart } from './holdsRestart';

export const CODEPUSH_LC_KEY = 'dev_codepush_env';

const ENVIRONMENTS = ['dev', 'staging', 'production'] as const;
const RETRY_MS = 10_000;
const NOTICE_DELAY_MS = 5_000;

type Person = { email: string | null; name: string | null };
export type SyncResult = { status: 'ok' | 'error'; code: number; name: string };

const NOBODY: Person = { email: null, name: null };

let state: Person & { lc_env: unknown } = { ...NOBODY, lc_env: null };
/**
 * Lives as long as the loaded module, so the notice can be shown again after a reload.
 */
let noticeShown = false;

const trace = (...args: unknown[]) => void appendLog({ source: 'mlog', args });
const traceError = (error: unknown) => trace('codePushHelper error:', error);

export async function getUserEmailAndName(email?: string | null, name?: string | null): Promise<Person> {
  // A given email skips the API calls. A name given without an email is ignored.
  if (email) return { email, name: name ?? null };
  try {
    // With no signed-in user the profile is not requested.
    if (!(await apiInstance.callAfterInit('authToken:get')).sf_guard_user_id) return NOBODY;
    const { user } = await apiInstance.callAfterInit('userData:get');
    return { email: user?.email_address ?? null, name: user?.first_name ?? null };
  } catch (error) {
    traceError(error);
    return NOBODY;
  }
}

/** Call it, and let it finish, before `syncPackage`. */
export async function loadCodePushConfigs(email?: string | null, name?: string | null) {
  try {
    // The new object is complete before it is assigned, so a failed storage read leaves the former
    // state whole. A failed profile request does not throw here: it replaces the person with
    // nulls.
    state = {
      lc_env: await LocalStorage.getItem(CODEPUSH_LC_KEY),
      ...(await getUserEmailAndName(email, name)),
    };
  } catch (error) {
    traceError(error);
  }
}

export const getUserEmailSync = () => state.email;
export const isStagingEligibleUser = () => isStaffEmail(state.email);

function environment() {
  // The saved choice counts only in developer mode and only if it is a known name. With "dev"
  // saved but the mode off, staff get "staging" and others "production".
  if (isDevMode() && isIn(ENVIRONMENTS, state.lc_env)) return state.lc_env;
  return isStagingEligibleUser() ? 'staging' : 'production';
}

export const getRunningUpdate = () => codePush.getUpdateMetadata(config.app.code_push_keys[environment()]);

/** Tells staff, once, what the update that now runs has changed. */
export async function checkPackageInfo() {
  try {
    const update = await getRunningUpdate();
    if (!update?.isFirstRun || !isStagingEligibleUser() || noticeShown) return;
    // Set before the timer starts, so that a second call within the five seconds does not queue
    // another notice.
    noticeShown = true;
    const markDown = update.description || '(brak opisu)';
    setTimeout(
      () =>
        openAlert(
          `${state.name ?? ''}!`,
          'Aplikacja właśnie została zaktualizowana.\nOpis zmian:',
          undefined,
          { markDown },
        ),
      NOTICE_DELAY_MS,
    );
  } catch (error) {
    traceError(error);
  }
}

export async function syncPackage(): Promise<SyncResult> {
  // Fixed for the whole run, so the key and the status handling agree even if `state` changes
  // during the download.
  const env = environment();

  function onStatus(code: number) {
    const status = SYNC_STATUSES[code];
    // A code that is not in the table is logged as its number.
    if (status !== 'UP_TO_DATE') trace('Sync status', status ?? code);
    // In production there is neither a staff notice nor a retry.
    if (env === 'production') return;
    if (status === 'UPDATE_INSTALLED') void checkPackageInfo();
    // Another sync is still running, so this tries again in ten seconds. The result of that later
    // call reaches nobody.
    if (status === 'SYNC_IN_PROGRESS') setTimeout(syncPackage, RETRY_MS);
  }

  try {
    trace('Sync', { env, holdsRestart: holdsRestart() });
    const deploymentKey = config.app.code_push_keys[env];
    const code = await codePush.sync({
      deploymentKey,
      onStatus,
      onProgress: (progress) => trace('Download', progress),
    });
    const name = SYNC_STATUSES[code];
    // Caught below, so an unknown code also ends as an error result.
    if (!name) throw new RangeError(`Unknown sync status ${code}`);
    // Asked only now, since the shopper may have begun something during the download.
    if (name === 'UPDATE_INSTALLED' && !holdsRestart()) reloadAppHard();
    // An update whose restart is held back still returns "ok" with UPDATE_INSTALLED.
    return { status: 'ok', code, name };
  } catch (error) {
    traceError(error);
    // Callers must read `status`, since a failed sync does not reject.
    return { status: 'error', code: -1, name: `Catched error: ${error}` };
  }
}
