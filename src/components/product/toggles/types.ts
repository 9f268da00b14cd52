import type { SelectorProduct, SizeAndColorOptions } from '@/components/modals/productSelectorTypes';

export type ToggleList = 'Cart' | 'Favs';
export type ToggleAction = 'addTo' | 'removeFrom';

export type ToggleResult = {
  typ: ToggleList;
  action: ToggleAction;
  /** After a colour change in the sheet, that colour's product. */
  prod: SelectorProduct;
  res: unknown;
};

export type ToggleRequest = {
  prod: SelectorProduct;
  ext_params?: {
    /** Further props of the size and colour sheet. */
    props?: SizeAndColorOptions;
    /** Runs when the sheet closes, and after a successful action. */
    requestClose?: () => void;
  };
  onSuccess?: (result: ToggleResult) => unknown;
  /** The shopper has been told already. */
  onFailure?: () => unknown;
  /** Called as an addition to the cart begins to wait for the server, and as it ends. */
  onWaiting?: (begins: boolean) => void;
  /** Toasts every outcome, a failure in general words. */
  verbose?: boolean;
  /** No toast after an addition to the favourites, unless `verbose`. */
  notToast?: boolean;
  /** Always adds. With "addNext" one more piece is meant, so a line that is there already raises no alert. */
  dontRemove?: boolean | 'addNext';
  /** A removal on the favourites screen, which plays no haptic. */
  isFromFavs?: boolean;
};
