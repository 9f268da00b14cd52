/*
 * Draws a PNG or SVG held in a data text, or a broken-image mark. The text is first read into a
 * picture; a PNG goes to the image component, while an SVG is parsed into a filtered tree and
 * drawn as shapes.
 */
import { useMemo } from 'react';
import {
  type DimensionValue,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { SvgAst } from 'react-native-svg';
import { centered } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { Image } from '@/ui/image/Image';
import { BrokenImage } from './BrokenImage';
import { readDataText } from './dataText';
import { svgTree } from './svgTree';

type Props = {
  /** A PNG or an SVG as a Base64 data text. */
  data?: string | null;
  width?: DimensionValue;
  height?: DimensionValue;
  size?: number;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** The colour of an SVG's shapes that name none. */
  fill?: string;
};

export function DataImage({
  data,
  size,
  style,
  resizeMode = 'contain',
  fill = colors.dark,
  ...props
}: Props) {
  // Keeps the same object while the text is unchanged, so the SVG below is not parsed again on
  // each render.
  const picture = useMemo(() => readDataText(data), [data]);
  const drawing = useMemo(() => (picture?.kind === 'svg' ? svgTree(picture.xml) : null), [picture]);
  const styled = StyleSheet.flatten([style]);
  // An explicit side wins over `size`, and `size` over the style. A side that is missing or 0
  // leads to the mark in its standard size.
  const box = { width: props.width ?? size ?? styled.width, height: props.height ?? size ?? styled.height };

  if (!box.width || !box.height) return <BrokenImage />;
  if (picture?.kind === 'png')
    return <Image source={{ uri: picture.uri }} resizeMode={resizeMode} style={[style, box]} />;
  if (!drawing) return <BrokenImage {...box} />;
  return (
    <View style={[centered, style, box]}>
      <SvgAst ast={drawing} override={{ width: '100%', height: '100%', fill }} />
    </View>
  );
}
