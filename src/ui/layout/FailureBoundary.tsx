import { Component, type ErrorInfo, type ReactNode } from 'react';

type Props = {
  /** What the content shows. Another subject is tried again. */
  subject?: unknown;
  fallback?: ReactNode;
  onFailure?: (error: Error, info: ErrorInfo) => void;
  children?: ReactNode;
};
type State = { failed: boolean; subject?: unknown };

/** What cannot be drawn leaves a gap, or the fallback, and not a broken screen. */
export class FailureBoundary extends Component<Props, State> {
  override state: State = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  static getDerivedStateFromProps({ subject }: Props, state: State) {
    return subject === state.subject ? null : { failed: false, subject };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.props.onFailure?.(error, info);
  }

  override render() {
    return this.state.failed ? this.props.fallback : this.props.children;
  }
}
