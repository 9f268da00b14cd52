/*
 * Decides from the shopper's last orders and the OneSignal tags whether to ask for an app rating,
 * and records the answer. A check looks for an order inside one of two age windows, then arms the
 * trigger of the in-app message. Button actions write timestamps into the tags, and the next check
 * reads these to hold the prompt back. Arming goes through such an action too, because it first
 * records a provisional close.
 */
import type { WireAppConfig } from '@/api/wire/session';
import { getLang } from '@/i18n/language';
import { openDeepLink } from '@/links/open/openDeepLink';
import { openStoreLink } from '@/links/open/systemPages';
import { appReview } from '@/platform/appReview/appReview';
import { os } from '@/platform/os/os';
import {
  addOnesignalTrigger,
  getOnesignalTrigger,
  removeOnesignalTrigger,
  saveLangBasedTags,
} from '@/push/onesignal/audience';
import { OneSignalStore } from '@/push/onesignal/OneSignalStore';
import { orderActions } from '@/store/order/actions';
import { getStore } from '@/store/store';
import { quietly } from '@/utils/async/callbacks';
import { isRecord } from '@/utils/data/typeTests';
import { setGlobalMe } from '@/utils/log/debug';
import { Logger } from '@/utils/log/logger';
import { convertToDate } from '@/utils/time/dates';
import { awaitSomeTime } from '@/utils/time/durations';
import { isHeldBack, isInWindow, type RateAppRules } from './eligibility';

const TRIGGER = 'rate_app';
const DISARM_MS = 60_000;
const REVIEW_DELAY_MS = 1500;

export const resetRateAppTrigger = () => removeOnesignalTrigger(TRIGGER);

/** Arms the push service's in-app message; false when it is armed already. */
export async function showRateAppPopup() {
  if (await getOnesignalTrigger(TRIGGER)) {
    // A call that finds the trigger still armed disarms it a minute later, so that a later check
    // can arm it again.
    setTimeout(resetRateAppTrigger, DISARM_MS);
    return false;
  }
  // A message dismissed without a button tells nobody, so it counts as closed until the shopper answers.
  await rateAppAction('--maybe_closed--');
  // Armed only after the provisional close is saved. The other way round, a quick 'rate' could be
  // overwritten by it and count as closed.
  await addOnesignalTrigger(TRIGGER, 'show');
  return undefined;
}

async function requestReview() {
  setGlobalMe(appReview, 'InAppReview');
  await awaitSomeTime(REVIEW_DELAY_MS);
  if (await appReview.isAvailable()) await appReview.request();
}

async function act(action: string) {
  const now = new Date().toISOString();
  const { saveTag, removeTags } = OneSignalStore;
  switch (action) {
    case 'close':
    case 'closed':
      return saveTag({ rate_app_closed: now, rate_app_closed_maybe: null });
    case '--maybe_closed--':
      return saveTag({ rate_app_closed: now, rate_app_closed_maybe: now });
    case 'rate':
      if (os.isIOS) openStoreLink('rate');
      else void quietly(requestReview);
      // Saved without waiting for the review request. With the close stamp set to null, this
      // answer holds the prompt back through the afterButtonClick period alone.
      return saveTag({ rate_app_closed: null, rate_app_closed_maybe: null, rate_app_clicked: now });
    case 'feedback':
      openDeepLink('ostrel://navigate/feedback');
      // isHeldBack does not read the feedback stamp, so it is the close stamp that makes this
      // answer hold the prompt back, for the afterClosePopup period.
      return saveTag({ rate_app_closed: now, rate_app_closed_maybe: null, rate_app_clicked_feedback: now });
    case 'openForTestPurposes':
      await resetRateAppTrigger();
      // While the shop has no rules for the prompt, no check has written its texts.
      await saveLangBasedTags(getLang());
      return showRateAppPopup();
    case 'resetForTestPurposes':
      await resetRateAppTrigger();
      return removeTags([
        'rate_app_closed',
        'rate_app_closed_maybe',
        'rate_app_clicked',
        'rate_app_clicked_feedback',
      ]);
    default:
      throw new RangeError(`Unsupported action '${action}'`);
  }
}

export async function rateAppAction(action: string): Promise<void> {
  // act is async, so even its RangeError for an unknown action arrives as a rejection and ends as
  // a logged warning.
  await act(action).catch(Logger.warn);
}

const hasOrderInWindow = (isDelivered: boolean, min: unknown, max: unknown) =>
  quietly(async () => {
    if (!Number(min)) return false;
    const order = await getStore().dispatch(orderActions.getLastMobileOrder(isDelivered, true));
    const time = isDelivered ? order?.realized : order?.created;
    if (!order?.id || !time) return false;
    // With a minimum of 86400 and a maximum of 604800, an order three days old (259200) passes. A
    // missing maximum becomes NaN, which sets no upper limit.
    return isInWindow(Number(convertToDate(time)), Number(min), Number(max));
  }, false);

/** True when the shopper's orders qualify, whether or not an earlier answer holds the prompt back. */
export async function checkRateAppPopup({ rateAppPopup }: WireAppConfig) {
  if (!isRecord(rateAppPopup)) return false;
  const rules: RateAppRules = rateAppPopup;
  const isEligible =
    (await hasOrderInWindow(false, rules.afterPurchase, rules.afterPurchaseMax)) ||
    (await hasOrderInWindow(true, rules.afterDelivered, rules.afterDeliveredMax));
  // Written even when no order qualifies, and before arming, so that the message finds its texts.
  await saveLangBasedTags(getLang());
  if (isEligible && !isHeldBack(rules, await OneSignalStore.getTags())) await quietly(showRateAppPopup);
  return isEligible;
}
