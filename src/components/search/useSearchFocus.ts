import { useCallback, useEffect } from 'react';
import { useComponentId } from '@/navigation/hooks';
import { switchHeader } from '@/navigation/setup/topBar';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { searchActions } from '@/store/search/actions';

/** The app-wide flag of a focused search bar. The screen's top bar makes way while it is set. */
export function useSearchFocus(componentId?: string) {
  const store = useAppStore();
  const ownId = useComponentId();
  const screenId = componentId ?? ownId;
  const isFocused = useAppSelector((state) => state.main.search_is_focused);

  const setFocused = useCallback(
    (focused: boolean) => {
      if (focused === store.getState().main.search_is_focused) return;
      store.dispatch(searchActions.setSearchFocused(focused));
      if (screenId) switchHeader(!focused, screenId);
    },
    [store, screenId],
  );
  useEffect(() => () => setFocused(false), [setFocused]);

  return { isFocused, setFocused };
}
