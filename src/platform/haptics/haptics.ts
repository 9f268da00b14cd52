/*
 * Records each triggered pattern in order and plays nothing.
 */
import type { HapticPattern, Haptics } from './types';

export const playedHaptics: HapticPattern[] = [];

export const haptics: Haptics = { trigger: (pattern) => void playedHaptics.push(pattern) };
