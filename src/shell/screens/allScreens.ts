import { accountScreens } from './account';
import { cartScreens } from './cart';
import { catalogueScreens } from './catalogue';
import { checkoutScreens } from './checkout';
import { clubScreens } from './club';
import { demoScreens } from './demos';
import { devScreens } from './dev';
import { giftCardsScreens } from './giftCards';
import { homeScreens } from './home';
import { inboxScreens } from './inbox';
import { ordersScreens } from './orders';
import { privateShoppingScreens } from './privateShopping';
import { productScreens } from './product';
import { resaleScreens } from './resale';
import { rootScreens } from './root';
import { streetwearScreens } from './streetwear';
import type { ScreenTable } from './types';
import { webScreens } from './web';

/** A route without a screen does not compile. */
export const screens: Required<ScreenTable> = {
  ...rootScreens,
  ...accountScreens,
  ...cartScreens,
  ...catalogueScreens,
  ...checkoutScreens,
  ...clubScreens,
  ...demoScreens,
  ...devScreens,
  ...giftCardsScreens,
  ...homeScreens,
  ...inboxScreens,
  ...ordersScreens,
  ...privateShoppingScreens,
  ...productScreens,
  ...resaleScreens,
  ...streetwearScreens,
  ...webScreens,
};
