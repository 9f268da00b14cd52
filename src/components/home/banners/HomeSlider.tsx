/*
 * Draws a block's banners together with the products of the slide on show. A query is prepared for
 * each filter entry and all of them go to `useProductLists` at once, so a change of slide picks
 * another list by index. A horizontal block passes its banner into the product row as the first
 * child; other blocks put the list under the banner.
 */
import { View } from 'react-native';
import { prepareFilters } from '@/components/home/block/blockPress';
import { HomeProductsList } from '@/components/home/products/HomeProductsList';
import { useProductLists } from '@/components/home/products/useProductLists';
import { css } from '@/styles/css';
import { HomeSliderBanner, type HomeSliderProps } from './HomeSliderBanner';

/** A block's banners with the products of the one on show: below it, or beside a horizontal one. */
export function HomeSlider(props: HomeSliderProps) {
  const { data, slide, defaultCategory, getProducts } = props;
  const count = Number(data.prods) || 0;
  // Needs both a count and a list of filters. With `prods` 0, or one filter object for the whole
  // block, there are no queries and `prods` is undefined.
  const perSlide = count && Array.isArray(data.filters) ? data.filters : [];
  const queries = perSlide.map((filters) => prepareFilters(filters, { slide: 0, defaultCategory }));
  const prods = useProductLists(queries, count, getProducts)[slide];

  const banner = <HomeSliderBanner {...props} />;
  const strip = { prods, inset: !data.extras?.fullWidth };
  if (data.lay === 'horizontal') {
    return (
      <HomeProductsList
        {...strip}
        firstChild={banner}
        horizontalProdsLay={data.products === 2 ? undefined : 'mini'}
      />
    );
  }

  return (
    <>
      {banner}
      {prods?.length && !data.is_horizontal ? (
        <View style={!data.has_head && { marginTop: css.home.wrapper.marginVertical }}>
          <HomeProductsList {...strip} double={count === 2} />
        </View>
      ) : null}
    </>
  );
}
