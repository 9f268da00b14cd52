/*
 * Holds the push choice and sends the request for a notice. Ticking push asks for the permission
 * at once, and `send` asks again before it dispatches, reports the event and opens an alert whose
 * button closes the modal.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { SizeVariant } from '@/api/records/product';
import { openAlert } from '@/components/modals/modalApi';
import { navToNotificationsSettings } from '@/links/open/systemPages';
import { NavigationService } from '@/navigation/NavigationService';
import type { ProductReference } from '@/navigation/params/product';
import { pushCenter } from '@/push/center/pushCenter';
import { exponeaEvents } from '@/push/marketing/exponeaEvents';
import { toast } from '@/runtime/toast';
import { useAppDispatch } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { isNumeric } from '@/utils/data/typeTests';

const BY_KEY = { translated: false };

/** The push channel with its permission, and the sending of the request. */
export function useStockNotice(prod: ProductReference, size: SizeVariant) {
  const dispatch = useAppDispatch();
  const [viaPush, setViaPush] = useState(false);
  const [waiting, setWaiting] = useState(false);

  // Resolves with false as soon as the alert is opened, without waiting for its answer. Cancel
  // unticks push, while OK opens the settings and leaves it ticked.
  async function checkPermission() {
    if (await pushCenter.areNotificationsEnabled()) return true;
    openAlert(
      undefined,
      'product.notify_when_available.enable_notifications',
      [
        { title: 'actions.ok', onPress: navToNotificationsSettings },
        { title: 'actions.cancel', type: 'cancel', onPress: () => setViaPush(false) },
      ],
      BY_KEY,
    );
    return false;
  }

  async function switchPush() {
    setViaPush(!viaPush);
    if (!viaPush) await checkPermission();
  }

  async function send(email: string | undefined) {
    Keyboard.dismiss();
    setWaiting(true);
    try {
      // Push may still be ticked without the permission, for instance after a visit to the
      // settings that changed nothing. The early return passes through `finally`, so the loader
      // goes away.
      if (viaPush && !(await checkPermission())) return;
      // An id such as `'123'` is sent as the number 123; one that is not numeric stays as it is.
      const towar_id = isNumeric(size.id) ? Number(size.id) : size.id;
      await dispatch(prodsActions.notifyWhenSizeAvailable({ via_push: viaPush, email, towar_id }, true));

      const channels = viaPush ? ['mobile_push'] : [];
      if (email) channels.push('email');
      exponeaEvents.productAvailNotify({ ...prod, size }, channels, email);
      const ok = { title: 'actions.ok', onPress: () => NavigationService.closeModal() };
      openAlert(undefined, 'product.notify_when_available.info_success', ok, BY_KEY);
    } catch (failure) {
      // A thrown text is shown itself; an empty one or any other kind of failure gives the general
      // message.
      toast((typeof failure === 'string' && failure) || 'product.actions.fail.catch_all_fail');
    } finally {
      setWaiting(false);
    }
  }

  return { viaPush, switchPush, waiting, send };
}
