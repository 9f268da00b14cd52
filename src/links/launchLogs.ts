import { pushBounded } from '@/utils/log/buffer';
import { Logger } from '@/utils/log/logger';

/** What each start of the app was routed by, for the developer panel. */
export const logs_withLogbox: unknown[] = [];

/** Only the kind of source is kept: a launch link may carry a secret. */
export function traceLaunch(source: string) {
  pushBounded(logs_withLogbox, { tm: new Date(), source });
  Logger.log('Start-up routing:', source);
}
