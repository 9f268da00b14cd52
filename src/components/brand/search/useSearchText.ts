import { debounce } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/utils/react/hooks';

export type SearchState = { q: string; searching: boolean };

/** The text of a search field, and the rules by which its owner hears of it. */
export function useSearchText(onStateChange: ((state: SearchState) => void) | undefined, quietTime: number) {
  const [q, setQ] = useState('');
  const state = useRef<SearchState>({ q, searching: false });
  const listener = useLatest(onStateChange);
  const [notify] = useState(() => debounce(() => listener.current?.(state.current), quietTime));

  useEffect(() => notify.cancel, [notify]);

  function set(change: Partial<SearchState>) {
    state.current = { ...state.current, ...change };
    setQ(state.current.q);
  }

  return {
    q,
    /** Changes the state without telling the owner. */
    set,
    store(text: string) {
      set({ q: text, searching: text !== '' });
      notify();
    },
    clear() {
      set({ q: '' });
      notify();
      notify.flush();
    },
    /** Ends the search, dropping what the owner has not heard yet, and answers the text. */
    end() {
      notify.cancel();
      set({ searching: false });
      return state.current.q;
    },
  };
}
