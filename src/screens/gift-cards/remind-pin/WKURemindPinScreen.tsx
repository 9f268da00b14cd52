/*
 * Collects the data for a PIN reminder in a `CardFormPage`, dispatches the request and swaps this
 * screen for the success one. Cancelling closes the modal instead.
 */
import { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { CardFormPage } from '@/screens/gift-cards/shared/CardFormPage';
import { Intro } from '@/screens/gift-cards/shared/Intro';
import { useAppDispatch } from '@/store/hooks';
import { wkuActions } from '@/store/wku/actions';
import { throws } from '@/utils/async/callbacks';

export function WKURemindPinScreen(props: ScreenProps<'wku_remind_pin'>) {
  const dispatch = useAppDispatch();
  useDebugName('wku_remind_pin', props);

  // The order matters: the root is replaced only once the request has resolved. A failure has to
  // reject here, which skips `replaceRoot` and lets `CardFormPage` catch it and show the alert.
  async function remind(values: FormValues<typeof inputs.prepaid_card_remind_pin>) {
    await dispatch(wkuActions.remindPin(values, throws));
    await NavigationService.replaceRoot(props.componentId, 'wku_remind_pin_success');
  }

  return (
    <CardFormPage
      id="wku_remind_pin"
      inputs={inputs.prepaid_card_remind_pin}
      autoFocus
      header={<Intro title="wku.remind_pin.title" desc="wku.remind_pin.desc" />}
      onSubmit={remind}
      onCancel={() => NavigationService.closeModal(props.componentId)}
    />
  );
}
