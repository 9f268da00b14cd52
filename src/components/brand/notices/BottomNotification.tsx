import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import type { IconSpec } from '@/styles/icons/types';
import { palette } from '@/styles/palette';
import { icos, vh } from '@/styles/units';
import { setGlobalMe } from '@/utils/debug';
import { strToTime } from '@/utils/durations';

export type BottomNotificationProps = {
  info?: string;
  /** A text names an SVG icon. */
  icon?: string | IconSpec;
  type?: 'success' | 'error' | (string & {});
  visible?: boolean;
  /** When the notice was raised. A new value shows the same text again. */
  tm?: number;
  /** Milliseconds, or a duration such as "3s". */
  duration?: number | string;
  animationDuration?: number;
};

const HIDDEN_SHIFT = vh(50);
const MAKE_WAY_DURATION = 150;
const BACKGROUNDS: Record<string, string> = { success: palette.success, error: palette.error };
const look = css.notification;

/** A bar that slides up from the bottom of its parent and hides by itself. */
export function BottomNotification({
  info = '',
  icon,
  type = '',
  visible = false,
  tm,
  duration = '8s',
  animationDuration = 600,
}: BottomNotificationProps) {
  const notice = visible ? JSON.stringify([info, icon, type, tm]) : null;
  const [dismissed, setDismissed] = useState<string | null>(null);
  if (dismissed && dismissed !== notice) setDismissed(null);
  const shown = notice === dismissed ? null : notice;

  const shift = useSharedValue(HIDDEN_SHIFT);
  const slide = useAnimatedStyle(() => ({
    opacity: shift.get() < HIDDEN_SHIFT ? 1 : 0,
    transform: [{ translateY: shift.get() }],
  }));

  useEffect(() => {
    const move = withTiming(shown ? 0 : HIDDEN_SHIFT, { duration: animationDuration });
    const replacesAnother = shown && shift.get() < HIDDEN_SHIFT;
    shift.set(
      replacesAnother ? withSequence(withTiming(HIDDEN_SHIFT, { duration: MAKE_WAY_DURATION }), move) : move,
    );
  }, [shown, shift, animationDuration]);

  useEffect(() => {
    const hide = () => setDismissed(shown);
    setGlobalMe({ shown, hide }, 'bot');
    const delay = typeof duration === 'number' ? duration : strToTime(duration);
    if (!shown || Number.isNaN(delay)) return;
    const timer = setTimeout(hide, delay);
    return () => clearTimeout(timer);
  }, [shown, duration]);

  const { color } = look.content;
  const backgroundColor = BACKGROUNDS[type] ?? look.wrapper.backgroundColor;
  return (
    <View aria-hidden={!shown} style={[styles.stage, shown ? styles.touchable : styles.untouchable]}>
      <Animated.View role="alert" style={[look.wrapper, look.bottom, { backgroundColor }, slide]}>
        {icon ? (
          <View style={styles.icon}>
            <Icon
              icon={{ size: icos.normal, ...(typeof icon === 'string' ? { type: 'svg', name: icon } : icon) }}
              color={color}
            />
          </View>
        ) : null}
        <OstrelText p3 left style={[look.content, styles.text]}>
          {info}
        </OstrelText>
        <Icon
          icon={{ name: 'search-delete-prompt', size: icos.smaller }}
          color={color}
          aria-label={_('actions.close')}
          onPress={() => setDismissed(shown)}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { ...fill, overflow: 'hidden' },
  touchable: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  icon: { minWidth: look.icon.minWidth, alignItems: 'flex-start' },
  text: { flex: 1 },
});
