/*
 * Keeps the state of one row from arming to reset. `release` stores the side, and an effect
 * performs its first action after `FINISH_MS`; a tap calls `perform` directly. Each performed
 * action starts a wait of `PENDING_MS`, after which the content returns and the row resets unless
 * the action was stable.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { setGlobalMe } from '@/utils/log/debug';
import type { ListedAction, Side } from './actions';
import { ACTION_TYPES } from './constants';
import type { SwipeGestureRowHandle } from './SwipeGestureRow';

export type OnActionPress = (index: number, type: typeof ACTION_TYPES.PRESSED, side?: Side) => void;

const FINISH_MS = 100;
const PENDING_MS = 8000;

/** What a row goes through once an action is armed or pressed, up to its reset. */
export function useSwipeActions(row: RefObject<SwipeGestureRowHandle | null>, onPress: OnActionPress) {
  const [armed, setArmed] = useState<Side>();
  const [released, setReleased] = useState<{ side: Side; first: ListedAction }>();
  const [pressed, setPressed] = useState<{ stable?: boolean }>();
  const [removed, setRemoved] = useState(false);
  // A ref, because a second press may come before the next render and must already see the block.
  const pending = useRef(false);

  function resetState() {
    if (pending.current) return;
    setArmed(undefined);
    setReleased(undefined);
    row.current?.recenter();
  }

  function perform({ action, index }: ListedAction, side?: Side) {
    if (pending.current) return setGlobalMe(row.current, 'pending_swipe');
    pending.current = Boolean(action.removable);
    setRemoved(pending.current);
    // A new object each time, so that a further press restarts the wait even if `stable` is
    // unchanged.
    setPressed({ stable: action.stable });
    onPress(index, ACTION_TYPES.PRESSED, side);
  }

  const complete = useEffectEvent(perform);
  useEffect(() => {
    if (!released) return;
    const timer = setTimeout(() => complete(released.first, released.side), FINISH_MS);
    return () => clearTimeout(timer);
  }, [released]);

  const endPending = useEffectEvent(() => {
    // Must come before `resetState`, which does nothing while this is set.
    pending.current = false;
    setRemoved(false);
    if (!pressed?.stable) resetState();
  });
  useEffect(() => {
    if (!pressed) return;
    const timer = setTimeout(() => endPending(), PENDING_MS);
    return () => clearTimeout(timer);
  }, [pressed]);

  return {
    armed,
    released: released?.side,
    removed,
    perform,
    resetState,
    arm(side: Side) {
      playHaptic.light();
      setArmed(side);
    },
    disarm() {
      playHaptic.ultraLight();
      setArmed(undefined);
    },
    release: (side: Side, first: ListedAction) => setReleased({ side, first }),
  };
}
