/*
 * Sends a screen's request through the store's dispatch on mount and hands back the data, a
 * failure flag and a retry that repeats the request. A second hook keeps the navigation bar's
 * title in step with loaded content.
 */
import { useEffect, useEffectEvent } from 'react';
import { useComponentId } from '@/navigation/hooks';
import { setTitle } from '@/navigation/setup/topBar';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/thunk';
import { useRequest } from '@/utils/react/useRequest';

export type ClubPage<Data> = { data?: Data; failed: boolean; retry: () => unknown };

/** Loads a screen's content when it opens; the club keeps nothing in the store. */
export function useClubPage<Data>(debugName: string, request: AppThunk<Data>): ClubPage<Data> {
  const dispatch = useAppDispatch();
  const { data, error, run } = useRequest<Data>();
  const page = { data, failed: error !== undefined, retry: () => run(() => dispatch(request)) };
  // The effect event lets the effect run once, on mount, and still call the current `retry`. With
  // `request` as a dependency, a thunk built during render would load again after each render.
  const loadScreen = useEffectEvent(page.retry);
  useEffect(() => void loadScreen(), []);
  useDebugName(debugName, page);
  return page;
}

export function useTitle(title: string | undefined) {
  const componentId = useComponentId();
  useEffect(() => {
    // While the title is undefined or empty, the bar keeps what it has.
    if (title) setTitle(title, componentId);
  }, [title, componentId]);
}
