import { type ReactNode, useSyncExternalStore } from 'react';
import { Provider } from 'react-redux';
import { getStore, startStore } from '@/store/store';

/** Provides the store, and draws nothing until the stored state is in it. */
export function StoreGate({ children }: { children: ReactNode }) {
  const { persistor } = startStore();
  const isRestored = useSyncExternalStore(persistor.subscribe, () => persistor.getState().bootstrapped);
  return <Provider store={getStore()}>{isRestored && children}</Provider>;
}
