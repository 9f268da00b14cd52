import { loadCodePushConfigs, syncPackage } from '@/links/updates/codePushHelper';
import { initChecklist } from '@/navigation/initChecklist';
import { Logger } from '@/utils/log/logger';

let isBusy = false;

const trace = (text: string) => Logger.log('checkCodeSync [T]', text);

/** Looks for an update of the app's code, one check at a time. Never fails. */
export async function checkCodeSync() {
  if (isBusy) return void trace('CodePush is already updating...');
  isBusy = true;
  let status: string;
  try {
    await loadCodePushConfigs();
    status = (await syncPackage()).name || 'unknown status';
  } catch (error) {
    status = `Error: ${error}`;
  }
  isBusy = false;
  trace(status);
  initChecklist.mark('codepush', status);
}
