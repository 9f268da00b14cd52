import type { AnyRecord } from '@/utils/data/typeTests';

/** What a provider hands to the push center: its service's own record, marked with `__provider`. */
export type RawNotification = AnyRecord;

export type PreparedNotification = {
  title?: string;
  subtitle?: string;
  body?: string;
  /** The same text as `body`. */
  message?: string;
  image?: string;
  buttons?: unknown[];
  /** The push's custom keys: `deep_link`, `payload`, `action` and others. */
  data: AnyRecord;
  additional_data?: AnyRecord;
  /** The provider's service opens the link itself. */
  handledDeepLink: boolean;
};

export type ProcessOptions = { opened: boolean; from_foreground?: boolean; from?: 'background' };
export type ProcessNotification = (raw: RawNotification, options: ProcessOptions) => Promise<void>;

export type PushProvider = {
  id: 'onesignal' | 'firebase' | 'exponea' | 'composite';
  listeners: {
    listen(process: ProcessNotification): Promise<void>;
    remove(): void;
  };
  /** Gives nothing for another provider's notification. */
  prepareNotification(raw: RawNotification): Promise<PreparedNotification | undefined>;
  getInitialNotification(): Promise<RawNotification | null>;
  areNotificationsEnabled(): Promise<boolean>;
  /** The app has become active. */
  maybeReInit(): Promise<void>;
  doLog(...values: unknown[]): void;
};
