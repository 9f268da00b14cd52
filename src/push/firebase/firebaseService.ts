import { apiInstance } from '@/api/client/apiInstance';
import { settings } from '@/config/settings';
import { analytics } from '@/platform/analytics/analytics';
import type { Analytics, AnalyticsParams } from '@/platform/analytics/types';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import { registerDevice } from '@/push/center/registerDevice';
import type { RawNotification } from '@/push/center/types';
import { setUpOneSignal } from '@/push/onesignal/setUpOneSignal';
import { quietly } from '@/utils/async/callbacks';
import type { Unsubscribe } from '@/utils/async/emitter';
import { Logger } from '@/utils/log/logger';

type Subscribe = (listener: (event: RawNotification) => void) => Unsubscribe;

type Facilities = {
  analytics?: Analytics;
  onesignal?: typeof oneSignal;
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
  /** Set-up steps that are still running. */
  not_ready = 0;
  PN_enabled = false;
  /** Runs each time the running steps have ended. */
  onReady?: () => void;
  private token: string | null = null;

  get fcm_token() {
    return this.token;
  }

  set fcm_token(token) {
    this.token = token;
    this.onTokenUpdate(token);
  }

  /** Tells the shop the device's push token. After a failure it learns the next one. */
  onTokenUpdate(token?: string | null) {
    if (token) apiInstance.on('init', () => void registerDevice(token, this.areNotificationsEnabled()));
  }

  saveTokenInfo() {
    this.onTokenUpdate(this.token);
  }

  init() {
    const steps = { initAnalytics: () => this.initAnalytics(), initOneSignal: () => this.initOneSignal() };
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

  private async initOneSignal() {
    firebase.onesignal = oneSignal;
    // A provider that cannot be set up must not hold up the start.
    await quietly(setUpOneSignal);
    this.checkReady();
  }
}

export const firebase_config = new FirebaseService();

/** Events before the analytics facility is ready are dropped. */
export const logFirebaseEvent = (name: string, params?: AnalyticsParams) =>
  firebase.analytics?.logEvent(name, params);
