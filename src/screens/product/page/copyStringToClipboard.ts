/*
 * Copies a text with a haptic and a short toast; without text nothing happens.
 */
import { playHaptic } from '@/platform/haptics/playHaptic';
import { copyWithToast } from '@/runtime/copyWithToast';

export function copyStringToClipboard(text: string | undefined) {
  if (!text) return;
  playHaptic('medium');
  void copyWithToast(text, { duration: 'short', position: 'center' });
}
