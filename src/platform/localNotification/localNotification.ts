/*
 * Shows the title and message as a long toast at the top of the screen.
 */
import { notices } from '@/platform/notices/notices';
import type { ShowLocalNotification } from './types';

export const showLocalNotification: ShowLocalNotification = async ({ title, message }) =>
  notices.toast({ text: `${title}: ${message}`, duration: 'long', position: 'top' });
