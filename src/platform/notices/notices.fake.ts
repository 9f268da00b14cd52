/*
 * Records toasts and alerts in arrays instead of drawing them. Toasts are also emitted to in-app
 * listeners, whatever the platform.
 */
import { createSignal } from '@/utils/async/emitter';
import type { Notices, Toast } from './types';

const inAppToasts = createSignal<[Toast]>();

export const shownToasts: Toast[] = [];
export const shownAlerts: Parameters<Notices['alert']>[] = [];

export const notices: Notices = {
  toast(toast) {
    shownToasts.push(toast);
    inAppToasts.emit(toast);
  },
  onInAppToast: inAppToasts.subscribe,
  alert: (...args) => void shownAlerts.push(args),
};
