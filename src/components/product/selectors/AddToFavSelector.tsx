/*
 * Lets the shopper pick a size and passes its name with the product's group id to `onPress`. The
 * state holds just the chosen id, and the size record is looked up from it on each render. That
 * record's stock decides whether a second button, for a notice, appears and how much room the
 * footer takes.
 */
import { useState } from 'react';
import { groupIdOf } from '@/api/answers/productParts';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { ModalFooter } from '@/components/modals/kit/ModalFooter';
import { ModalWrapper } from '@/components/modals/kit/ModalWrapper';
import { modalStyles } from '@/components/modals/modalStyles';
import { ModalOptions } from '@/components/modals/options/ModalOptions';
import type { AddToFavSelectorProps } from '@/components/modals/productSelectorTypes';
import { sameId } from '@/utils/data/ids';
import { leaveForNotify } from './notifyWhenAvailable';
import { isOutOfStock } from './sizeStock';
import { sortedSizes } from './sortSizes';
import { endText } from './variantOptions';

/** The size before an addition to the favourites. A sold-out size can be chosen too. */
export function AddToFavSelector(props: AddToFavSelectorProps) {
  const { prod, onPress, onDismiss } = props;
  const { sizes = [] } = prod;
  // Starts with the size the product came with, if it has one.
  const [chosenId, setChosenId] = useState(prod.size?.id);
  // Turns true at the first scroll and is not set back while the sheet is mounted.
  const [full, setFull] = useState(false);
  // The product's own size steps in when nothing is chosen or the id is not in the list. It can
  // still be undefined, and then the favourite is added without a size.
  const size = sizes.find(({ id }) => sameId(id, chosenId)) ?? prod.size;
  // Needs a known stock below 1: "0" offers the notice, while a size with no stock value counts as
  // available.
  const offersNotice = size !== undefined && isOutOfStock(size);
  const { wrapper_full, wrapper_double_footer } = modalStyles.modal;

  return (
    <ModalWrapper style={[full && wrapper_full, offersNotice && wrapper_double_footer]}>
      <ModalOptions
        title="product.labels.select_size"
        onDismiss={onDismiss}
        sorted={false}
        values={sortedSizes(sizes).map((one) => ({
          id: one.id,
          name: one.name,
          props: isOutOfStock(one) ? endText('product.labels.not_available', 'inactive') : undefined,
        }))}
        value={size}
        onChange={({ id }) => setChosenId(id)}
        globalFooterHeight={offersNotice ? wrapper_double_footer.paddingBottom : undefined}
        full={full}
        onScroll={() => setFull(true)}
      />
      <ModalFooter double={offersNotice}>
        {offersNotice && (
          <OstrelButton
            fullWidth
            variant="white"
            title="product.label.notify_when_available"
            onPress={() => leaveForNotify(props, size)}
          />
        )}
        <OstrelButton
          fullWidth
          title="actions.add_to_favs"
          onPress={() => onPress({ tgId: groupIdOf(prod), size: size?.name })}
        />
      </ModalFooter>
    </ModalWrapper>
  );
}
