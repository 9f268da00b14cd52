/*
 * Shows a notice at the bottom of its parent and hides it when its time is up or the close icon is
 * pressed. The props that make up a notice are bundled into one object, and `useShownNotice`
 * remembers which object was hidden instead of a plain yes or no. A changed notice is another
 * object, so it shows without any reset. The notice that counts as shown drives both the slide and
 * the touch handling.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { outOfReach } from '@/platform/os/outOfReach';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import type { IconSpec } from '@/styles/icons/types';
import { palette } from '@/styles/palette';
import { icos } from '@/styles/units';
import { useStableValue } from '@/utils/react/hooks';
import { strToTime } from '@/utils/time/durations';
import { useSlideUp } from './useSlideUp';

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

const BACKGROUNDS: Record<string, string> = { success: palette.success, error: palette.error };
const look = css.notification;

/** A visible notice is shown until it is hidden or its time is up. The next one starts afresh. */
function useShownNotice(notice: { visible: boolean }, ms: number) {
  const [hidden, setHidden] = useState<object>();
  // Compared by identity, so hiding one notice has no effect on the next.
  const shown = notice.visible && notice !== hidden ? notice : undefined;

  useEffect(() => {
    // `setTimeout` would treat NaN as 0 and hide the notice at once; without a timer it stays
    // until it is closed.
    if (!shown || Number.isNaN(ms)) return;
    const timer = setTimeout(() => setHidden(shown), ms);
    // Stops the old timer when the notice or the duration changes, or when the bar unmounts. A
    // changed duration therefore starts the count afresh.
    return () => clearTimeout(timer);
  }, [shown, ms]);

  return { shown, hide: () => setHidden(notice) };
}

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
  // Must remain the same object between renders while its fields are equal, or a notice just
  // hidden would count as new and come back.
  const notice = useStableValue({ info, icon, type, tm, visible });
  const { shown, hide } = useShownNotice(
    notice,
    typeof duration === 'number' ? duration : strToTime(duration),
  );
  const slide = useSlideUp(shown, animationDuration);
  useDebugName('bot', { shown, hide });

  const { color } = look.content;
  // A type without an entry keeps the wrapper's own colour.
  const backgroundColor = BACKGROUNDS[type] ?? look.wrapper.backgroundColor;
  return (
    <View {...outOfReach(!shown)} style={[styles.stage, shown ? styles.touchable : styles.untouchable]}>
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
          onPress={hide}
        />
      </Animated.View>
    </View>
  );
}

/**
 * The stage fills the parent and clips the bar when it lies beyond the edge. With `box-none` the
 * bar takes touches while the rest of the stage lets them through; with `none` neither takes them.
 */
const styles = StyleSheet.create({
  stage: { ...fill, overflow: 'hidden' },
  touchable: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  icon: { minWidth: look.icon.minWidth, alignItems: 'flex-start' },
  text: { flex: 1 },
});
