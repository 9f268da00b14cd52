import { clipboard } from '@/platform/clipboard/clipboard';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { toast } from '@/runtime/toast';

export function copyStringToClipboard(text: string | undefined) {
  if (!text) return;
  playHaptic('medium');
  clipboard.setString(text).then(
    () => toast('labels.copied', 'short', 'center'),
    () => toast('product.actions.fail.catch_all_fail'),
  );
}
