/*
 * Turns a caught value into the text of an alert, with a fallback when it yields no message.
 */
import { notices } from '@/platform/notices/notices';
import { messageOf } from '@/utils/text/errorText';

export const failureText = (failure: unknown, fallback = 'Unknown error') => messageOf(failure) || fallback;

export const alertFailure = (title: string, failure: unknown, fallback?: string) =>
  notices.alert(title, failureText(failure, fallback));
