import { StyleSheet, View } from 'react-native';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { Image, type ImageProps } from '@/ui/image/Image';

type Props = {
  image?: string | ImageProps['source'];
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

export function InfoCardWithImage({
  image,
  imageProps,
  imageSize = 0.25,
  imagePosition = 'left',
  bg = palette.ultra_light,
  title,
  titleProps,
  text,
  textProps,
  noMargin,
}: Props) {
  const flexDirection = imagePosition === 'right' ? 'row-reverse' : 'row';

  return (
    <View style={{ flexDirection, backgroundColor: bg, marginBottom: noMargin ? 0 : em(1) }}>
      <View style={{ width: imageSize > 1 ? imageSize : vw(100 * imageSize) }}>
        <Image
          source={typeof image === 'string' ? { uri: image } : image}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          {...imageProps}
        />
      </View>
      <View style={styles.texts}>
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

const styles = StyleSheet.create({
  texts: { flex: 1, justifyContent: 'center', padding: css.info_card.wrapper.padding },
});
