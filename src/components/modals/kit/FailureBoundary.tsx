/*
 * While its children render without error it shows them; after a failure it renders null and
 * passes the error to `onFailure`. `hasError` is never reset, so only a remount tries the content
 * again.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';

type Props = { onFailure: (error: unknown, info: ErrorInfo) => void; children?: ReactNode };

/** Draws nothing once its content has failed to draw. */
export class FailureBoundary extends Component<Props, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    this.props.onFailure(error, info);
  }

  override render() {
    return this.state.hasError ? null : this.props.children;
  }
}
