/*
 * Draws plain shapes where content will appear. `parseTemplate` turns `tpl` and `h` into rows of
 * cells; each row gets its fixed height, each cell its share of the width, and the cell's shape is
 * repeated `count` times inside it. All shapes share one look, and `SHAPES` adds what sets a kind
 * apart. The fade sits on the outer box, so everything pulses together.
 */
import { range, sumBy } from 'es-toolkit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { frame } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { Square } from '@/ui/layout/Square';
import { alphaColor, hex2rgbArr } from '@/utils/color/colors';
import { type CellKind, parseTemplate, type Template } from './template';

export type PlaceholderTemplate = Template & {
  /** Square corners; wins over `rounded`. */
  edgy?: boolean;
  rounded?: boolean;
  color?: string;
  /** The opacity of the cells' colour. */
  alpha?: number;
  /**
   * Fills the rows behind the cells.
   */
  bgColor?: string;
  border?: boolean | string;
  borderColor?: string;
  animation?: 'fade' | false;
  style?: StyleProp<ViewStyle>;
};

const { wrapper, outer, inner, item } = css.placeholder;

/**
 * The opacity falls to a quarter within 840 ms, 70% of the cycle, and is back after another 360
 * ms. The first and last keyframes are equal, so the loop has no visible jump.
 */
const fade: CSSAnimationProperties = {
  animationName: { '0%': { opacity: 1 }, '70%': { opacity: 0.25 }, '100%': { opacity: 1 } },
  animationDuration: 1200,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

/**
 * Laid over the shared look. A block needs nothing more, and a dot is a bar narrowed to 1 em and
 * centred in its cell.
 */
const SHAPES: Record<CellKind, StyleProp<ViewStyle>> = {
  block: null,
  // In a low row the paddings leave it no height, and it would take the cell's whole width as its side.
  square: { minHeight: em(1.5) },
  bar: item.inline,
  gap: item.empty,
  dot: [item.inline, { width: em(1), alignSelf: 'center' }],
};

/** A skeleton of content that is still loading. */
export function PlaceHolder(props: PlaceholderTemplate) {
  // Only `false` removes the frame; a string in `border` counts the same as true.
  const { edgy, rounded, color = colors.mid, alpha = 1, bgColor = colors.bg, border = true } = props;
  // The whole props object goes in, because options for single cells, such as `r2c1`, are props
  // too. The sum of the row heights becomes the height of the outer box.
  const rows = parseTemplate(props);
  // `alpha` is part of the colour, so it multiplies with the animated opacity: a cell with alpha
  // 0.25 is down to 0.0625 at the lowest point of the fade. `slice` keeps red, green and blue, and
  // leaves the fourth place to `alpha`.
  const look = [
    item.common,
    edgy ? item.edgy : rounded && item.round,
    { backgroundColor: `rgba(${[...hex2rgbArr(color).slice(0, 3), alpha].join(',')})` },
  ];

  return (
    <Animated.View
      role="progressbar"
      accessible
      aria-label={_('app.loading')}
      style={[
        wrapper,
        frame(props.borderColor ?? alphaColor(colors.mid, 0.5), border === false ? 0 : 1),
        { height: sumBy(rows, (row) => row.height), overflow: 'hidden' },
        props.animation === 'fade' && fade,
        props.style,
      ]}
    >
      {rows.map(({ place, height, cells, cellStyle }) => (
        <View key={place} style={[outer, css.row, { height, backgroundColor: bgColor }]}>
          {cells.map(({ place, kind, share, count }) => (
            <View key={place} style={[inner, { flex: share, justifyContent: 'center' }, cellStyle]}>
              {range(count).map((copy) =>
                kind === 'square' ? (
                  <Square key={copy} style={[look, SHAPES.square]} />
                ) : (
                  <View key={copy} style={[look, SHAPES[kind]]} />
                ),
              )}
            </View>
          ))}
        </View>
      ))}
    </Animated.View>
  );
}
