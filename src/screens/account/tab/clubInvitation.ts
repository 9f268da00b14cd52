/*
 * Sets a push-service trigger carrying the app language, once the config flag, the stored state, a
 * freshly fetched wallet and the saved tags all let it through. The checks on local state come
 * first, so a shopper they rule out costs no request.
 */
import { getLang } from '@/i18n/language';
import { addOnesignalTrigger, getOnesignalTrigger } from '@/push/onesignal/audience';
import { OneSignalStore } from '@/push/onesignal/OneSignalStore';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import type { AppThunk } from '@/store/thunk';

const TRIGGER = 'join_oc';
const SHOWN_TAG = 'join_oc_inapp_shown';

/** Has the push service invite the shopper to the club, once. */
export const checkOstrelClubInApp: AppThunk<void> = async (dispatch, getState) => {
  const { main, ostrel_club } = getState();
  if (!main.remote_config.isOstrelClubEnabled || ostrel_club.isParticipated) return;

  const answer = await dispatch(ostrelClubActions.getWallet());
  if (!answer || answer.wallet?.participate) return;
  if ((await OneSignalStore.getTags())[SHOWN_TAG]) return;

  await addOnesignalTrigger(TRIGGER, getLang());
  // The tag is saved only if the trigger reads back as set, so one that did not take leaves the
  // next call free to try again.
  if (await getOnesignalTrigger(TRIGGER)) await OneSignalStore.saveTag(SHOWN_TAG, new Date().toISOString());
};
