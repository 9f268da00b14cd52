/*
 * Draws a horizontal rule with a small triangle pointing down from it. The wrapper is as tall as
 * the rule and the arrow together, so the whole strip takes up space in the layout. The rule comes
 * after the triangle in the tree, so it paints over the triangle's top edge wherever they overlap.
 */
import { View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { css } from '@/styles/css';
import { colors, palette } from '@/styles/palette';
import { em } from '@/styles/units';

type Props = {
  /** The thickness of the rule. */
  width?: number;
  /**
   * Of the rule and of the triangle's outline.
   */
  color?: string;
  /**
   * Fills the strip behind the arrow.
   */
  bottomColor?: string;
  arrowWidth?: number;
  arrowHeight?: number;
  /**
   * Fills the triangle.
   */
  arrowColor?: string;
};

/** A rule with a downward notch in its middle. */
export function SeparatorWithArrow({
  width = 2,
  color = colors.bg,
  bottomColor = palette.ultra_light2,
  arrowWidth = em(5 / 3),
  arrowHeight = em(2 / 3),
  arrowColor = palette.ultra_light2,
}: Props) {
  // A rule of 2 with an arrow of 10 makes a strip of 12.
  const height = width + arrowHeight;
  return (
    <View aria-hidden style={[css.arrow_separator.wrapper, { height, backgroundColor: bottomColor }]}>
      <View style={[css.arrow_separator.inner, { top: -width }]}>
        <Svg width={arrowWidth} height={height} viewBox={`0 0 ${arrowWidth} ${arrowHeight}`}>
          <Polygon
            points={`0,0 ${arrowWidth},0 ${arrowWidth / 2},${arrowHeight - width}`}
            fill={arrowColor}
            stroke={color}
            strokeWidth={width}
          />
        </Svg>
      </View>
      <View style={[css.arrow_separator.top_line, { height: width, backgroundColor: color }]} />
    </View>
  );
}
