/*
 * Holds the id of the row last swiped, shows it below the rows, and redraws the rows only when it
 * changes.
 */
import { noop } from 'es-toolkit';
import { type PropsWithChildren, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { View } from '@/ui/layout/View';
import { Translated } from '@/ui/text/presets';
import type { Id } from '@/utils/data/ids';

/**
 * Rows report through this handle; just `onSwipeStart` has an effect.
 */
export type ItemsContainerHandle = {
  onSwipeStart(id: Id): void;
  onPress(id: Id, ...pressArguments: unknown[]): void;
};

type Props = PropsWithChildren<{ ref?: Ref<ItemsContainerHandle> }>;

/** Remembers which row is the current one. Its rows are drawn anew only when that changes. */
export function ItemsContainer({ ref, children }: Props) {
  const [current, setCurrent] = useState<Id>();
  const [drawn, setDrawn] = useState<{ rows: ReactNode; current?: Id }>({ rows: children });
  // Setting state while rendering makes React render again at once, and the condition ends that
  // after one round. New children wait until the current row changes.
  if (drawn.current !== current) setDrawn({ rows: children, current });

  // `setCurrent` keeps its identity, so the handle can be built once.
  useImperativeHandle(ref, () => ({ onSwipeStart: setCurrent, onPress: noop }), []);

  return (
    <View>
      {drawn.rows}
      <Translated>{`Current: ${current ?? ''}`}</Translated>
    </View>
  );
}

export const InteractiveList = ItemsContainer;
