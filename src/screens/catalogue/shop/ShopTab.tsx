/*
 * Renders the page of one department: its banners, a link to all products, then editorial links
 * fetched for the category. The category and the resale flag from the store decide the banners
 * through shopBanners. The editorials load on their own, so the rest of the page shows without
 * waiting for them.
 */
import { View } from 'react-native';
import type { CategoryNode } from '@/api/records/catalogue';
import { NavigationService } from '@/navigation/NavigationService';
import { TextGraphicBanner } from '@/screens/catalogue/departments/TextGraphicBanner';
import type { PageScrollProps } from '@/screens/catalogue/departments/useDepartmentTabs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHasResale } from '@/store/main/selectors';
import { prodsActions } from '@/store/prods/actions';
import { css } from '@/styles/css';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { useLoad } from '@/ui/loading/useLoad';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import type { Id } from '@/utils/data/ids';
import { CategoryBanners } from './CategoryBanners';
import { shopBanners } from './shopBanners';

type Props = {
  category: CategoryNode;
  index: number;
  scrollProps: PageScrollProps;
  onPressDesigners(): void;
  onPressAll(): void;
};

function Editorials({ categoryId }: { categoryId: Id }) {
  const dispatch = useAppDispatch();
  const links = useLoad(() => dispatch(prodsActions.getEditorials(categoryId)));
  // While the links load, and when none come, the page just goes without editorials; there is no
  // spinner or message here.
  if (links.status !== 'loaded' || !links.value) return null;

  // Entries of other types are dropped. An image link without a url still shows, but pressing it
  // does nothing.
  return links.value
    .filter(({ type }) => type === 'imgLink')
    .map(({ title, description, image_src, url }) => (
      <TextGraphicBanner
        key={`${title} ${url}`}
        title={title}
        subtitle={description}
        img={image_src}
        imgSize={em(8)}
        imgPosition="right"
        onPress={() => url && NavigationService.openDeepLink(url)}
      />
    ));
}

/**
 * The rest props carry index and onPressDesigners on to CategoryBanners; onPressAll is taken out
 * for the all-products banner below.
 */
function CategoryScreen({ category, scrollProps, onPressAll, ...banners }: Props) {
  const hasResale = useAppSelector(selectHasResale);
  return (
    <ScreenViewScroll {...scrollProps} style={paddings(em(0.5), em(1), 0)}>
      <CategoryBanners category={category} banners={shopBanners(category, hasResale)} {...banners} />
      <TextGraphicBanner
        title="shop.all_products.title"
        subtitle="shop.all_products.subtitle"
        onPress={onPressAll}
      />
      <Editorials categoryId={category.id} />
    </ScreenViewScroll>
  );
}

/** The page of one department; empty when the server does not list it. */
export const ShopTab = ({ category, ...page }: Omit<Props, 'category'> & { category?: CategoryNode }) =>
  category ? <CategoryScreen category={category} {...page} /> : <View style={css.flex1} />;
