import { clipboard } from '@/platform/clipboard/clipboard';
import type { Toast } from '@/platform/notices/types';
import { toast } from './toast';

/** Copies the text, and tells the shopper whether that worked. */
export async function copyWithToast(text: string, { duration, position }: Partial<Omit<Toast, 'text'>> = {}) {
  try {
    await clipboard.setString(text);
    toast('labels.copied', duration, position);
  } catch (failure) {
    toast(failure);
  }
}
