/*
 * Connects the push, marketing and rate-app functions to the ports of links, navigation and the
 * store. Page views and store events share one logFirebaseEvent.
 */
import { rateAppActionPort } from '@/links/ports';
import { pageViewPort } from '@/navigation/ports';
import { logFirebaseEvent } from '@/push/firebase/firebaseService';
import { exponeaEvents } from '@/push/marketing/exponeaEvents';
import { addOnesignalTrigger, saveLang, saveUserEmail, saveUserId } from '@/push/onesignal/audience';
import { OneSignalStore } from '@/push/onesignal/OneSignalStore';
import { checkRateAppPopup, rateAppAction } from '@/push/rateApp/rateAppPrompt';
import { storeMarketing, storePush } from '@/store/ports';

export function providePushPorts() {
  pageViewPort.provide({ logFirebaseEvent, addOnesignalTrigger });
  rateAppActionPort.provide(rateAppAction);
  // Here saveTag is passed without its object, so it must not depend on OneSignalStore being
  // `this`. The same holds for the exponeaEvents functions below.
  storePush.provide({ saveUserId, saveUserEmail, saveLang, saveTag: OneSignalStore.saveTag });
  storeMarketing.provide({
    logFirebaseEvent,
    checkRateAppPopup,
    login: exponeaEvents.login,
    checkFavDesignerEvent: exponeaEvents.checkFavDesignerEvent,
    checkCartEvent: exponeaEvents.checkCartEvent,
    checkFavsEvent: exponeaEvents.checkFavsEvent,
  });
}
