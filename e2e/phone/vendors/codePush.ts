import versions from '@/platform/device/versions.json';
import { ignoring, resolving } from '../host/modules';
import type { Host } from '../host/types';

const CONSTANTS = {
  codePushInstallModeImmediate: 0,
  codePushInstallModeOnNextRestart: 1,
  codePushInstallModeOnNextResume: 2,
  codePushInstallModeOnNextSuspend: 3,
  codePushUpdateStateRunning: 0,
  codePushUpdateStatePending: 1,
  codePushUpdateStateLatest: 2,
};

const UPDATE = {
  is_available: true,
  label: 'v2',
  package_hash: 'hash-2',
  download_url: 'https://files.example/v2',
};

/** The native module, and the update server that the SDK's JavaScript asks by itself. */
export function codePush({ platform, settings, network }: Host) {
  const { CODEPUSH_SERVER_URL: serverUrl, EXPO_PUBLIC_CODEPUSH_KEY_PRODUCTION: deploymentKey } = settings;
  const seen = {
    isWatched: false,
    isConfirmed: false,
    askedWith: [] as unknown[],
    installed: [] as object[],
    restarts: 0,
  };
  let update: object = { is_available: false };
  let pending: object | null = null;

  if (serverUrl)
    network.serve(serverUrl, async ({ url }) => {
      const { pathname, searchParams } = new URL(url);
      if (pathname.endsWith('/update_check')) seen.askedWith.push(searchParams.get('deployment_key'));
      return { url, status: 200, headers: [], body: JSON.stringify({ update_info: update }) };
    });

  const CodePush = {
    ...CONSTANTS,
    ...ignoring('addListener removeListeners'),
    ...resolving('getNewStatusReport getLatestRollbackInfo clearPendingRestart'),
    getConfiguration: async () => ({
      appVersion: versions[platform],
      clientUniqueId: 'phone',
      deploymentKey,
      serverUrl,
    }),
    getUpdateMetadata: async (state: number) =>
      state === CONSTANTS.codePushUpdateStateRunning ? null : pending,
    isFailedUpdate: async () => false,
    isFirstRun: async () => false,
    /** Without this call the native side rolls an update back at the next start. */
    notifyApplicationReady: async () => void Object.assign(seen, { isConfirmed: true }),
    downloadUpdate: async (offered: object) => offered,
    async installUpdate(downloaded: { label: string }, mode: number) {
      pending = { ...downloaded, isPending: true };
      seen.installed.push({ label: downloaded.label, mode });
    },
    async restartApp(onlyIfUpdateIsPending: boolean) {
      if (pending || !onlyIfUpdateIsPending) seen.restarts++;
    },
  };

  return {
    modules: {
      /** On iOS the module notes the first run of an update as it is made, which is when it is first read. */
      get CodePush() {
        seen.isWatched = true;
        return CodePush;
      },
    },
    seen,
    release() {
      update = UPDATE;
    },
  };
}
