import { use, useEffect, useLayoutEffect, useState } from 'react';
import { ComponentIdContext } from '@/platform/navigator/componentId';
import { navigator } from '@/platform/navigator/navigator';
import type { Options } from '@/platform/navigator/options';
import { useLatest } from '@/utils/react/hooks';
import { nav_store } from './navStore';
import { bindMe, type ScreenEventHandlers } from './service/bindMe';
import { onNavError } from './service/failures';
import { bindRootTabScroll } from './service/tabs';

/** The id of the screen that this component is drawn in; absent outside the navigator. */
export const useComponentId = () => use(ComponentIdContext);

/** The screen's own events. The first appearance is reported on mount; handlers need not be stable. */
export function useScreenEvents(handlers: ScreenEventHandlers) {
  const componentId = useComponentId();
  const latest = useLatest(handlers);

  useEffect(() => {
    if (!componentId) return;
    return bindMe(componentId, {
      onWillAppear: () => latest.current.onWillAppear?.(),
      onAppear: () => latest.current.onAppear?.(),
      onDisappear: () => latest.current.onDisappear?.(),
      onButtonPress: (buttonId) => latest.current.onButtonPress?.(buttonId),
    });
  }, [componentId]);
}

export function useTopBarButton(buttonId: string, onPress: () => void) {
  useScreenEvents({ onButtonPress: (pressed) => pressed === buttonId && onPress() });
}

/** Whether the screen is the one in front. Outside the navigator nothing covers a component. */
export function useIsScreenShown() {
  const componentId = useComponentId();
  const [isShown, setIsShown] = useState(() => !componentId || navigator.isShown(componentId));
  useScreenEvents({ onAppear: () => setIsShown(true), onDisappear: () => setIsShown(false) });
  return isShown;
}

/** Merges the options into the screen before it is painted, and again when they are a new object: memoise them. */
export function useScreenOptions(options: Options | undefined) {
  const componentId = useComponentId();
  useLayoutEffect(() => {
    if (componentId && options) navigator.mergeOptions(componentId, options).catch(onNavError);
  }, [componentId, options]);
}

/** Runs the action when the selected tab is pressed again while this, its first screen, is on show. */
export function useSameTabPress(action: () => void) {
  const componentId = useComponentId();
  const latest = useLatest(action);

  useEffect(() => {
    if (!componentId) return;
    const handler = { onSameTabPressed: () => latest.current() };
    bindRootTabScroll(handler, componentId);
    return () => {
      if (nav_store.getTabScrollRef(componentId) === handler)
        nav_store.setTabScrollRef(componentId, undefined);
    };
  }, [componentId]);
}
