/*
 * Draws a faint large icon with a smaller one in a box, at the wanted size or at a standard one.
 */
import { View } from 'react-native';
import { css } from '@/styles/css';
import { square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { icos } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';
import { Icon } from './Icon';

const look = css.data_image.invalid;

/** Stands where a picture could not be drawn. */
export function BrokenImage({ width, height }: { width?: unknown; height?: unknown }) {
  // Both must be numbers; a width of '100%' leads to the standard square without a border.
  const isSized = typeof width === 'number' && typeof height === 'number';
  // The longer side counts: a box of 40 by 20 gives icons of 38 and 24.
  const size = isSized ? Math.max(width, height) : icos.large;

  return (
    <View
      testID="broken-image"
      style={[look.wrapper, isSized ? { width, height } : { ...square(size), borderWidth: 0 }]}
    >
      <Icon
        name="payment-error"
        size={size - 2}
        color={alphaColor(palette.error, 0.1)}
        style={look.bg_icon}
      />
      <Icon name="network-error" size={isSized ? 0.6 * size : size} color={palette.error} />
    </View>
  );
}
