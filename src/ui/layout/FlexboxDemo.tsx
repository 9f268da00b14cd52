/*
 * Shows word boxes in nested grids, with a button that exchanges rows and columns. A single flag
 * picks the component for the outer and the inner grids, so all levels turn together. The inner
 * grid's `flex={2}` is read by the grid around it, against 1 for the word beside it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { css } from '@/styles/css';
import { centered } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { Cols, Rows } from './GridRow';

function Word({ children }: { children: string }) {
  return (
    <View style={[css.flex1, centered, { margin: 2, backgroundColor: colors.light }]}>
      <Text translated>{children}</Text>
    </View>
  );
}

/** Rows and columns nested three deep, for developers. */
export function FlexboxDemo() {
  const [isSwapped, setSwapped] = useState(false);
  // The swap changes the component type at each place, so React mounts the grids anew instead of
  // updating them.
  const [Outer, Inner] = isSwapped ? [Cols, Rows] : [Rows, Cols];
  return (
    <View style={css.flex1}>
      <Button
        translated
        title={isSwapped ? 'Switch to ROWS' : 'Switch to COLUMNS'}
        onPress={() => setSwapped(!isSwapped)}
      />
      <Outer style={css.flex1}>
        <Word>Lorem</Word>
        <Inner flex={2}>
          <Word>ipsum</Word>
          <Outer>
            <Word>dolor</Word>
            <Word>sit</Word>
          </Outer>
        </Inner>
      </Outer>
    </View>
  );
}
