/*
 * Confirms a PIN reminder with a full-screen success message, whose button closes the modal that
 * the reminder form was opened in.
 */
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';

export function WKURemindPinSuccessScreen({ componentId }: ScreenProps<'wku_remind_pin_success'>) {
  return (
    <WholeScreenInformator
      infoName="wku_remind_pin_success"
      icon="info.success"
      onButtonPress={() => NavigationService.closeModal(componentId)}
    />
  );
}
