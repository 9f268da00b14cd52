/*
 * Reuses the simulated app state, with a launch that carries no link.
 */
import { simulatedAppState } from './simulated';
import type { AppState } from './types';

export const appState: AppState = { ...simulatedAppState, getLaunchUrl: async () => null };
