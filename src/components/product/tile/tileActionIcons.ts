/*
 * Maps an action key to an icon and, where the key stands for a toggle, to the press that performs
 * it. A private lookup pairs the two, and the exported getter binds the caller's request to the
 * toggle. Keys outside the lookup go to the icon registry.
 */
import { productToggleActions } from '@/components/product/toggles/productToggleActions';
import type { ToggleRequest } from '@/components/product/toggles/types';
import { icons } from '@/styles/icons/icons';
import type { IconSpec } from '@/styles/icons/types';
import { icos, isIOS } from '@/styles/units';

type Toggle = (request: ToggleRequest) => Promise<unknown>;

const BAG = { name: 'shopping-bag-product-card' };
const CROSS = { name: 'search-delete-prompt' };

const FORWARD: IconSpec = isIOS
  ? { type: 'ionicon', name: 'ios-arrow-forward' }
  : { type: 'material-community', name: 'arrow-right' };

/**
 * The second entry is absent for keys that toggle nothing, so 'nav-filter-go' gets no press even
 * when a request is given.
 */
function describe(key: string): [IconSpec, Toggle?] {
  const { switchToFavs, switchToCart, switchCartListItem, removeFromX } = productToggleActions;
  switch (key) {
    case 'favs':
      return [icons.get('tabbar.favs'), switchToFavs];
    case 'cart':
      return [BAG, switchToCart];
    case 'cart-listItem':
      return [BAG, switchCartListItem];
    case 'remove-fav':
      return [CROSS, (request) => removeFromX(request, 'Favs')];
    case 'remove-cart':
      return [CROSS, (request) => removeFromX(request, 'Cart')];
    case 'nav-filter-go':
      return [{ ...FORWARD, size: icos.xxl }];
    default:
      return [icons.get(key)];
  }
}

export const tileActionIcons = {
  /** The icon of an action and, given a request, the press that performs it. Other keys are the registry's. */
  get(key: string, request?: ToggleRequest): IconSpec & { onPress?: () => Promise<unknown> } {
    const [icon, toggle] = describe(key);
    // Spreading makes a new object, so adding a press leaves the shared `BAG` and `CROSS` as they
    // are.
    return toggle && request ? { ...icon, onPress: () => toggle(request) } : { ...icon };
  },
};
