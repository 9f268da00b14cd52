import { isRecord } from '@/utils/data/typeTests';

/*
 * What is left of navigating through the store. No navigator is attached to it, so it has no
 * action types and knows no route. For the screen on show, ask `getCurrentScreenName`.
 */
const NAVIGATE: Partial<Record<'INIT' | 'TO_ROUTE' | 'BACK' | 'POP' | 'POP_TO_TOP' | 'TO_TAB', string>> = {};

export const getActionName = (action: unknown) =>
  String(isRecord(action) && action.type ? action.type : action);

export const actionIsNav = (action: unknown) => Object.values(NAVIGATE).includes(getActionName(action));
export const actionIsBack = (action: unknown) =>
  [NAVIGATE.BACK, NAVIGATE.POP].includes(getActionName(action));
export const actionIsNavInit = (action: unknown) => getActionName(action) === NAVIGATE.INIT;

export const BaseNavigationService = {
  getRouteName: (): string | undefined => undefined,
  getParam: (_name: string, _fallback?: unknown): unknown => undefined,
  getParams: (): Record<string, unknown> | undefined => undefined,
};
