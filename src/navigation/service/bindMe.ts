/*
 * Subscribes one screen to the navigator's appear, disappear and button events, filtered by
 * component id, and returns a function that ends all the subscriptions.
 */
import { navigator } from '@/platform/navigator/navigator';
import type { Unsubscribe } from '@/utils/async/emitter';

export type ScreenEventHandlers = {
  onWillAppear?: () => void;
  onAppear?: () => void;
  onDisappear?: () => void;
  onButtonPress?: (buttonId: string) => void;
};

/** Delivers one screen's events. A screen mounts after it has appeared, so one on show is told so at once. */
export function bindMe(componentId: string, handlers: ScreenEventHandlers): Unsubscribe {
  const isMine = (event: { componentId: string }) => event.componentId === componentId;
  const subscriptions = [
    navigator.on('willAppear', (event) => isMine(event) && handlers.onWillAppear?.()),
    navigator.on('didAppear', (event) => isMine(event) && handlers.onAppear?.()),
    navigator.on('didDisappear', (event) => isMine(event) && handlers.onDisappear?.()),
    navigator.on('buttonPressed', (event) => isMine(event) && handlers.onButtonPress?.(event.buttonId)),
  ];
  // This replay runs synchronously, before the caller has received the unsubscribe function, so
  // `onWillAppear` and `onAppear` must not depend on having it.
  if (navigator.isShown(componentId)) {
    handlers.onWillAppear?.();
    handlers.onAppear?.();
  }
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}
