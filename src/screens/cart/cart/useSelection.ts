/*
 * Holds whether the cart is in editing mode and which ids are chosen in it, kept as strings.
 * Leaving the mode through `switchEditing(false)` or `cancelEditing` also empties the choice.
 */
import { xor } from 'es-toolkit';
import { useState } from 'react';
import type { Id } from '@/utils/data/ids';

/** The editing mode and the lines chosen in it. */
export function useSelection() {
  const [editing, setEditing] = useState(false);
  const [selectedItems, setSelectedItems] = useState<string[]>([]);

  function switchEditing(on: boolean) {
    setEditing(on);
    if (!on) setSelectedItems([]);
  }

  return {
    editing,
    selectedItems,
    setSelectedItems,
    switchEditing,
    cancelEditing: () => switchEditing(false),
    // The id is toggled: with ['5', '7'] chosen, 5 gives ['7'], and 5 again gives ['7', '5'].
    switchSelected: (id: Id) => setSelectedItems((now) => xor(now, [String(id)])),
  };
}
