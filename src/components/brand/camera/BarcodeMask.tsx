/*
 * Dims everything around a clear window by laying out four shaded areas instead of cutting a hole:
 * one above, one below and one on each side. The areas share the leftover space equally, which
 * centres the window. In a parent 400 high, a window of 200 leaves 100 above and 100 below.
 */
import { type DimensionValue, View } from 'react-native';
import { centered, fill, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';

const LINE = 3;
/**
 * Each mark is a small square with borders on its two outer sides only, which draws an L in that
 * corner.
 */
const CORNERS = {
  topLeft: { top: 0, left: 0, borderTopWidth: LINE, borderLeftWidth: LINE },
  topRight: { top: 0, right: 0, borderTopWidth: LINE, borderRightWidth: LINE },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: LINE, borderLeftWidth: LINE },
  bottomRight: { bottom: 0, right: 0, borderBottomWidth: LINE, borderRightWidth: LINE },
};
const shade = { flex: 1, alignSelf: 'stretch', backgroundColor: alphaColor(palette.black, 0.6) } as const;

/** The viewfinder: dims its parent around a centred window. */
export function BarcodeMask({ width, height }: { width: DimensionValue; height: DimensionValue }) {
  // The mask covers its parent but takes no touches, so controls beneath it stay usable.
  return (
    <View style={[fill, centered, { pointerEvents: 'none' }]}>
      <View style={shade} />
      <View style={{ height, alignSelf: 'stretch', flexDirection: 'row' }}>
        <View style={shade} />
        <View style={{ width }}>
          {Object.entries(CORNERS).map(([name, corner]) => (
            <View
              key={name}
              style={[square(em(1.75)), { position: 'absolute', borderColor: palette.white }, corner]}
            />
          ))}
        </View>
        <View style={shade} />
      </View>
      <View style={shade} />
    </View>
  );
}
