import type { Unsubscribe } from '@/utils/async/emitter';

export type PushNotification = {
  title?: string;
  subtitle?: string;
  body?: string;
  image?: string;
  bigPicture?: string;
  attachments?: object;
  actionButtons?: object[];
  additionalData?: object;
};

export type OpenedPush = { notification: PushNotification; action?: object };
export type InAppClick = { url?: string; name?: string };
export type PushDeviceState = {
  userId?: string | null;
  isSubscribed?: boolean;
  emailAddress?: string | null;
};
export type Tags = Record<string, string>;

export type PushHandlers = {
  /** A push has arrived in the foreground; the service shows it. */
  onReceived(notification: PushNotification): void;
  onOpened(event: OpenedPush): void;
  onInAppClick(click: InAppClick): void;
  /** The subscription or the permission has changed. */
  onSubscriptionChange(): void;
};

/** The push and in-app message service. On a device every call waits for `setAppId`, and does nothing without an id. */
export type OneSignal = {
  setAppId(id: string): void;
  setLogLevel(level: number, visualLevel: number): void;
  setRequiresUserPrivacyConsent(isRequired: boolean): void;
  setLocationShared(isShared: boolean): void;
  promptForPushPermission(): Promise<boolean>;
  getDeviceState(): Promise<PushDeviceState>;
  listen(handlers: PushHandlers): Unsubscribe;

  /** Null unbinds. */
  setExternalUserId(id: string | null): Promise<void>;
  setEmail(email: string | null): Promise<void>;
  setLanguage(language: string): Promise<void>;

  getTags(): Promise<Tags>;
  sendTags(tags: Tags): Promise<void>;
  deleteTags(names: string[]): Promise<void>;

  addTrigger(name: string, value: string): Promise<void>;
  getTrigger(name: string): Promise<string | null>;
  removeTrigger(name: string): Promise<void>;
};
