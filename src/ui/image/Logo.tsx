/*
 * Draws the app's logo in a styled wrapper. The width comes from a number or a named size, the
 * height from the picture's own proportions; `getImageDims` works both out and `Logo` applies
 * them.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { Image } from './Image';
import type { ImageSource } from './imageSource';

/**
 * The order counts: when several flags are set, the first one in this list wins.
 */
const SIZES = ['common', 'normal', 'xxl', 'small', 'big', 'full'] as const;

export type LogoSize = (typeof SIZES)[number];

export type LogoProps = { [Flag in LogoSize]?: boolean } & {
  src?: ImageSource;
  /** The picture's own width and height; their ratio gives the drawn height. */
  w?: number;
  h?: number;
  size?: LogoSize;
  /** In place of the size's width. */
  width?: number;
  pad?: keyof typeof css.logo.pad;
  style?: StyleProp<ViewStyle>;
};

/** The size at which `Logo` draws a picture. */
export function getImageDims(props: LogoProps) {
  const size = props.size ?? SIZES.find((flag) => props[flag]) ?? 'normal';
  const sized: { width?: number } = css.logo.img[size];
  const width = props.width || sized.width || 0;
  // A 200 by 100 picture drawn 80 wide gets 80 * 100 / 200 = 40. If `w` or `h` is missing or 0,
  // the height is 0.
  const height = props.w && props.h ? (width * props.h) / props.w : 0;
  return { width, height, w: width, h: height, x: width, y: height };
}

export function Logo(props: LogoProps) {
  const { width, height } = getImageDims(props);
  return (
    <View style={[css.logo.wrapper, props.pad && css.logo.pad[props.pad], props.style]}>
      <Image
        source={props.src}
        alt={_('app.title')}
        resizeMode="contain"
        style={[css.logo.img.common, { width, height }]}
      />
    </View>
  );
}
