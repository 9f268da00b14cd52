/*
 * Stands in for a share sheet with a dialog that offers to copy the text.
 */
import { showSystemDialog } from '@/platform/browser/systemDialog';
import { clipboard } from '@/platform/clipboard/clipboard';
import type { ShareSheet } from './types';

export const share: ShareSheet = ({ title, message, url }, options) =>
  new Promise((resolve) => {
    // A link already within the message is not added a second time.
    const text = url && !message.includes(url) ? `${message} ${url}` : message;
    // Serves both the button and a dismissal. Should both happen, the second resolve has no
    // effect.
    const cancel = () => resolve({ shared: false });
    const copy = () => clipboard.setString(text).then(() => resolve({ shared: true, activityType: 'copy' }));
    showSystemDialog({
      title: options?.dialogTitle ?? title ?? 'Share',
      message: text,
      buttons: [
        { text: 'Cancel', onPress: cancel },
        { text: 'Copy', onPress: copy },
      ],
      onDismiss: cancel,
    });
  });
