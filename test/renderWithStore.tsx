import { render } from '@testing-library/react-native';
import { toMerged } from 'es-toolkit';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { type AppStore, createAppStore } from '@/store/createAppStore';
import { createInitialState, type RootState } from '@/store/rootReducer';
import { setStore } from '@/store/store';

type Overrides<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { [Key in keyof T]?: Overrides<T[Key]> }
    : T;

export type TestState = Overrides<RootState>;

/** A fresh, real store that `getStore` gives too. It persists nothing until `startStore` is called. */
export const createTestStore = (state: TestState = {}): AppStore =>
  setStore(createAppStore(toMerged(createInitialState(), state) as RootState));

/** The `wrapper` option of `render` and `renderHook`. */
export function storeWrapper(store: AppStore) {
  return ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
}

export function renderWithStore(element: ReactElement, state?: TestState) {
  const store = createTestStore(state);
  return { store, ...render(element, { wrapper: storeWrapper(store) }) };
}
