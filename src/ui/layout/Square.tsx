/*
 * Waits for the first layout event, then fixes both sides of the box to one length. A side of 0
 * means not measured yet.
 */
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { noFlex, square } from '@/styles/fragments';
import { View, type ViewProps } from './View';

/** Shrinks to a square at its first layout, and keeps that side. */
export function Square({ round, style, ...props }: Omit<ViewProps, 'onLayout'> & { round?: boolean }) {
  const [side, setSide] = useState(0);
  // A layout of 120 by 80 gives 80, and 120 by 0 gives 120. Once known, the side ignores later
  // layouts, including the one that its own resizing causes.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSide(
      (known) => known || Math.min(layout.width, layout.height) || Math.max(layout.width, layout.height),
    );

  return (
    <View
      {...props}
      onLayout={measure}
      style={[
        style,
        side > 0 && [square(side), noFlex, { alignSelf: 'center' }, round && { borderRadius: side }],
      ]}
    />
  );
}
