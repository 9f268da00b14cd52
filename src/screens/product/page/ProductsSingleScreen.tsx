/*
 * Connects the loading of a product with its display. `useProductLoad` holds the state, from which
 * either the error page or the product page is drawn; both get callbacks that lead back into the
 * loader.
 */
import { useEffect } from 'react';
import { closeModal } from '@/components/modals/modalApi';
import { QuickPayCover } from '@/components/product/quick-pay/QuickPayCover';
import { useIsScreenShown } from '@/navigation/hooks';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ScreenView } from '@/ui/screen/ScreenView';
import { isRecord } from '@/utils/data/typeTests';
import { ErrorPage } from './ErrorPage';
import { ProductPage } from './ProductPage';
import { useProductLoad } from './useProductLoad';

export function ProductsSingleScreen({ prod }: ScreenProps<'product_show'>) {
  // A route without a usable product still gives the loader a record, though an empty one.
  const load = useProductLoad(isRecord(prod) ? prod : {});
  const isShown = useIsScreenShown();
  // The clean-up runs when the screen is hidden or unmounted, so a modal does not stay open over
  // the screen that follows.
  useEffect(() => (isShown ? () => void closeModal() : undefined), [isShown]);

  return (
    <ScreenView full>
      {load.failed ? (
        <ErrorPage
          record={load.record}
          failure={load.failure}
          online={load.online}
          retrying={load.retrying}
          onRetry={load.retry}
        />
      ) : (
        // Each load starts from the top, with nothing chosen.
        <QuickPayCover key={load.loadNumber}>
          <ProductPage
            record={load.record}
            loaded={load.product}
            showColor={load.showColor}
            showSize={load.showSize}
          />
        </QuickPayCover>
      )}
    </ScreenView>
  );
}
