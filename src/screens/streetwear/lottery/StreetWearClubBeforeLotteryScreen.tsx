/*
 * Shows a release: its header picture, its products and the regulations below them. The release is
 * loaded by slug or id, and a tap on a product goes through `goNext`, which picks the lottery or a
 * shop link by the product's action type.
 */
import type { SWCProductData } from '@/api/wire/streetwear';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { ClubScreen } from '@/screens/streetwear/shared/ClubScreen';
import { useClubPage, useTitle } from '@/screens/streetwear/shared/useClubPage';
import { ClubImage } from '@/screens/streetwear/widgets/ClubImage';
import { productKey } from '@/screens/streetwear/widgets/productProps';
import { SWClubProduct } from '@/screens/streetwear/widgets/SWClubProduct';
import { SWCRegulations } from '@/screens/streetwear/widgets/SWCRegulations';
import { SWCStyles } from '@/screens/streetwear/widgets/SWCStyles';
import { streetwearActions } from '@/store/streetwear/actions';

/**
 * The whole product is passed on, because the lottery screen loads by its `id`. A 'buy' without a
 * URL, or another action type, does nothing.
 */
function goNext(data: SWCProductData) {
  if (data.actionType === 'subscribe') NavigationService.navigate('streetwear_club_lottery_final', { data });
  else if (data.actionType === 'buy' && data.productUrl)
    NavigationService.openDeepLinkFromRawUrl(data.productUrl);
}

/** A release. A link gives a slug made of digits as `id`. */
export function StreetWearClubBeforeLotteryScreen({ slug, id }: ScreenProps<'streetwear_club_lottery'>) {
  // The slug wins over the id, and `String` covers an id that is a number. With no slug and an id
  // of '123' the request is for '123'; with neither it is for an empty string.
  const page = useClubPage('swc_bl', streetwearActions.getMulti(String(slug ?? id ?? ''), true));
  useTitle(page.data?.name);

  return (
    <ClubScreen page={page} listOf={({ products }) => products}>
      {({ image, products, regulationsHtml, video }) => (
        <ScrollView contentContainerStyle={SWCStyles.page}>
          <ClubImage uri={image} resizeMode="cover" style={SWCStyles.header_image} />
          {products?.map((product) => (
            <SWClubProduct
              key={productKey(product)}
              {...product}
              action={() => goNext(product)}
              paginationStyle={SWCStyles.release_pagination}
            />
          ))}
          <SWCRegulations html={regulationsHtml} video={video} />
        </ScrollView>
      )}
    </ClubScreen>
  );
}
