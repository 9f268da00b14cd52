/*
 * Lists the haptic patterns as buttons, so that each can be felt on a device. The names do double
 * duty: one string is the title, the React key and the argument of `playHaptic`. The patterns
 * offered depend on the platform, and the presets follow in a group of their own.
 */
import { useEffect } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { Caption, Column } from '@/dev/catalogue/parts';
import { type HapticPreset, playHaptic } from '@/platform/haptics/playHaptic';
import type { HapticPattern } from '@/platform/haptics/types';
import { os } from '@/platform/os/os';
import { setGlobalMe } from '@/utils/log/debug';

const EVERYWHERE: HapticPattern[] = [
  'selection',
  'impactLight',
  'impactMedium',
  'impactHeavy',
  'notificationSuccess',
  'notificationWarning',
  'notificationError',
];
/**
 * Added to the shared seven on Android alone, which makes sixteen buttons there. A name must not
 * stand in both lists, because they are joined into one array and would give equal keys.
 */
const ON_ANDROID: HapticPattern[] = [
  'clockTick',
  'contextClick',
  'keyboardPress',
  'keyboardRelease',
  'keyboardTap',
  'longPress',
  'textHandleMove',
  'virtualKey',
  'virtualKeyRelease',
];
const PRESETS: HapticPreset[] = ['ultraLight', 'light', 'medium', 'heavy', 'success'];

const buttonFor = (kind: HapticPattern | HapticPreset) => (
  <OstrelButton
    key={kind}
    title={kind}
    translated
    upper={false}
    variant="light"
    fullWidth
    onPress={() => playHaptic(kind)}
  />
);

export function DemoHaptics() {
  // The empty dependency list ties this call to mounting, so later renders do not repeat it.
  useEffect(() => setGlobalMe(playHaptic, 'haptic', false), []);
  return (
    <Column>
      <OstrelTextDivider
        label={`All possible for ${os.isAndroid ? 'Android' : 'iOS'}:`}
        translated
        bold
        upper={false}
      />
      {[...EVERYWHERE, ...(os.isAndroid ? ON_ANDROID : [])].map(buttonFor)}
      <Caption>Named from playHaptic</Caption>
      {PRESETS.map(buttonFor)}
    </Column>
  );
}
