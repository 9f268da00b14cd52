/*
 * Copies a number as text, then confirms it with a toast; a failed copy is only logged.
 */
import { clipboard } from '@/platform/clipboard/clipboard';
import { toast } from '@/runtime/toast';
import type { Id } from '@/utils/ids';
import { Logger } from '@/utils/logger';

export const copyNumber = (number: Id, toastPosition: 'center' | 'bottom') =>
  clipboard.setString(String(number)).then(() => toast('labels.copied', 'long', toastPosition), Logger.error);
