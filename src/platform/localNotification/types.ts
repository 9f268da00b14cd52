export type LocalNotification = {
  title: string;
  message: string;
  subText: string;
  bigText: string;
  ticker: string;
  autoCancel: boolean;
  playSound: boolean;
  /** The buttons' labels, as a JSON list. */
  actions: string;
  userInfo: Record<string, string>;
};

/** Shows a notification now; rejects when the system refuses. */
export type ShowLocalNotification = (notification: LocalNotification) => Promise<void>;
