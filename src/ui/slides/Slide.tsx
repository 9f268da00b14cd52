/*
 * Draws one slide: an image or else a video at the back, then the text, an optional button and a
 * row of position dots. The background comes first among the children so that the rest is painted
 * over it.
 */
import { range } from 'es-toolkit';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { css } from '@/styles/css';
import { centered, circle, fill } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { Translated } from '@/ui/text/presets';
import { VideoBackground } from '@/ui/video/VideoBackground';
import { alphaColor } from '@/utils/color/colors';

export type SlideData = {
  /** Shown as given. */
  text: string;
  /**
   * A string is used as a URI; other sources are passed on unchanged.
   */
  img?: string | ComponentProps<typeof Image>['source'];
  /**
   * Ignored when the slide has an image.
   */
  video?: string | ComponentProps<typeof VideoBackground>['source'];
  /**
   * Its `style` is applied last and can override `bg`.
   */
  props?: ViewProps;
  bg?: string;
  /**
   * Colours the text and the dots, and at half opacity the ring of the current dot.
   */
  color?: string;
};

/**
 * `num0` counts from zero: with a `count` of 3, a `num0` of 2 marks the third dot.
 */
type Props = { data: SlideData; count: number; num0: number; btn?: ReactNode };

export function Slide({ data, count, num0, btn }: Props) {
  const { text, img, video, props, bg = palette.light, color = palette.dark } = data;
  return (
    <View {...props} style={[css.welcome.slide, { backgroundColor: bg }, props?.style]}>
      {img && (
        <Image
          source={typeof img === 'string' ? { uri: img } : img}
          resizeMode="cover"
          style={styles.cover}
        />
      )}
      {!img && video && (
        <VideoBackground
          source={typeof video === 'string' ? { uri: video } : video}
          resizeMode="cover"
          style={styles.cover}
        />
      )}
      <Translated style={[css.welcome.text, { color }]}>{text}</Translated>
      {btn}
      <View style={css.welcome.bullets}>
        {range(count).map((index) => (
          <View
            key={index}
            style={[styles.ring, index === num0 && { backgroundColor: alphaColor(color, 0.5) }]}
          >
            <View style={[styles.dot, { backgroundColor: color }]} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Every dot has a ring of the same size, filled or not, so the dots stay in place from slide to
 * slide.
 */
const styles = StyleSheet.create({
  cover: fill,
  ring: { ...circle(em(1.4)), ...centered },
  dot: circle(em(0.8)),
});
