import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppStore } from './createAppStore';
import type { RootState } from './rootReducer';
import type { AppDispatch } from './thunk';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

/** For handlers that read the state when they run, without redrawing on its changes. */
export const useAppStore = useStore.withTypes<AppStore>();
