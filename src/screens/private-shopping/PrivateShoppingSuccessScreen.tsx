/*
 * Confirms a booked appointment; its button waits for the modals to close and the stack to return
 * to its root before opening the shop.
 */
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';

async function goToShop() {
  await NavigationService.closeAllModals();
  await NavigationService.popToRoot();
  NavigationService.navToShop();
}

export function PrivateShoppingSuccessScreen() {
  return (
    <WholeScreenInformator
      infoName="private_shopping_success_new"
      icon="info.success"
      onButtonPress={goToShop}
    />
  );
}
