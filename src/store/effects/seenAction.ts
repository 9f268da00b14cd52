import type { StoreAction } from '@/store/action';
import type { STORE_REHYDRATE } from '@/store/baseActionTypes';
import type { RootState } from '@/store/rootReducer';

/** It carries nothing on a first start, or when the stored state could not be read. */
type Rehydration = { type: typeof STORE_REHYDRATE; payload: Partial<RootState> | undefined };

/** What side effects switch over: the reducers' actions, and the arrival of the stored state. */
export type SeenAction = StoreAction | Rehydration;
