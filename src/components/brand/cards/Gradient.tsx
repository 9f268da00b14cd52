/*
 * Lays an absolutely placed band over its container, solid at the chosen edge and transparent
 * further in. `left` and `right` give a vertical strip `size` wide, the others a horizontal one
 * `size` high.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';

/** A number is also the distance from that edge. */
type Edge = boolean | number;

type Props = { left?: Edge; right?: Edge; top?: Edge; bottom?: Edge; bg?: string; size?: number };

/** The gradient's line, from the solid colour to none. */
const LINES = {
  left: { start: { x: 0.25, y: 0 }, end: { x: 1, y: 0 } },
  right: { start: { x: 0.75, y: 0 }, end: { x: 0, y: 0 } },
  top: { start: { x: 1, y: 0.25 }, end: { x: 1, y: 1 } },
  bottom: { start: { x: 1, y: 0.75 }, end: { x: 1, y: 0 } },
};
/**
 * Without an edge the band sits at the top and fades over its whole height, with no solid first
 * quarter.
 */
const WITHOUT_EDGE = { start: { x: 1, y: 0 }, end: { x: 1, y: 1 } };
const EDGES = ['left', 'right', 'top', 'bottom'] as const;

/** Fades content out towards one edge of its container. */
export function Gradient({ bg = colors.bg, size = em(1), ...edges }: Props) {
  // Zero is a valid distance, so it is tested apart from the falsy values. If several edges are
  // given, the first in `EDGES` wins.
  const edge = EDGES.find((name) => edges[name] === 0 || edges[name]);
  // `left={12}` puts the strip 12 from the left, while `left` alone gives true and so a distance
  // of 0.
  const distance = edge && edges[edge];
  const isStrip = edge === 'left' || edge === 'right';
  return (
    <LinearGradient
      colors={[bg, alphaColor(bg, 0)]}
      {...(edge ? LINES[edge] : WITHOUT_EDGE)}
      style={[
        { position: 'absolute', pointerEvents: 'none' },
        isStrip ? { top: 0, height: '100%', width: size } : { left: 0, width: '100%', height: size },
        { [edge ?? 'top']: typeof distance === 'number' ? distance : 0 },
      ]}
    />
  );
}
