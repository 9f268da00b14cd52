import { configureStore, type Reducer, type Store } from '@reduxjs/toolkit';
import { appMiddleware } from './effects/appMiddleware';
import { createPersistedReducer } from './persistence/persistedReducer';
import type { RootState } from './rootReducer';
import type { AppDispatch } from './thunk';

export type AppStore = Omit<Store<RootState>, 'dispatch'> & { dispatch: AppDispatch };

/** Reads, writes and requests nothing: `startStore` does that. */
export function createAppStore(preloadedState?: RootState): AppStore {
  return configureStore({
    // The persistence layer's own `_persist` entry is no slice, and is kept out of the type.
    reducer: createPersistedReducer() as unknown as Reducer<RootState>,
    preloadedState,
    // Both checks walk the whole catalogue after every action.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(appMiddleware),
    devTools: false,
  });
}
