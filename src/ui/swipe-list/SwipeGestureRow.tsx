/*
 * Moves a row sideways under the finger and uncovers the action panel of one side. The gesture
 * runs on the UI thread with shared values: `offset` places the row, `swipping` holds the chosen
 * side and `armed` tells whether letting go performs the action. Changes of state are sent to the
 * owner's callbacks on the React Native thread, and the owner answers with `isActionActivated` and
 * `isActionReleased`. A released row stays out until the owner calls `recenter`.
 */
import { type PropsWithChildren, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { cancelPress } from '@/platform/cancelPress/cancelPress';
import { ActionPanel, type Panel } from './ActionPanel';
import type { Side } from './actions';
import { ACTION_DISTANCE, BTN_WIDTH, WIDTH } from './constants';

export type SwipeableProps = {
  /**
   * On by default: the row can be dragged past its buttons. Off, it stops at their total width.
   */
  overshootLeft?: boolean;
  overshootRight?: boolean;
  /** The side opens, but no swipe arms it. */
  dontReleaseLeft?: boolean;
  dontReleaseRight?: boolean;
};

export type SwipeGestureRowHandle = {
  /** Nudges the row aside and back, unless it is being swiped or stands open. */
  showHelper(side: Side, duration: number): void;
  /**
   * Also clears the armed state and the side, so the next swipe starts afresh.
   */
  recenter(): void;
};

type Props = PropsWithChildren<SwipeableProps> & {
  ref?: Ref<SwipeGestureRowHandle>;
  panels: Partial<Record<Side, Panel>>;
  isActionActivated: boolean;
  /**
   * Switches the gesture off, so a row whose action is under way cannot be dragged.
   */
  isActionReleased: boolean;
  style: StyleProp<ViewStyle>;
  onSwipeStart: () => void;
  /** The swipe ended without an armed action. */
  onSwipeEnd: () => void;
  onActionActivate: (side: Side) => void;
  /**
   * Called when the row is dragged back below the action distance, and when an armed gesture is
   * cut off.
   */
  onActionDeactivate: () => void;
  onActionRelease: (side: Side) => void;
};

/**
 * Clamping matters at 0: a spring that swung past it would change the sign of the offset and
 * uncover the opposite side.
 */
const SPRING = { duration: 250, dampingRatio: 1, overshootClamping: true };
/** How many seconds of its speed a released row is credited with. */
const TOSS = 0.05;

/**
 * Without buttons both `width` and `reach` are 0, so the row cannot move to that side.
 */
function rulesOf(panel: Panel | undefined, overshoot = true, dontRelease = false) {
  const width = (panel?.buttons.length ?? 0) * BTN_WIDTH;
  return { width, reach: width && overshoot ? WIDTH : width, arms: !dontRelease };
}

/** Follows the finger on the UI thread and tells the row when a side is armed, disarmed or released. */
export function SwipeGestureRow({ ref, panels, style, children, ...props }: Props) {
  const { onSwipeStart, onSwipeEnd, onActionActivate, onActionDeactivate, onActionRelease } = props;
  const rules = {
    left: rulesOf(panels.left, props.overshootLeft, props.dontReleaseLeft),
    right: rulesOf(panels.right, props.overshootRight, props.dontReleaseRight),
  };
  // Positive when the row is shifted right and the left panel shows, negative for the right panel.
  const offset = useSharedValue(0);
  const start = useSharedValue(0);
  // A shared value, so the gesture can compare it at once without waiting for a render.
  const armed = useSharedValue(false);
  /** Set by a swipe's first movement and kept until the row is closed. */
  const swipping = useSharedValue<Side | null>(null);
  // Changes just when the offset leaves 0, returns to it or switches sign, so dragging does not
  // render the row on every frame.
  const [uncovered, setUncovered] = useState<Side | null>(null);

  useAnimatedReaction(
    (): Side | null => (offset.get() === 0 ? null : offset.get() > 0 ? 'left' : 'right'),
    (side, before) => side !== before && scheduleOnRN(setUncovered, side),
  );

  useImperativeHandle(ref, () => ({
    showHelper(side, duration) {
      if (swipping.get()) return;
      // A duration of 600 moves the row by half a button in 300 ms, holds it for 300 ms and then
      // springs back.
      const nudge = withTiming(((side === 'left' ? 1 : -1) * BTN_WIDTH) / 2, { duration: duration / 2 });
      offset.set(withSequence(nudge, withDelay(duration / 2, withSpring(0, SPRING))));
    },
    recenter() {
      // If this stayed true, the next swipe past the action distance would see no change and
      // `onActionActivate` would not run.
      armed.set(false);
      swipping.set(null);
      offset.set(withSpring(0, SPRING));
    },
  }));

  // A sideways move of 10 starts the swipe, while 12 up or down gives it up, which leaves vertical
  // scrolling to the list.
  const pan = Gesture.Pan()
    .enabled(!props.isActionReleased)
    .activeOffsetX([-10, 10])
    .failOffsetY([-12, 12])
    .onStart(() => {
      // On an open row the swipe continues from where the row stands.
      start.set(offset.get());
      scheduleOnRN(onSwipeStart);
    })
    .onUpdate(({ translationX }) => {
      // The side is fixed by the first movement, so dragging back past the start stops at 0 and
      // does not open the opposite side.
      if (!swipping.get() && translationX !== 0) swipping.set(translationX > 0 ? 'left' : 'right');
      const side = swipping.get();
      if (!side) return;
      const sign = side === 'left' ? 1 : -1;
      // On the right side, a start of -75 and a translation of -20 give 95 travelled; a
      // translation of 100 gives -25, which is raised to 0.
      const travelled = Math.min(Math.max(sign * (start.get() + translationX), 0), rules[side].reach);
      offset.set(sign * travelled);

      const isArmed = rules[side].arms && travelled >= ACTION_DISTANCE;
      // The callbacks run when the threshold is crossed, not on every movement.
      if (isArmed === armed.get()) return;
      armed.set(isArmed);
      if (isArmed) scheduleOnRN(onActionActivate, side);
      else scheduleOnRN(onActionDeactivate);
    })
    .onEnd(({ velocityX }, lifted) => {
      scheduleOnRN(cancelPress);
      const side = swipping.get();
      const sign = side === 'left' ? 1 : -1;
      // `lifted` is false when the gesture was cancelled; an armed row is then disarmed below and
      // its action is not released.
      if (side && armed.get() && lifted) {
        offset.set(withSpring(sign * WIDTH, SPRING));
        return scheduleOnRN(onActionRelease, side);
      }
      if (armed.get()) scheduleOnRN(onActionDeactivate);
      armed.set(false);
      const width = side ? rules[side].width : 0;
      // For a width of 150, an offset of 60 with a speed of 500 counts as 60 + 25 = 85, which is
      // over 75, so the row opens. At rest at 60 it would close.
      const opens = width > 0 && sign * (offset.get() + velocityX * TOSS) > width / 2;
      // Frees the side for the next swipe; an open row keeps it.
      if (!opens) swipping.set(null);
      offset.set(withSpring(opens ? sign * width : 0, SPRING));
      scheduleOnRN(onSwipeEnd);
    });

  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  // Stands after the hooks, which have to run on every render, even for a row without panels.
  if (!panels.left && !panels.right) return <View style={style}>{children}</View>;
  const panel = uncovered && panels[uncovered];
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={style} collapsable={false}>
        <View>
          {panel && (
            <ActionPanel {...panel} side={uncovered} offset={offset} armed={props.isActionActivated} />
          )}
          <Animated.View style={motion}>{children}</Animated.View>
        </View>
      </View>
    </GestureDetector>
  );
}
