import { apiInstance } from '@/api/client/apiInstance';
import { settings } from '@/config/settings';
import { analytics } from '@/platform/analytics/analytics';
import type { Analytics, AnalyticsParams } from '@/platform/analytics/types';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import { fcm_temp_logs } from '@/push/center/traces';
import type { RawNotification } from '@/push/center/types';
import { createPushHooks, type OneSignalSetup } from '@/runtime/pushHooks';
import { quietly } from '@/utils/callbacks';
import type { Unsubscribe } from '@/utils/emitter';
import { Logger } from '@/utils/logger';

type Subscribe = (listener: (event: RawNotification) => void) => Unsubscribe;

type Facilities = {
  analytics?: Analytics;
  onesignal?: OneSignalSetup;
  /** The app registers neither of these two; the Firebase provider works with them where a build adds them. */
  notifications?: {
    onNotification: Subscribe;
    onNotificationDisplayed: Subscribe;
    onNotificationOpened: Subscribe;
    getInitialNotification(): Promise<RawNotification | null>;
    /** Ends iOS's background fetch for a displayed notification. */
    completeWithNewData(notification: RawNotification): void;
  };
  messaging?: { onMessage: Subscribe; hasPermission(): Promise<boolean> };
};

/** The facilities, as they become ready. */
export const firebase: Facilities = {};

class FirebaseService {
  readonly firebase = firebase;
  readonly traces = fcm_temp_logs;
  /** Set-up steps that are still running. */
  not_ready = 0;
  PN_enabled = false;
  /** Runs each time the running steps have ended. */
  onReady?: () => void;
  private token: string | null = null;
  private readonly hooks = createPushHooks(this, apiInstance, oneSignal);

  get fcm_token() {
    return this.token;
  }

  set fcm_token(token) {
    this.token = token;
    this.hooks.onTokenUpdate(token);
  }

  init() {
    const steps = { initAnalytics: () => this.initAnalytics(), initOneSignal: this.hooks.initOneSignal };
    for (const [name, step] of Object.entries(steps)) {
      Logger.clog.important(name);
      this.not_ready += 1;
      void quietly(step);
    }
  }

  checkReady() {
    this.not_ready -= 1;
    if (this.not_ready <= 0) this.onReady?.();
  }

  areNotificationsEnabled() {
    return this.PN_enabled;
  }

  private initAnalytics() {
    analytics.start({ configured: settings.firebaseEnabled });
    firebase.analytics = analytics;
    this.checkReady();
  }
}

export const firebase_config = new FirebaseService();

/** Events before the analytics facility is ready are dropped. */
export const logFirebaseEvent = (name: string, params?: AnalyticsParams) =>
  firebase.analytics?.logEvent(name, params);
