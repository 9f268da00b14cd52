/*
 * Draws the product page both before and after the product has loaded. Until then `record` feeds
 * the layout and a placeholder stands in for the details. Once loaded, an unavailable product gets
 * a plain scroll that opens with a notice, and any other one the layout with the gallery at the
 * top. The button bar, the snackbar and the payment loader sit outside both layouts.
 */
import { useState } from 'react';
import type { FullProduct } from '@/api/records/productPage';
import { useIsScreenShown } from '@/navigation/hooks';
import type { ProductReference } from '@/navigation/params/product';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { AmazingProductSnackbar } from '@/screens/product/post-add/AmazingProductSnackbar';
import { Deferred } from '@/ui/layout/Deferred';
import { FSLoading } from '@/ui/loading/FSLoading';
import type { Id } from '@/utils/data/ids';
import { AvailableLayout } from './layout/AvailableLayout';
import { ButtonBar } from './layout/ButtonBar';
import { ColorsBlock } from './layout/ColorsBlock';
import { ProductGallery } from './layout/ProductGallery';
import { TextPlaceholder } from './layout/placeholders';
import { Sections } from './layout/Sections';
import { SizesBlock } from './layout/SizesBlock';
import { UnavailableBlock } from './layout/UnavailableBlock';
import { useSizeChoice } from './useSizeChoice';
import { useTopBar } from './useTopBar';

type Props = {
  /** What the caller knew of the product, drawn until `loaded` is there. */
  record: ProductReference;
  loaded?: FullProduct;
  showColor: (variantId: Id) => void;
  showSize: (variantId: Id) => void;
};

export function ProductPage({ record, loaded, showColor, showSize }: Props) {
  const { product, openSizeSelector } = useSizeChoice(loaded, showSize);
  // Set by `AvailableLayout` and passed back to it, so the top bar and the gallery's own header
  // switch together.
  const [scrolledDown, setScrolledDown] = useState(false);
  const [isPaying, setIsPaying] = useState(false);
  const isShown = useIsScreenShown();
  // Unavailability comes first, since the plain scroll never reports its position. Otherwise the
  // bar stays hidden until the page is scrolled far enough.
  useTopBar((product?.unavailable && 'above') || (scrolledDown ? 'over' : 'hidden'), product ?? record);

  // Built ahead of the layouts because both of them show the same details.
  const details = product ? (
    <>
      <SizesBlock product={product} onPress={openSizeSelector} />
      {!product.isLV && <ColorsBlock product={product} onPress={showColor} />}
      <Deferred>
        <Sections product={product} />
      </Deferred>
    </>
  ) : (
    <Deferred>
      <TextPlaceholder />
    </Deferred>
  );

  return (
    <>
      {product?.unavailable ? (
        <ScrollView>
          <UnavailableBlock product={product} />
          <ProductGallery product={product} />
          {details}
        </ScrollView>
      ) : (
        <AvailableLayout
          record={record}
          product={product}
          scrolledDown={scrolledDown}
          onScrolledDown={setScrolledDown}
        >
          {details}
        </AvailableLayout>
      )}
      <ButtonBar
        product={product}
        quickPayProps={{ showLoader: () => setIsPaying(true), hideLoader: () => setIsPaying(false) }}
      />
      {product && isShown && <AmazingProductSnackbar prod={product} />}
      {isPaying && <FSLoading />}
    </>
  );
}
