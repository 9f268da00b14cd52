/*
 * Draws the texts laid over or under a banner: title, blurred description band, card strip and
 * story caption. The first three look up the slide's own entry and render nothing when it is
 * empty, so a banner can include them without checking. The story caption reads the block
 * directly, as a story has one banner. Sizes and places come from `css.home.banner`, and colours
 * set on the block win over the white default where a colour is read.
 */
import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import type { ComposedBlock, StoryBlock } from '@/api/records/page';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { alignmentOf, entryOf, getTextColor, titleOf } from '@/components/home/block/blockFields';
import { css } from '@/styles/css';
import { sizedText } from '@/styles/fonts';
import { fill } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, vem } from '@/styles/units';
import { getSwiperExtraHeight } from './measures';

type Props = { data: ComposedBlock; slide: number };

const { banner } = css.home;
const BLUR_INTENSITY = 10;

export function BannerTitle({ data, slide, size }: Props & { size: number }) {
  const title = titleOf(data, slide);
  if (!title) return null;
  // `getTextColor` gives undefined when the block names no known colour and has no title colour,
  // hence the fallback.
  return (
    <OstrelTextTranslated
      bold
      upper
      color={getTextColor(data, 'title', slide) ?? palette.white}
      style={[styles.title, sizedText(size)]}
    >
      {title}
    </OstrelTextTranslated>
  );
}

export function BlurBand({ data, slide }: Props) {
  const desc = entryOf(data.desc, slide);
  if (!desc) return null;
  // The order of the children is the stacking order: the blur lies lowest, the darkening layer
  // over it, and the text on top where it stays readable.
  return (
    <View style={banner.desc_blur_wrapper}>
      <BlurView tint="light" intensity={BLUR_INTENSITY} style={banner.desc_blur_blur} />
      <View style={[fill, banner.desc_blur_darkness]} />
      <OstrelTextTranslated
        p3
        upper
        color={getTextColor(data, 'desc', slide) ?? palette.white}
        style={banner.desc}
      >
        {desc}
      </OstrelTextTranslated>
    </View>
  );
}

export function CardStrip({ data, slide }: Props) {
  const desc = entryOf(data.desc, slide);
  if (!desc) return null;
  // A negative `bottom` pushes the strip out below the picture by its full height, line height
  // plus both paddings. With a line of 20 and a padding of 6 that is 32, the same room the card
  // and the swiper reserve.
  return (
    <View style={[banner.desc_card_wrapper, { left: 0, right: 0, bottom: -getSwiperExtraHeight(data) }]}>
      <OstrelTextTranslated p3 upper numberOfLines={1} style={banner.desc}>
        {desc}
      </OstrelTextTranslated>
    </View>
  );
}

export function StoryCaption({ data }: { data: StoryBlock }) {
  // Any value other than left, center or right counts as left.
  const textAlign = alignmentOf(data.align) ?? 'left';
  return (
    <View style={styles.story}>
      <OstrelText
        upper
        pad0
        bold={Boolean(data.titleBold)}
        color={data.color || palette.white}
        style={{ flex: 1, textAlign, ...sizedText(data.titleSize || em(1.5)) }}
      >
        {data.title}
      </OstrelText>
      <Icon type="svg" name="stories-mark" size={em(1.5)} color={data.iconColor || palette.white} />
    </View>
  );
}

/**
 * `fill` is spread first so that the styles after it can override its keys.
 */
const styles = StyleSheet.create({
  title: { ...banner.title, marginHorizontal: vem(1) },
  story: { ...fill, ...css.story.storyHomeWrapper, margin: em(1), gap: em(1) },
});
