/**
 * Names the patterns, the options and the one call that takes both. A pattern added here also
 * needs an entry in the native table, which is a `Record` over this union.
 */
export type HapticPattern =
  | 'selection'
  | 'clockTick'
  | 'contextClick'
  | 'keyboardPress'
  | 'keyboardRelease'
  | 'keyboardTap'
  | 'longPress'
  | 'textHandleMove'
  | 'virtualKey'
  | 'virtualKeyRelease'
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError';

export type HapticOptions = { enableVibrateFallback: boolean; ignoreAndroidSystemSettings: boolean };

export type Haptics = { trigger(pattern: HapticPattern, options: HapticOptions): void };
