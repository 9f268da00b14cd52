/*
 * Configures OneSignal and then asks for push permission, tracing the device state before and
 * after the question.
 */
import { noop } from 'es-toolkit';
import { app } from '@/config/app';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import { tracePush } from '@/push/center/traces';

const LOG_LEVEL = 1;
const VISUAL_LOG_LEVEL = 0;

const trace = (label: string) => (value: unknown) => tracePush({ oneSignal: [label, value] });
const traceDeviceState = () => oneSignal.getDeviceState().then(trace('Prompt device_state:'));

/** Ends once the shopper has been asked for permission, without waiting for the answer. */
export async function setUpOneSignal() {
  oneSignal.setAppId(app.onesignal_app_id);
  oneSignal.setLogLevel(LOG_LEVEL, VISUAL_LOG_LEVEL);
  oneSignal.setRequiresUserPrivacyConsent(false);
  oneSignal.setLocationShared(false);
  // Awaited, so the first trace shows the state before the prompt, and a failure here rejects the
  // setup before the shopper is asked.
  await traceDeviceState();
  // The noop handler keeps a failed prompt from becoming an unhandled rejection, since nobody
  // awaits this promise.
  oneSignal.promptForPushPermission().then(trace('Prompt response:'), noop);
  traceDeviceState().catch(noop);
}
