import type { PropsWithChildren, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { Side } from './actions';
import { BTN_WIDTH, WIDTH } from './constants';

export type Panel = {
  /** From the row's edge inwards. */
  buttons: ReactElement[];
  /** Fills the gap between the buttons and a row that was dragged beyond them. */
  fill: string;
};

type Props = Panel & { side: Side; offset: SharedValue<number>; armed: boolean };

type SlotProps = PropsWithChildren<{
  side: Side;
  offset: SharedValue<number>;
  /** How much of the uncovered width lies between the row's edge and this button's inner edge. */
  share: number;
  limit: number;
  zIndex: number;
}>;

function Slot({ side, offset, share, limit, zIndex, children }: SlotProps) {
  const motion = useAnimatedStyle(() => {
    const sign = side === 'left' ? 1 : -1;
    const shown = Math.min(Math.max(sign * offset.get(), 0) * share, limit);
    return { transform: [{ translateX: sign * shown }] };
  });
  return <Animated.View style={[styles.slot, { [side]: -WIDTH, zIndex }, motion]}>{children}</Animated.View>;
}

/** The buttons of one side, fanning out from the row's edge as the content uncovers them. */
export function ActionPanel({ side, buttons, fill, offset, armed }: Props) {
  const count = buttons.length;
  return (
    <View style={styles.panel}>
      <Slot side={side} offset={offset} share={1} limit={WIDTH} zIndex={0}>
        <View style={[styles.panel, { backgroundColor: fill }]} />
      </Slot>
      {buttons.map((button, index) => (
        <Slot
          key={button.key}
          side={side}
          offset={offset}
          share={(index + 1) / count}
          limit={side === 'right' && index === count - 1 && !armed ? count * BTN_WIDTH : WIDTH}
          zIndex={count - index}
        >
          {button}
        </Slot>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', inset: 0, overflow: 'hidden' },
  slot: { position: 'absolute', top: 0, bottom: 0, width: WIDTH, pointerEvents: 'box-none' },
});
