import { Component, type ErrorInfo, type ReactNode, useEffect } from 'react';
import { WholeScreenInfo } from '@/components/brand/states/WholeScreenInfo';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { splash } from '@/platform/splash/splash';
import { reloadAppSoft } from '@/runtime/reload';

function ErrorFallback() {
  // A failure during start-up would otherwise stay hidden behind the splash screen.
  useEffect(() => splash.hide(), []);
  return (
    <WholeScreenInfo
      isError
      info="error.error"
      icon="info.network_error"
      buttonText="actions.retry"
      onButtonPress={() => reloadAppSoft()}
    />
  );
}

/** Reports a screen that cannot be drawn, and keeps its failure from the rest of the app. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    crashReporter.notify(error, { metadata: { errorInfo: { componentStack } } });
  }

  override render() {
    return this.state.hasError ? <ErrorFallback /> : this.props.children;
  }
}
