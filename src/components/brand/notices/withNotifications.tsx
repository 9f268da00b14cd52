/*
 * Wraps a component so that it can raise a bottom bar through one injected function. Each call
 * merges its fields into the bar's state, which is then spread onto the BottomNotification
 * rendered beside the component.
 */
import { type ComponentType, useCallback, useState } from 'react';
import type { IconSpec } from '@/styles/icons/types';
import { isPlatformErrorText } from '@/utils/text/errorText';
import { BottomNotification, type BottomNotificationProps } from './BottomNotification';

type Notice = Omit<BottomNotificationProps, 'info' | 'visible' | 'tm'> & {
  /** A text, a translation key, or whatever was caught. */
  info: unknown;
};

export type ShowBottomNotification = (notice: Notice, type?: BottomNotificationProps['type']) => void;
export type NotificationsProps = { showBottomNotification: ShowBottomNotification };

const DEFAULT_ICONS: Record<string, IconSpec> = {
  error: { name: 'network-error' },
  success: { name: 'check' },
};

/** Gives a screen a bar at its bottom. A field that a call leaves out, such as `duration`, keeps its last value. */
export function withNotifications<Props extends object>(
  Component: ComponentType<Props & NotificationsProps>,
) {
  function WithNotifications(props: Props) {
    const [bar, setBar] = useState<BottomNotificationProps>({});

    // The empty dependency list keeps this function's identity stable, so the component may list
    // it in effects; the updater form of setBar supplies the last state.
    const show = useCallback<ShowBottomNotification>(({ info, icon, ...fields }, type) => {
      const text = String(info ?? '');
      const now = Date.now();
      // Type and icon are set anew by each call, and a type inside the notice beats the second
      // argument. The stamp tm must grow even for calls within one millisecond: two at 1000 give
      // 1000 and 1001.
      setBar((last) => ({
        ...last,
        type,
        ...fields,
        icon: icon ?? DEFAULT_ICONS[fields.type ?? type ?? ''],
        info: isPlatformErrorText(text) ? 'alerts.general_error' : text,
        visible: true,
        tm: Math.max(now, (last.tm ?? 0) + 1),
      }));
    }, []);

    return (
      <>
        <Component {...props} showBottomNotification={show} />
        <BottomNotification {...bar} />
      </>
    );
  }
  WithNotifications.displayName = `withNotifications(connect(${Component.displayName || Component.name || 'Component'}))`;
  return WithNotifications;
}
