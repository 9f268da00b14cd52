/*
 * Works out the styles shared by the grid rows and `Flexy`: one function for the container, one
 * for a cell. The direction decides which flex property each edge flag sets.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { css } from '@/styles/css';

/** "row" is a stack of rows, one below the other; "col" is columns side by side. */
export type GridDirection = 'row' | 'col';

export type CellOptions = {
  dir?: GridDirection;
  flex?: number;
  top?: boolean;
  bottom?: boolean;
  left?: boolean;
  right?: boolean;
  /** Lets the content overflow. */
  notHidden?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const grid = css.flex_new;

export const gridStyle = (dir: GridDirection) => [grid.common, dir === 'row' ? grid.rows : grid.cols];

/**
 * With both flags set, the end wins.
 */
function alignment(start?: boolean, end?: boolean): 'flex-start' | 'flex-end' | undefined {
  if (end) return 'flex-end';
  return start ? 'flex-start' : undefined;
}

export function cellStyle(
  dir: GridDirection,
  { flex, top, bottom, left, right, notHidden }: CellOptions,
): ViewStyle {
  const vertical = alignment(top, bottom);
  const horizontal = alignment(left, right);
  // For "row", `bottom` becomes `justifyContent: 'flex-end'`; for "col" it becomes `alignItems:
  // 'flex-end'`. `left` and `right` take the other property.
  const [main, cross] = dir === 'row' ? [vertical, horizontal] : [horizontal, vertical];
  // Later entries win, so the flags override the shared cell styles. A `flex` that is missing, 0
  // or not a number becomes 1.
  return {
    ...grid.item.common,
    ...grid.item[dir],
    flex: Number(flex) || 1,
    ...(main && { justifyContent: main }),
    ...(cross && { alignItems: cross }),
    ...(notHidden && { overflow: 'visible' }),
  };
}
