/*
 * Shows one unit of a countdown as a number over its label, sliding from the old value to the new
 * one when animated. CountdownTile chooses between still Digits and a Flip. A Flip moves its strip
 * once, on mounting, so every further change needs a fresh one.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';

const FLIP_DURATION = 400;
const FLIP_REACH = css.countdown.tile.height / 2 - (os.isIOS && !os.isBrowser ? 2 : 0);

export type TileLook = { animated?: boolean; paused?: boolean; bold?: boolean; upper?: boolean };
type Props = TileLook & { label: string; value: number; prevValue?: number };

function Digits({ value, dimmed }: { value: number; dimmed?: boolean }) {
  return (
    <OstrelTextTranslated numberOfLines={1} style={[css.countdown.number, dimmed && { opacity: 0.2 }]}>
      {String(value)}
    </OstrelTextTranslated>
  );
}

function Flip({ from, to }: { from: number; to: number }) {
  // The new number sits above the old one in the strip. Moving down from -FLIP_REACH to FLIP_REACH
  // carries the old one out at the bottom while the new one comes in from above.
  const shift = useSharedValue(-FLIP_REACH);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));
  useEffect(() => shift.set(withTiming(FLIP_REACH, { duration: FLIP_DURATION })), [shift]);

  return (
    <Animated.View style={slide}>
      <Digits value={to} />
      <View aria-hidden>
        <Digits value={from} />
      </View>
    </Animated.View>
  );
}

export function CountdownTile({ label, value, prevValue, animated, paused, bold, upper }: Props) {
  // A paused tile, or one without an earlier value, shows still digits. Counting 9, 8, 7 changes
  // the key from 9 to 8, which remounts Flip and restarts its slide.
  const flips = animated && !paused && prevValue !== undefined && prevValue !== value;

  return (
    <View style={css.countdown.segment}>
      <View style={css.countdown.tile}>
        {flips ? (
          <Flip key={prevValue} from={prevValue} to={value} />
        ) : (
          <Digits value={value} dimmed={paused} />
        )}
      </View>
      <OstrelText p5 numberOfLines={1} bold={bold} upper={upper}>
        {label}
      </OstrelText>
    </View>
  );
}
