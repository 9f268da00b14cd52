/*
 * Plays haptics by a preset's name, by a raw pattern or through a member for each preset, all by
 * way of `play`.
 */
import { mapValues } from 'es-toolkit';
import { os } from '@/platform/os/os';
import { haptics } from './haptics';
import type { HapticOptions, HapticPattern } from './types';

const PRESETS = {
  ultraLight: os.isAndroid ? 'clockTick' : 'selection',
  light: 'impactLight',
  medium: 'impactMedium',
  heavy: 'impactHeavy',
  success: 'notificationSuccess',
} as const satisfies Record<string, HapticPattern>;

export type HapticPreset = keyof typeof PRESETS;

const DEFAULT_OPTIONS: HapticOptions = { enableVibrateFallback: true, ignoreAndroidSystemSettings: false };

/**
 * `Object.hasOwn` passes over inherited names such as `toString`.
 */
const isPreset = (kind: string): kind is HapticPreset => Object.hasOwn(PRESETS, kind);

function play(kind: HapticPreset | HapticPattern, options = DEFAULT_OPTIONS) {
  // `medium` goes out as `impactMedium`, while `longPress` is no preset and goes out as it is.
  haptics.trigger(isPreset(kind) ? PRESETS[kind] : kind, options);
}

/** Plays a preset or a pattern by name. Each preset is also a member: `playHaptic.medium()`. */
export const playHaptic = Object.assign(
  play,
  mapValues(PRESETS, (pattern) => () => play(pattern)),
);
