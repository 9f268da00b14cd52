import type { PropsWithChildren } from 'react';
import { FullWindowOverlay } from 'react-native-screens';
import { os } from '@/platform/os/os';

/** iOS presents modals outside the app's root view, so overlays attach to the window there. */
export function OverlayWindow({ children }: PropsWithChildren) {
  if (!os.isIOS) return children;
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>;
}
