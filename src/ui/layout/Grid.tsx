import { chunk } from 'es-toolkit';
import { Children, createElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Cols, Rows } from './GridRow';

type Props = {
  /** Cells in a row. */
  w: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function Grid({ w, style, children }: Props) {
  // Rows and cells are known by their place alone, so they go in as arguments and need no keys.
  const rows = chunk(Children.toArray(children), w).map((cells) =>
    createElement(Cols, null, ...cells.map((cell) => createElement(View, null, cell))),
  );
  return createElement(Rows, { style }, ...rows);
}
