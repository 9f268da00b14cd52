import { uniq } from 'es-toolkit';
import type { IconSpec } from '@/styles/icons/types';

export type Side = 'left' | 'right';
export type ColorRole = 'delete' | 'primary' | 'secondary' | 'default';

export type SwipeAction = {
  text: string;
  icon?: IconSpec;
  bg?: string;
  type?: string;
  /** A press hides the row's content at once and blocks further presses for a while. */
  removable?: boolean;
  /** The row is not reset after the press. */
  stable?: boolean;
};

/** One side's list, or the lists by side. Actions under other keys appear only in the "more" sheet. */
export type SwipeActions = SwipeAction[] | Partial<Record<string, SwipeAction[]>>;

/** An action and its position in the list that the caller gave it in. */
export type ListedAction = { action: SwipeAction; index: number };

export type SideLayout = {
  /** What a full swipe performs. */
  first: ListedAction;
  buttons: ListedAction[];
  /** What the "more" sheet lists; empty when every action has a button. */
  more: ListedAction[];
};

type Options = { direction: Side; reversed: boolean; maxActions: number };

const isSide = (key: string): key is Side => key === 'left' || key === 'right';

export function colorRole(type = ''): ColorRole {
  if (['delete', 'remove', 'danger', 'error', 'red'].includes(type)) return 'delete';
  if (['primary', 'main', 'blue'].includes(type)) return 'primary';
  return type === 'secondary' ? type : 'default';
}

/** Actions of other keys are numbered on from the side's own. */
export function layOutSide(actions: SwipeActions, side: Side, options: Options): SideLayout | undefined {
  const lists = Array.isArray(actions) ? { [options.direction]: actions } : actions;
  const own = (lists[side] ?? []).map((action, index) => ({ action, index }));
  const [first] = own;
  if (!first) return undefined;

  const shown = options.reversed ? [...own].reverse() : own;
  if (shown.length <= options.maxActions) return { first, buttons: shown, more: [] };

  const others = Object.entries(lists)
    .flatMap(([key, list = []]) => (isSide(key) ? [] : list))
    .map((action, index) => ({ action, index: own.length + index }));
  const room = Math.max(options.maxActions - 1, 0);
  return { first, buttons: shown.slice(0, room), more: [...shown.slice(room), ...others] };
}

export const hintSides = (actions: SwipeActions, direction: Side) =>
  uniq([...Object.keys(actions).filter(isSide), direction]);
