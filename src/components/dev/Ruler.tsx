/*
 * Lays tick marks over the top and left edges of its parent. Ruler picks the bands, and Band draws
 * one, swapping width and height for the other direction. Naming neither direction, or both, shows
 * both bands.
 */
import { range } from 'es-toolkit';
import { View } from 'react-native';
import { isDevMode } from '@/runtime/devMode';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

type Props = { horizontal?: boolean; vertical?: boolean; color?: string };

const TICK = 0.6;
/**
 * Touches pass through to whatever lies under the band.
 */
const BAND = { position: 'absolute', top: 0, left: 0, zIndex: 998_001, pointerEvents: 'none' } as const;

function Band({ across, color }: { across: boolean; color: string }) {
  const shape = across
    ? ({ width: '100%', height: em(), backgroundColor: 'rgba(0,128,0,0.2)' } as const)
    : ({ height: '100%', width: em(), backgroundColor: 'rgba(0,0,255,0.2)' } as const);
  // The end of `range` is exclusive, so 101 lets the mark at 100 in.
  return (
    <View style={[BAND, shape]}>
      {range(0, 101, 5).map((percent) => {
        // Tens get the longer tick: 20 leaves no remainder and gives em(1.25), 25 gives em(0.75).
        const length = em(percent % 10 ? 0.75 : 1.25);
        // The negative margin of half a tick centres it on its percentage.
        const place = across
          ? ({ left: `${percent}%`, marginLeft: -TICK / 2, width: TICK, height: length } as const)
          : ({ top: `${percent}%`, marginTop: -TICK / 2, height: TICK, width: length } as const);
        return (
          <View
            key={percent}
            style={[{ position: 'absolute', opacity: 0.5, backgroundColor: color }, place]}
          />
        );
      })}
    </View>
  );
}

/** Per-cent marks along the top and the left edge, in developer mode. */
export function Ruler({ horizontal, vertical, color = palette.red }: Props) {
  if (!isDevMode()) return null;
  return (
    <>
      {(horizontal || !vertical) && <Band across color={color} />}
      {(vertical || !horizontal) && <Band across={false} color={color} />}
    </>
  );
}
