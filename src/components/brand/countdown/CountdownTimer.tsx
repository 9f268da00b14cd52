/*
 * Splits one remaining time, in milliseconds, into a tile for each requested unit, so the tiles of
 * one drawing agree.
 */
import { View } from 'react-native';
import { css } from '@/styles/css';
import { CountdownTile, type TileLook } from './CountdownTile';
import { partOf, type TimeUnit } from './timeLeft';

type Props = TileLook & { units: readonly TimeUnit[]; left: number; previous?: number };

/**
 * While `previous` is undefined a tile gets no earlier value, which differs from an earlier 0.
 */
export function CountdownTimer({ units, left, previous, ...look }: Props) {
  return (
    <View style={css.countdown.inner}>
      {units.map((unit) => (
        <CountdownTile
          key={unit}
          label={`countdown.${unit}`}
          value={partOf(left, unit)}
          prevValue={previous === undefined ? undefined : partOf(previous, unit)}
          {...look}
        />
      ))}
    </View>
  );
}
