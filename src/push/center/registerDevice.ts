import { apiInstance } from '@/api/client/apiInstance';
import { quietly } from '@/utils/async/callbacks';

/** Tells the shop where to send this device's pushes, once the API is ready. False when that failed. */
export const registerDevice = (fcm_token: string, notifications_enabled: boolean) =>
  quietly(async () => {
    await apiInstance.callAfterInit('fcmUserInfo:put', { fcm_token, notifications_enabled });
    return true;
  }, false);
