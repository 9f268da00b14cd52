/*
 * Shows notices in the browser. A toast is recorded first, then goes to in-app listeners if os
 * reports iOS, or else becomes an element over the app. Alerts open as a system dialog.
 */
import { element, showOverApp } from '@/platform/browser/dom';
import { showSystemDialog } from '@/platform/browser/systemDialog';
import { os } from '@/platform/os/os';
import { createSignal } from '@/utils/async/emitter';
import type { Notices, Toast } from './types';

const DURATIONS = { short: 2000, long: 3500 };

const inAppToasts = createSignal<[Toast]>();
let visibleToast: HTMLElement | undefined;

export const shownToasts: Toast[] = [];

function showAndroidToast({ text, duration, position = 'bottom' }: Toast) {
  const toast = element('div', { className: `system-toast ${position}`, role: 'status' }, text);
  // A new toast takes the place of the one on screen. The old timer still fires, but removing a
  // detached element does nothing.
  visibleToast?.remove();
  visibleToast = toast;
  showOverApp(toast);
  setTimeout(() => toast.remove(), DURATIONS[duration]);
}

export const notices: Notices = {
  toast(toast) {
    shownToasts.push(toast);
    if (os.isIOS) inAppToasts.emit(toast);
    else showAndroidToast(toast);
  },
  onInAppToast: inAppToasts.subscribe,
  // A missing or empty button list becomes a single "OK" button, and an alert that is not
  // cancelable passes no dismiss handler.
  alert(title, message, buttons, options) {
    showSystemDialog({
      title,
      message,
      buttons: (buttons?.length ? buttons : [{}]).map(({ text = 'OK', onPress }) => ({ text, onPress })),
      onDismiss: options?.cancelable ? () => options.onDismiss?.() : undefined,
    });
  },
};
