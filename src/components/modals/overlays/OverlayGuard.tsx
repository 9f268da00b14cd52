import { type ErrorInfo, type ReactNode, useState } from 'react';
import { openRootOverlays } from '@/navigation/service/rootOverlays';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { useTimeout } from '@/utils/react/hooks';

const REOPEN_DELAY = 1000;

/** An overlay that fails to draw is reported, and after a second both overlays are shown afresh. */
export function OverlayGuard({ children }: { children: ReactNode }) {
  const [hasError, setHasError] = useState(false);

  useTimeout(hasError, REOPEN_DELAY, () => openRootOverlays(true));

  function onFailure(error: unknown, { componentStack }: ErrorInfo) {
    crashReporter.notify(error, { metadata: { overlays_error_info: { componentStack } } });
    setHasError(true);
  }

  return <FailureBoundary onFailure={onFailure}>{children}</FailureBoundary>;
}
