/*
 * Opens the product sheets, taking each component from the port only when a sheet is really to be
 * shown, so the port must be filled by then. Two of the openers first look for a choice that needs
 * no asking. They then call the handler before they return, and give back undefined in place of a
 * `ModalRef`.
 */
import { groupIdOf } from '@/api/answers/productParts';
import {
  type CustomSelectorOptions,
  openCustomOstrelSelector,
  type SelectorHandlers,
} from './customSelector';
import type { ModalRef } from './host/types';
import { productSelectorsPort } from './ports';
import type {
  AddToFavSelectorProps,
  JoinSClubLotterySelectorProps,
  SelectorProduct,
  SizeAndColorSelectorProps,
} from './productSelectorTypes';

/** The size and colour for the cart. A pre-owned item has one of each, so it is handed over at once. */
export function openOstrelSizeAndColorSelector(
  prod: SelectorProduct,
  handlers: SelectorHandlers<SizeAndColorSelectorProps>,
  options?: CustomSelectorOptions<SizeAndColorSelectorProps>,
): ModalRef | undefined {
  const { color, size } = prod;
  if (prod.is_psr && size) {
    // The handlers are one function or a list, in which the first hears the choice.
    const onPress = typeof handlers === 'function' ? handlers : handlers[0];
    onPress({ towar_id: [{ towar_id: size.id, count: 1 }] }, { color, size });
    return undefined;
  }
  // The product is copied, not changed, and its other `ext_params` are kept.
  const shown = color ? prod : { ...prod, ext_params: { ...prod.ext_params, fetchColors: true } };
  return openCustomOstrelSelector(productSelectorsPort.get().SizeAndColorSelector, shown, handlers, options);
}

/** The size for the favourites. With fewer than two sizes there is nothing to ask. */
export function openOstrelAddToFavSelector(
  prod: SelectorProduct,
  handlers: SelectorHandlers<AddToFavSelectorProps>,
  options?: CustomSelectorOptions<AddToFavSelectorProps>,
): ModalRef | undefined {
  // Sizes that are absent, unlike an empty list, still open the sheet.
  if (prod.sizes && prod.sizes.length < 2) {
    const onPress = typeof handlers === 'function' ? handlers : handlers[0];
    // One size gives its name, and an empty list gives undefined.
    onPress({ tgId: groupIdOf(prod), size: prod.sizes.at(-1)?.name });
    return undefined;
  }
  return openCustomOstrelSelector(productSelectorsPort.get().AddToFavSelector, prod, handlers, options);
}

export function openOstrelSWClubLotteryJoiner(
  prod: SelectorProduct,
  handlers: SelectorHandlers<JoinSClubLotterySelectorProps>,
  options?: CustomSelectorOptions<JoinSClubLotterySelectorProps>,
) {
  return openCustomOstrelSelector(
    productSelectorsPort.get().JoinSClubLotterySelector,
    prod,
    handlers,
    options,
  );
}
