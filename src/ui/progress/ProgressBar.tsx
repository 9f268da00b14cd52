/*
 * Draws a bar filled to the share that `value` has of `max`. The share becomes a percentage from 0
 * to 100, turned round by `decrease`, and this one number sets the width, the accessibility value
 * and the interpolated colour. The interpolated darkness goes by the raw `value` instead. There is
 * no state here: the bar moves when it is rendered with a new value.
 */
import { clamp, round } from 'es-toolkit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import { em } from '@/styles/units';
import { interpolateProgressToColor } from '@/utils/color/shades';
import { interpolateProgressToValue } from '@/utils/numbers/numbers';

export type ProgressBarProps = {
  value: number;
  max?: number;
  height?: number;
  /** The colour runs from green to red as the bar fills, starting at the value `shift`. */
  interpolateColor?: boolean;
  shift?: number;
  /** Darkness values, spread evenly from 0 to `max`. */
  interpolateDarkness?: readonly number[];
  darkness?: number;
  color?: string;
  borderRadius?: number;
  borderColor?: string;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
  /**
   * With `left` the bar is attached to the right end and grows leftwards: at 30 percent it starts
   * at 70.
   */
  direction?: 'right' | 'left';
  /**
   * Empties the bar as `value` grows.
   */
  decrease?: boolean;
  'aria-label'?: string;
};

const { wrapper, bar, darkness: shade } = css.progress_bar;

export function ProgressBar({ value, max = 100, height = em(0.5), shift = 0, ...props }: ProgressBarProps) {
  // A `max` of 0 or less gives 0 rather than a division by zero.
  const percentOf = (amount: number) => (max > 0 ? round((amount / max) * 100, 2) : 0);
  const reached = clamp(percentOf(value), 0, 100);
  // For 15 of 60, `reached` is 25 and a decreasing bar shows 75. The subtraction can leave a
  // floating-point tail, hence the second rounding.
  const percent = props.decrease ? round(100 - reached, 2) : reached;
  // The shift is taken off both the progress and its end. With `max` 60, `shift` 15 and `value`
  // 30, the colour is that of 25 out of 75; below the shift the progress stays 0.
  const color = props.interpolateColor
    ? interpolateProgressToColor(Math.max(percent - percentOf(shift), 0), 100 - percentOf(shift))
    : (props.color ?? bar.backgroundColor);
  // Becomes the opacity of the shade that lies over the bar, so 0 leaves the bar's colour as it
  // is.
  const darkness = props.interpolateDarkness
    ? interpolateProgressToValue(value, max, props.interpolateDarkness)
    : (props.darkness ?? 0);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={props['aria-label']}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[
        wrapper,
        {
          height,
          borderRadius: props.borderRadius ?? Math.ceil(height / 2),
          borderColor: props.borderColor ?? wrapper.borderColor,
          backgroundColor: props.backgroundColor ?? wrapper.backgroundColor,
        },
        props.containerStyle,
      ]}
    >
      <View
        style={[
          bar,
          { width: `${percent}%`, backgroundColor: color },
          props.direction === 'left' && { left: `${100 - percent}%` },
          props.barStyle,
        ]}
      >
        <View style={[fill, shade, { opacity: darkness }]} />
      </View>
    </View>
  );
}
