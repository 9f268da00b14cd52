import { NativeModules } from 'react-native';
import type { CodePush } from './types';

const loadSdk = async () => (await import('@revopush/react-native-code-push')).default;

/** With a public key in the native project (app.config.js) the SDK refuses a bundle that is not signed for it. */
export const codePush: CodePush = {
  // The module is made when first read, and on iOS it is the module that notes an update's first run.
  watchStart: () => void NativeModules.CodePush,
  async sync({ deploymentKey, askAndInstallNow, onStatus, onProgress }) {
    if (!deploymentKey || !NativeModules.CodePush) return 0;
    const sdk = await loadSdk();
    const installMode = sdk.InstallMode[askAndInstallNow ? 'IMMEDIATE' : 'ON_NEXT_RESTART'];
    const updateDialog = askAndInstallNow ? {} : undefined;
    return sdk.sync(
      { deploymentKey, updateDialog, installMode, mandatoryInstallMode: installMode },
      onStatus,
      onProgress,
    );
  },
  async confirmUpdate() {
    if (NativeModules.CodePush) await (await loadSdk()).notifyAppReady();
  },
  async clearUpdates() {
    if (NativeModules.CodePush) (await loadSdk()).clearUpdates();
  },
  getUpdateMetadata: async (deploymentKey) =>
    deploymentKey && NativeModules.CodePush ? (await loadSdk()).getUpdateMetadata() : null,
};
