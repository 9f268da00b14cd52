/*
 * Lets the shopper ask which stores have the current variant. The hook keeps the question together
 * with its answer and derives the loading state and the text from them, while the component only
 * draws what it is given.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { useAppDispatch } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import type { Id } from '@/utils/data/ids';

/** Lives above the accordion, whose closed sections forget. An answer holds for its size only. */
export function useStoreAvailability(product: FullProduct) {
  const dispatch = useAppDispatch();
  // A product without a chosen size is asked about by its towar_id.
  const variantId = product.size?.id || product.towar_id;
  const [asked, setAsked] = useState<{ about: Id; stores?: string }>();

  async function check() {
    // This object also identifies the request. A later check stores a new object, so a late answer
    // to the earlier one fails the comparison below and is dropped, even if both ask about the
    // same variant.
    const question = { about: variantId };
    setAsked(question);
    const stores = await dispatch(prodsActions.getAvailabilityInStores(variantId, noop));
    // An empty or missing answer is stored as an empty string, not undefined. The request then
    // counts as finished, and since the string is falsy the button comes back for another try.
    setAsked((now) => (now === question ? { ...question, stores: stores?.join('\n') ?? '' } : now));
  }

  // After a change from variant 7 to 8 the stored question no longer matches, so the old stores
  // and the spinner vanish in the same render, with no effect needed to reset them.
  const isAsked = asked?.about === variantId;
  return {
    check,
    isAsking: isAsked && asked.stores === undefined,
    stores: isAsked ? asked.stores : undefined,
  };
}

type Props = ReturnType<typeof useStoreAvailability> & { note: FullProduct['avail_in_stores'] };

export function StoreAvailability({ check, isAsking, stores, note }: Props) {
  return (
    <View style={{ gap: em(1) }}>
      {isAsking && <Loading />}
      {stores ? (
        <OstrelTextTranslated p3 left book>
          {stores}
        </OstrelTextTranslated>
      ) : (
        !isAsking && (
          <OstrelButton
            fullWidth
            squared
            variant="white"
            title="actions.check_availability"
            onPress={check}
          />
        )
      )}
      {typeof note === 'string' && (
        <OstrelTextTranslated p3 left>
          {note}
        </OstrelTextTranslated>
      )}
    </View>
  );
}
