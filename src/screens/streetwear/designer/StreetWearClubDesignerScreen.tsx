/*
 * Shows one designer's page: a header picture above the designer's products. `useClubPage`
 * supplies the page for the slug, `ClubScreen` hands its data to the render function, and the
 * title gains the designer's name once the data is there.
 */
import { useState } from 'react';
import { _ } from '@/i18n/translate';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { ClubScreen } from '@/screens/streetwear/shared/ClubScreen';
import { useClubPage, useTitle } from '@/screens/streetwear/shared/useClubPage';
import { ClubImage } from '@/screens/streetwear/widgets/ClubImage';
import { productKey } from '@/screens/streetwear/widgets/productProps';
import { SWClubProduct } from '@/screens/streetwear/widgets/SWClubProduct';
import { SWCStyles } from '@/screens/streetwear/widgets/SWCStyles';
import { streetwearActions } from '@/store/streetwear/actions';

export function StreetWearClubDesignerScreen({ slug }: ScreenProps<'streetwear_club_designer'>) {
  const page = useClubPage('swc_d', streetwearActions.getDesigner(slug || '...', true));
  // A header picture that fails to load is dropped instead of leaving an empty frame, and stays
  // dropped while the screen is mounted.
  const [headerFailed, setHeaderFailed] = useState(false);
  // `filter(Boolean)` leaves out a name that is not known yet, so no stray dash shows; 'Designer
  // 1' later adds ' - DESIGNER 1'.
  useTitle([_('nav.streetwear_club'), page.data?.name].filter(Boolean).join(' - ').toUpperCase());

  return (
    <ClubScreen page={page} listOf={({ products }) => products}>
      {({ image, products }) => (
        <ScrollView contentContainerStyle={SWCStyles.page}>
          {image && !headerFailed ? (
            <ClubImage
              uri={image}
              resizeMode="cover"
              style={SWCStyles.header_image}
              onError={() => setHeaderFailed(true)}
            />
          ) : null}
          {products?.map((product) => (
            <SWClubProduct key={productKey(product)} {...product} displayName showBuyNow />
          ))}
        </ScrollView>
      )}
    </ClubScreen>
  );
}
