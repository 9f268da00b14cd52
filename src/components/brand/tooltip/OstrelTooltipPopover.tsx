/*
 * Draws the bubble for a plain text, with an arrow that points at the anchor. The overlay has
 * already aligned the bubble with one edge of the anchor; this component shifts it to make room
 * for the arrow and places the arrow according to the anchor's width.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';

type Props = {
  text: string;
  /** The edge of the anchor that the bubble is aligned with. */
  horizontalPosition: 'left' | 'right';
  /**
   * The side of the anchor on which the bubble stands: `top` means above it.
   */
  verticalPosition: 'top' | 'bottom';
  /** Half the anchor's width. */
  margin: number;
};

const { description, arrow, arrow2, arrow3, arrow_size, arrow_margin } = css.tooltip;

export function OstrelTooltipPopover({ text, horizontalPosition, verticalPosition, margin }: Props) {
  const isAbove = verticalPosition === 'top';
  // `margin` is half the width, so an anchor counts as wide from more than four arrow sizes.
  const isWideAnchor = margin > 2 * arrow_size;
  // Beside a narrow anchor the bubble reaches one arrow size past the aligned edge, so that the
  // arrow does not sit at its very corner.
  const outwards = horizontalPosition === 'left' ? -arrow_size : arrow_size;
  const transform = [
    { translateX: isWideAnchor ? 0 : outwards },
    { translateY: (isAbove ? -1 : 1) * (arrow_size + arrow_margin) },
  ];

  // The arrow hangs on the side that faces the anchor: at the bottom of a bubble above it, at the
  // top of one below.
  return (
    <View style={[description, styles.unlimited, { transform }]}>
      <OstrelText left color={css.tooltip.text.color}>
        {text}
      </OstrelText>
      <View
        style={[
          isAbove ? arrow : arrow3,
          arrow2,
          {
            [isAbove ? 'bottom' : 'top']: -arrow_size,
            [horizontalPosition]: isWideAnchor ? arrow_size : margin,
          },
        ]}
      />
    </View>
  );
}

/**
 * Lifts the limit in `description`, so that the width set by the placement applies, also after
 * widening.
 */
const styles = StyleSheet.create({ unlimited: { maxWidth: '100%' } });
