import { useEffect, useState } from 'react';

type Layout = 'opened' | 'collapsed';

const SWITCH_MS = 1000;

export function useCardLayout() {
  const [chosen, setChosen] = useState<Layout>();
  const [settled, setSettled] = useState<Layout>();
  const layout = chosen ?? 'collapsed';

  useEffect(() => {
    if (!chosen) return;
    const timer = setTimeout(() => setSettled(chosen), SWITCH_MS);
    return () => clearTimeout(timer);
  }, [chosen]);

  return {
    layout,
    /** The cards are still folding or unfolding. */
    switching: chosen !== settled,
    switchLayout: (next: Layout) => next !== layout && setChosen(next),
    /** Until the shopper chooses a layout, the first card alone is open. */
    isCardOpen: (index: number) => (chosen ? chosen === 'opened' : index === 0),
  };
}

export type CardLayout = ReturnType<typeof useCardLayout>;
