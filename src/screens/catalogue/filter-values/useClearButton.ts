/*
 * Shows or removes a clear button in the top bar and, on its press, sends the empty choice without
 * waiting for the pause.
 */
import { useEffect } from 'react';
import { useComponentId, useTopBarButton } from '@/navigation/hooks';
import { addRightButton } from '@/navigation/setup/topBar';
import type { HandOver } from './useHandOver';

const CLEAR_BUTTON = { id: 'clearSelection', text: 'actions.clear', upper: false };

/** Offers to clear the choice in the top bar while there is one. */
export function useClearButton(hasChoice: boolean, handOver: HandOver, onClear: () => void) {
  const componentId = useComponentId();
  useEffect(() => {
    addRightButton(hasChoice ? CLEAR_BUTTON : [], componentId);
  }, [hasChoice, componentId]);

  useTopBarButton(CLEAR_BUTTON.id, () => {
    onClear();
    // `flush` sends only what is pending, so the empty list has to be scheduled first.
    handOver.schedule([]);
    void handOver.flush();
  });
}
