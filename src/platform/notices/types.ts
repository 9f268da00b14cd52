import type { Unsubscribe } from '@/utils/async/emitter';

export type Toast = { text: string; duration: 'short' | 'long'; position?: 'top' | 'center' | 'bottom' };

export type AlertButton = {
  text?: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};
export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

export type Notices = {
  toast(toast: Toast): void;
  /** iOS has no toast of its own: there, toasts go to the app's view that listens here. */
  onInAppToast(listener: (toast: Toast) => void): Unsubscribe;
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
};
