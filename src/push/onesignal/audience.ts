/*
 * Binds the shopper's id and address to OneSignal, sets the language and texts of its messages,
 * and handles their triggers. Most calls run through succeeds, which answers true when the work
 * ends and false when it fails, so callers need no error handling. For the id and the address,
 * null asks for removal, while another empty value changes nothing and gives false.
 */
import { mapValues } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { getLangForOneSignal } from '@/i18n/serviceLangs';
import { getTranslationForLangOrFallback } from '@/i18n/translate';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import { os } from '@/platform/os/os';
import { quietly } from '@/utils/async/callbacks';
import type { Id } from '@/utils/data/ids';
import { OneSignalStore } from './OneSignalStore';

/* Who the shopper is to the push service, and when its in-app messages appear. */

const succeeds = (work: () => Promise<unknown>) => quietly(() => work().then(() => true), false);

export const removeUserId = () => succeeds(() => oneSignal.setExternalUserId(null));

export async function saveUserId(id: Id | null | undefined) {
  if (id === null) return removeUserId();
  return id ? succeeds(() => oneSignal.setExternalUserId(String(id))) : false;
}

export const removeUserEmail = () => succeeds(() => oneSignal.setEmail(null));

/** Does nothing unless the shop has switched the binding of addresses on. */
export const saveUserEmail = (email: string | null | undefined) =>
  quietly(async () => {
    // The setting is asked before the address is looked at, so while it is off even null removes
    // nothing.
    const { save_email } = await apiInstance.callAfterInit('fcmConfig:get');
    if (!save_email) return false;
    if (email === null) return removeUserEmail();
    if (!email) return false;
    const { emailAddress } = await oneSignal.getDeviceState();
    // An address that is already bound counts as success without another call to the service.
    return emailAddress === email || succeeds(() => oneSignal.setEmail(email));
  }, false);

/** The rate-app message takes its texts from tags. */
export function saveLangBasedTags(lang: string) {
  const keys = {
    rateapp_iam_title: 'title',
    rateapp_iam_body_primary: `${os.name}.body_primary`,
    rateapp_iam_button_rate: 'button_rate',
    rateapp_iam_body_secondary: 'body_secondary',
    rateapp_iam_button_feedback: 'button_feedback',
  };
  // All texts go in one saveTag call, hence one write. Line breaks become HTML breaks, and a text
  // with no translation is empty, which deletes its tag.
  return OneSignalStore.saveTag(
    mapValues(keys, (key) =>
      String(getTranslationForLangOrFallback(`onesignal.rateapp_iam.${key}`, lang, '')).replace(
        /\r?\n/g,
        '<br/>',
      ),
    ),
  );
}

export async function saveLang(lang: string | null) {
  if (!lang) return;
  // Not awaited, so saving the tags does not delay the language setting.
  void saveLangBasedTags(lang);
  await quietly(() => oneSignal.setLanguage(getLangForOneSignal(lang)));
}

export const addOnesignalTrigger = (name: string, value: string) => oneSignal.addTrigger(name, value);
export const getOnesignalTrigger = (name: string) => quietly(() => oneSignal.getTrigger(name), null);
export const removeOnesignalTrigger = (name: string) => succeeds(() => oneSignal.removeTrigger(name));
