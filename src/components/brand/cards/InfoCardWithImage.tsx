/*
 * Shows a picture beside an optional title and text. The picture fills its box absolutely and adds
 * no height, so the card is as high as its text and the wrapper's style make it. An `imageSize` of
 * 0.25 gives a quarter of the screen's width and 120 gives 120 units, while exactly 1 still means
 * the full width.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { vw } from '@/styles/units';
import { Image, type ImageProps } from '@/ui/image/Image';

type Props = {
  image?: string | ImageProps['source'];
  /**
   * Spread after the defaults, so a `source`, `resizeMode` or `style` in here replaces the card's
   * own.
   */
  imageProps?: ImageProps;
  /** The picture's width; 1 or less is a fraction of the screen's. */
  imageSize?: number;
  imagePosition?: 'left' | 'right';
  bg?: string;
  title?: string;
  titleProps?: OstrelTextProps;
  text?: string;
  textProps?: OstrelTextProps;
  noMargin?: boolean;
};

const { wrapper, subcontent } = css.info_card;

export function InfoCardWithImage({
  image,
  imageProps,
  imageSize = 0.25,
  imagePosition = 'left',
  bg = wrapper.backgroundColor,
  title,
  titleProps,
  text,
  textProps,
  noMargin,
}: Props) {
  // The picture stays first among the children; reversing the row is what moves it to the right.
  const flexDirection = imagePosition === 'right' ? 'row-reverse' : 'row';

  return (
    <View style={[wrapper, { flexDirection, backgroundColor: bg }, noMargin && { marginBottom: 0 }]}>
      <View style={{ width: imageSize > 1 ? imageSize : vw(100 * imageSize) }}>
        <Image
          source={typeof image === 'string' ? { uri: image } : image}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          {...imageProps}
        />
      </View>
      <View style={subcontent}>
        {title ? (
          <OstrelText h1 left {...titleProps}>
            {title}
          </OstrelText>
        ) : null}
        {text ? (
          <OstrelText p1 left {...textProps}>
            {text}
          </OstrelText>
        ) : null}
      </View>
    </View>
  );
}
