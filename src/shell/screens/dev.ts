import type { AnyScreenDeclaration, ScreenTable } from './types';

export const devScreens = {} satisfies ScreenTable;

/** Registered on developers' devices alone. */
export const devOnlyScreens: { test_payments?: AnyScreenDeclaration } = {};
