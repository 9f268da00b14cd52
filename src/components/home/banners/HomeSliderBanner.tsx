/*
 * Turns a block into one banner or a swiper of banners, with the look chosen by `lay`.
 * `HomeSliderBanner` decides between the two and sizes the swiper, while `SingleBanner` picks one
 * slide's picture, video, link and title out of the block and adds the captions of its kind. The
 * slide index passed to `SingleBanner` is the banner's own position, not the one on show, which
 * the parent holds and learns of through `onSlideChange`.
 */
import { range } from 'es-toolkit';
import { View } from 'react-native';
import type { ComposedBlock } from '@/api/records/page';
import { OstrelSwiper } from '@/components/brand/swiper/OstrelSwiper';
import { entryOf, titleOf } from '@/components/home/block/blockFields';
import type { HomeItemProps } from '@/components/home/block/types';
import { getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import { asArray } from '@/utils/data/conversions';
import { ContentBanner } from './ContentBanner';
import { BannerTitle, BlurBand, CardStrip, StoryCaption } from './captions';
import { HomeBanner } from './HomeBanner';
import { getBannerDims, getHorizontalDims, getSwiperExtraHeight } from './measures';

export type HomeSliderProps = HomeItemProps<ComposedBlock> & {
  /** The one on show. */
  slide: number;
  onSlideChange: (slide: number) => void;
  /** Without it each banner opens its own link. */
  onPress?: () => unknown;
};

const { banner } = css.home;
const TITLE_SIZE = { blur: 32, card: 28 };
/**
 * These kinds show a single banner made from entry 0, even when the block is marked `multiple`.
 */
const NEVER_SWIPED: ComposedBlock['lay'][] = ['horizontal', 'head', 'story'];

function SingleBanner({ data, slide, onPress, rounded, sliderStyle }: HomeSliderProps) {
  const caption = { data, slide };
  // Common to every kind. `link` is chosen over `deep_link` for the whole block before the slide
  // is looked up, so the two are not mixed slide by slide.
  const shared = {
    widthHeight: getBannerDims(data),
    uri: entryOf(data.img, slide),
    videoSrc: entryOf(data.video, slide),
    link: asArray(data.link || data.deep_link)[slide],
    label: titleOf(data, slide),
    alt: data.alt,
    altBg: data.altBg,
    style: sliderStyle,
    onPress,
    rounded,
  };

  switch (data.lay) {
    case 'blur':
      return (
        <HomeBanner {...shared}>
          {!data.has_head && <BannerTitle {...caption} size={TITLE_SIZE.blur} />}
          <BlurBand {...caption} />
        </HomeBanner>
      );
    case 'card':
      // The padding equals the distance `CardStrip` hangs below the picture, so the strip stays
      // within the card's own height. Both take it from `getSwiperExtraHeight`.
      return (
        <View style={[banner.card, { paddingBottom: getSwiperExtraHeight(data) }]}>
          <HomeBanner {...shared}>
            <BannerTitle {...caption} size={TITLE_SIZE.card} />
            <CardStrip {...caption} />
          </HomeBanner>
        </View>
      );
    case 'withContent':
      // A slide in a swiper is the bare picture; a lone banner gets its content drawn from `data`.
      return data.multiple ? <HomeBanner {...shared} /> : <ContentBanner {...shared} data={data} />;
    case 'horizontal':
      // The props after the spread replace the shared ones. `style` therefore has to repeat
      // `sliderStyle`, last, so that the host's style still wins.
      return (
        <HomeBanner
          {...shared}
          widthHeight={getHorizontalDims(data)}
          style={[banner.horizontal, !data.has_head && { marginLeft: 0 }, sliderStyle]}
        >
          {!data.has_head && <BannerTitle {...caption} size={TITLE_SIZE.card} />}
        </HomeBanner>
      );
    case 'head': {
      // Space is kept below the banner when the block also asks for products.
      const gap = Boolean(data.prods) && { marginBottom: css.home.wrapper.marginVertical };
      return <HomeBanner {...shared} style={[gap, sliderStyle]} />;
    }
    case 'story':
      return (
        <HomeBanner {...shared} label={getTranslatedOrNot(data.title ?? '')}>
          <StoryCaption data={data} />
        </HomeBanner>
      );
    default:
      return <HomeBanner {...shared} />;
  }
}

/** A block's banner of its kind, or a swiper of them. */
export function HomeSliderBanner(props: HomeSliderProps) {
  const { data, onSlideChange } = props;
  // `slide` comes after the spread to override the parent's index, which would otherwise pick the
  // wrong entry.
  if (!data.multiple || NEVER_SWIPED.includes(data.lay)) return <SingleBanner {...props} slide={0} />;

  const { width, height } = getBannerDims(data);
  // Nonzero just for a card with a description. The swiper is made taller by this much so that the
  // hanging strip has room.
  const extraHeight = getSwiperExtraHeight(data);
  return (
    <OstrelSwiper
      bounces
      width={width}
      height={height + extraHeight}
      extraHeight={extraHeight}
      onSlideChange={onSlideChange}
    >
      {range(asArray(data.img).length).map((slide) => (
        <SingleBanner key={slide} {...props} slide={slide} />
      ))}
    </OstrelSwiper>
  );
}
