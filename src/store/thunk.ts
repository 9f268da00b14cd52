import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

/** An asynchronous action; dispatching it gives its pending result. */
export type AppThunk<Result> = ThunkAction<Promise<Result>, RootState, undefined, UnknownAction>;

export type StoreAccess = { dispatch: AppDispatch; getState(): RootState };
