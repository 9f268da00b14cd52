import { type Persistor, persistStore } from 'redux-persist';
import { debugRegistry, setGlobalMe } from '@/utils/log/debug';
import { type AppStore, createAppStore } from './createAppStore';
import { createStoreListener } from './effects/createStoreListener';

type Started = {
  persistor: Persistor;
  /** Resolves once the stored state is in place, or has proved unreadable. Never rejects. */
  restored: Promise<void>;
};

let current: AppStore | undefined;
let started: Started | undefined;

/** Makes `store` the one that `getStore` gives. Tests begin with a fresh one this way. */
export function setStore(store: AppStore): AppStore {
  started?.persistor.pause();
  started = undefined;
  current = store;
  setGlobalMe(store, 'store');
  debugRegistry.state = store.getState;
  return store;
}

/** The app's store, for code outside components. Ask at the moment of use, not at import. */
export const getStore = (): AppStore => current ?? setStore(createAppStore());

function start(store: AppStore): Started {
  const persistor = persistStore(store);
  const restored = new Promise<void>((resolve) => {
    persistor.subscribe(() => persistor.getState().bootstrapped && resolve());
  });
  // Subscribed last, so that the restored state is the listener's first snapshot and not a change.
  store.subscribe(createStoreListener(store));
  return { persistor, restored };
}

/** Begins to restore and persist the state and to act on its changes. Later calls give the same handles. */
export function startStore(): Started {
  const store = getStore();
  started ??= start(store);
  return started;
}
