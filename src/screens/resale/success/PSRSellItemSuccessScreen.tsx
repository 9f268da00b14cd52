/*
 * Shows the closing message of a sale submission and offers two ways on: a fresh sell form or the
 * seller's list of items. The order of the two button handlers is the order
 * `WholeScreenInformator` receives them in.
 */
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';

function showItems() {
  NavigationService.navigate('user');
  NavigationService.navigate('psr_items');
}

export function PSRSellItemSuccessScreen({ componentId }: ScreenProps<'psr_sell_item_success'>) {
  async function sellAnother() {
    // With modals open the root is replaced; otherwise going back must finish before the form
    // opens.
    if (NavigationService.hasModals()) return NavigationService.replaceRoot(componentId, 'psr_sell_item');
    await NavigationService.back();
    return NavigationService.navigate('psr_sell_item');
  }

  return (
    <WholeScreenInformator
      infoName="psr_sell_item_success"
      icon="info.success"
      onButtonPress={[sellAnother, showItems]}
    />
  );
}
