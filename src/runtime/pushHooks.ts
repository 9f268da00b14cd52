import { app } from '@/config/app';
import { noop } from '@/utils/callbacks';
import { pushBounded } from '@/utils/log/buffer';

const LOG_LEVEL = 1;
const VISUAL_LOG_LEVEL = 0;

export type PushRegistration = { fcm_token: string; notifications_enabled: boolean };

export type OneSignalSetup = {
  setAppId(id: string): void;
  setLogLevel(level: number, visualLevel: number): void;
  setRequiresUserPrivacyConsent(isRequired: boolean): void;
  setLocationShared(isShared: boolean): void;
  getDeviceState(): Promise<unknown>;
  promptForPushPermission(): Promise<boolean>;
};

/** The Firebase push service, as far as its hooks use it. */
export type PushHookService = {
  fcm_token?: string | null;
  firebase: { onesignal?: OneSignalSetup };
  /** Its developer trace list. */
  traces?: unknown[];
  areNotificationsEnabled(): boolean | Promise<boolean>;
  checkReady(): void;
};

export type PushHookApi = {
  /** Calls a listener for "init" at once when the client is already initialised. */
  on(event: 'init', listener: () => void): unknown;
  callAfterInit(key: 'fcmUserInfo:put', body: PushRegistration): Promise<unknown>;
};

export const oneSignalTraces: unknown[] = [];

/** The shop's own additions to the Firebase push service. */
export function createPushHooks(service: PushHookService, api: PushHookApi, oneSignal: OneSignalSetup) {
  const trace = (label: string) => (value: unknown) => {
    pushBounded(oneSignalTraces, [label, value]);
    if (service.traces) pushBounded(service.traces, { oneSignal: [label, value] });
  };
  const traceDeviceState = () => oneSignal.getDeviceState().then(trace('Prompt device_state:'));

  async function register(fcm_token: string) {
    const notifications_enabled = await service.areNotificationsEnabled();
    await api.callAfterInit('fcmUserInfo:put', { fcm_token, notifications_enabled });
  }

  /** Tells the shop the device's push token. After a failure it learns the next one. */
  function onTokenUpdate(token?: string | null) {
    if (token) api.on('init', () => void register(token).catch(noop));
  }

  async function initOneSignal() {
    try {
      service.firebase.onesignal = oneSignal;
      oneSignal.setAppId(app.onesignal_app_id);
      oneSignal.setLogLevel(LOG_LEVEL, VISUAL_LOG_LEVEL);
      oneSignal.setRequiresUserPrivacyConsent(false);
      oneSignal.setLocationShared(false);
      await traceDeviceState();
      oneSignal.promptForPushPermission().then(trace('Prompt response:'), noop);
      traceDeviceState().catch(noop);
    } catch {
      // A provider that cannot be set up must not hold up the push service's start.
    }
    service.checkReady();
  }

  return { onTokenUpdate, saveTokenInfo: () => onTokenUpdate(service.fcm_token), initOneSignal };
}
