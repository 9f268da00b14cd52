/*
 * Lets a developer choose the CodePush deployment, inspect the running update and clear the
 * installed ones. The chosen name lives in LocalStorage and is mirrored in component state; the
 * form appears once the stored name has been read. Switching saves the name first and then offers
 * a sync with that deployment. The three helper functions are also registered through setGlobalMe.
 */
import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import { confirm } from '@/components/modals/alertShortcuts';
import { openAlert } from '@/components/modals/modalApi';
import { config } from '@/config/config';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { DevAction } from '@/dev/controls';
import { CODEPUSH_LC_KEY, getRunningUpdate } from '@/links/updates/codePushHelper';
import { codePush } from '@/platform/codePush/codePush';
import { reloadAppSoft } from '@/runtime/reload';
import { Loading } from '@/ui/loading/Loading';
import { JSON_stringify } from '@/utils/data/json';
import { setGlobalMe } from '@/utils/log/debug';
import { REDACTED } from '@/utils/secrets/redact';

const showFailure = (failure: unknown) => void openAlert(`Eror: ${failure}`);
const deployments = () => new Map(Object.entries(config.app.code_push_keys));

/**
 * Rejections end here in an alert, so callers may drop the returned promise.
 */
const codePushSync = (env: string) =>
  codePush
    .sync({
      deploymentKey: deployments().get(env) ?? '',
      askAndInstallNow: true,
      onStatus: noop,
      onProgress: noop,
    })
    .catch(showFailure);

async function codePushInfo() {
  const info = await getRunningUpdate();
  // The deployment key is replaced before the text is built, so the alert does not show it. With
  // no running update, info stays falsy and nothing is spread.
  const text = JSON_stringify({ info: info && { ...info, deploymentKey: REDACTED } });
  const markDown = info?.description;
  if (!markDown) return openAlert(text);
  return confirm(text, {
    title: 'Markdown',
    translated: true,
    onPress: () => openAlert('', undefined, { markDown }),
  });
}

/**
 * The first call only asks. Confirming calls the function again with true, and that second call
 * does the clearing.
 */
function codePushClear(isSure = false) {
  if (!isSure) return void confirm('Are you sure you want to clear all updates?', () => codePushClear(true));
  codePush.clearUpdates().then(() => confirm('Cleared. Do you want reload app?', reloadAppSoft), showFailure);
}

export function DevCodePushSettings() {
  const [current, setCurrent] = useState<string>();
  // The order of the names matters, because the form's options refer to them by position.
  const names = [...deployments().keys()];

  useEffect(() => {
    setGlobalMe({ codePushSync, codePushInfo, codePushClear }, 'dev_cp');
    LocalStorage.getItem(CODEPUSH_LC_KEY).then(
      (stored) => setCurrent(String(stored ?? 'production')),
      showFailure,
    );
  }, []);

  async function switchEnv(env: string | undefined) {
    // A number outside the list gives undefined here, and choosing the current name again changes
    // nothing.
    if (!env || env === current) return;
    // The write comes first, so if it fails the selection stays as it was and no sync is offered.
    await LocalStorage.setItem(CODEPUSH_LC_KEY, env);
    setCurrent(env);
    // Here current still holds the old name, as it belongs to the render that created this
    // function.
    confirm(`Dev CodePush env changed from ${current} to ${env}.\nDo you want to sync?`, () =>
      codePushSync(env),
    );
  }

  // Options are numbered from 1: the second name gets key 2, and onSave finds it again as names[2
  // - 1].
  const values = Object.fromEntries(
    names.map((label, index) => [index + 1, { order: index + 1, label, selected: label === current }]),
  );
  return (
    <>
      <OstrelTextTranslated h3>DevCodePushSettings</OstrelTextTranslated>
      <DevAction title="Check CodePush Package Info" onPress={() => codePushInfo().catch(showFailure)} />
      <DevAction title="Clear CodePush Updates" onPress={() => codePushClear()} />
      {current ? (
        <Form
          inputs={{ env: { type: 'switch', values } }}
          hideSubmitButton
          onSave={(_name, number) => switchEnv(names[Number(number) - 1]).catch(showFailure)}
        />
      ) : (
        <Loading />
      )}
    </>
  );
}
